import { StyleSheet } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { PlannedCard } from '../PlannedCard';

/** Ids repeat between kinds, and what a program has only scheduled has none. */
export const cardKey = ({ type, data }: NotationRecord, index: number): string => `${type} ${data.id ?? `at ${index}`}`;

export const renderPlanned = ({ item }: { item: NotationRecord }) => (
  <PlannedCard activity={item} style={listStyles.planned} />
);

export const listStyles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  planned: { height: 120, marginBottom: 12 },
  logged: { marginBottom: 16 },
});

/*
 * Holds the row renderer for planned entries and the spacings for lists of cards.
 */
import { StyleSheet } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { PlannedCard } from '../PlannedCard';

/**
 * Reads `listStyles` only when called, so it may stand above it.
 */
export const renderPlanned = ({ item }: { item: NotationRecord }) => (
  <PlannedCard activity={item} isWide style={listStyles.planned} />
);

export const listStyles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  planned: { minHeight: 88, marginBottom: 12 },
  logged: { marginBottom: 16 },
});

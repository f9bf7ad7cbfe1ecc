/*
 * Gives `SummaryFrame` a date text and a frame but no children, so that just the heading is left.
 */
import { StyleSheet } from 'react-native';
import { useToday } from '@/ui/useNow';
import { formatDate } from '../../dateTexts';
import type { SummaryCardProps } from './cardProps';
import { SummaryFrame } from './SummaryFrame';

/** The one-line card that stands beside workout cards. */
export function CalendarNonWorkoutCard(props: SummaryCardProps) {
  const dateText = formatDate(props.activity.data.date, useToday());
  return <SummaryFrame {...props} dateText={dateText} frame={styles.frame} />;
}

/**
 * Without numbers below it, the heading is centred in a card at least 60 high.
 */
const styles = StyleSheet.create({
  frame: { minHeight: 60, justifyContent: 'center' },
});

/*
 * Picks the card for one entry of a long list: Fendra's goes through `EntryCard`, the generic one
 * is a summary card chosen by type.
 */
import type { NotationRecord } from '@/api/diary/records';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { CalendarNonWorkoutCard } from './CalendarNonWorkoutCard';
import { CalendarWorkoutCard } from './CalendarWorkoutCard';
import type { SummaryCardProps } from './cardProps';
import { EntryCard } from './EntryCard';

interface Props extends Omit<SummaryCardProps, 'activity'> {
  item: NotationRecord;
  variant?: 'generic' | 'fendra';
}

/** The card of an entry in a list that spans many days. Fendra's always show their date. */
export function CalendarCardRenderer({ item, variant = 'generic', ...card }: Props) {
  // Only Fendra's card uses the score, but a hook may not stand behind the condition.
  const showScore = useAppSelector((state) => selectUser(state).show_crewlift_score);
  // `displayDates` comes after the spread, so a caller cannot turn it off here.
  if (variant === 'fendra')
    return <EntryCard {...card} activity={item} variant="fendra" showScore={showScore} displayDates />;
  const Card = item.type === 'workout' ? CalendarWorkoutCard : CalendarNonWorkoutCard;
  return <Card {...card} activity={item} />;
}

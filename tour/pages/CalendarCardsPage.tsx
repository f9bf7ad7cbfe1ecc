/*
 * Loads diary entries for ten days around today, thins them out to one of each sort, and returns a
 * page component that draws them as cards. Loading happens before the component exists, so the
 * page has its entries at the first draw and never shows a loading state. The variant picks
 * between the entry card and the summary card.
 */
import { StyleSheet } from 'react-native';
import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { NotationRecord } from '@/api/diary/records';
import { CalendarCardRenderer } from '@/features/calendar/components/cards/CalendarCardRenderer';
import type { CardVariant } from '@/features/calendar/components/cards/cardLooks';
import { EntryCard } from '@/features/calendar/components/cards/EntryCard';
import { entryKey } from '@/features/calendar/entries';
import { addDays, today } from '@/lib/days';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import type { TourStore } from '../types';

/** Of the days around today, one entry of each kind and status. */
async function oneOfEach({ dispatch }: TourStore): Promise<NotationRecord[]> {
  // Runs from four days ahead to six days back. Promise.all returns the replies in this order,
  // whichever arrives first, so the choice of entries below is stable.
  const days = [4, 2, 1, 0, -1, -2, -3, -4, -5, -6].map((offset) => addDays(today(), offset));
  const replies = await Promise.all(days.map((day) => callApi(dispatch, GetActivitiesService.loadForDate(day))));
  // A day that failed to load adds nothing, and the other days still count.
  const entries = replies.flatMap(({ error, payload }) => (error ? [] : payload.result.diarynotations));
  // The date is part of the key for workouts alone, so they appear once per status and day. For
  // other types that part reads 'false', giving one entry per status over all ten days.
  const kindOf = ({ type, data }: NotationRecord) => `${type} ${data.status} ${type === 'workout' && data.date}`;
  // Keeps an entry if it is the first with its key, so the latest day wins.
  return entries.filter((entry, index) => entries.findIndex((other) => kindOf(other) === kindOf(entry)) === index);
}

export async function calendarCardsPage(store: TourStore, variant: CardVariant | 'summary') {
  const entries = await oneOfEach(store);
  const drawCard = (entry: NotationRecord, index: number) => {
    const key = entryKey(entry, index);
    if (variant !== 'summary')
      return (
        <EntryCard
          key={key}
          activity={entry}
          variant={variant}
          selectedDate={entry.data.date}
          isRaised={variant === 'fendra'}
        />
      );
    // The summary card is drawn for workouts and tasks; other types leave no gap in the list.
    if (entry.type !== 'workout' && entry.type !== 'task') return null;
    // The date is shown on cards of other days and left out on today's.
    return <CalendarCardRenderer key={key} item={entry} displayDates={entry.data.date !== today()} />;
  };
  return () => (
    <Screen edges={['top']}>
      <TopBar title="Calendar cards" />
      <RefreshableScrollView contentContainerStyle={styles.cards}>{entries.map(drawCard)}</RefreshableScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 10, padding: 12 } });

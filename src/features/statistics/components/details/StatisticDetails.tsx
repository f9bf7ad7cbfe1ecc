/*
 * Holds the period of one tab and draws the page of the chosen statistic for it. The period, the
 * tab and the side of the switch are bundled into `shown`, which each page receives and from which
 * it derives its request and its chart. Custom tabs change the period through the calendar sheet,
 * the others by stepping back and forward. The pages report nothing back except the side of the
 * bar switch.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PeriodRange, Span } from '@/api/statistics/records';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import type { StatisticKey } from '@/resources/__base/config';
import { HorizontalSelector } from '@/ui/buttons/HorizontalSelector';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useToday } from '@/ui/useNow';
import {
  definePeriodDuration,
  getBackPeriod,
  getCurrentPeriod,
  getDailyPeriodLabel,
  getNextPeriod,
} from '../../periods';
import { CustomRange, type RangeEnd } from './CustomRange';
import { DetailedActivitiesPage } from './DetailedActivitiesPage';
import { FormPage, WeightPage } from './DetailedAreaPage';
import { CheckInsPage, DetailedBarPage } from './DetailedBarPage';
import { HorizontalSwitcher } from './HorizontalSwitcher';
import { StatisticCalendar } from './StatisticCalendar';
import type { Shown } from './shown';
import { TopActivities } from './TopActivities';

interface Props {
  statistic: StatisticKey;
  type: Span;
  /** Where a custom period starts at first. */
  customStart?: Day;
}

/** One tab of a statistic: its period, and what the member did in it. */
export function StatisticDetails({ statistic, type, customStart }: Props) {
  const today = useToday();
  // Worked out on each render from today's date, so it is never stored.
  const current = getCurrentPeriod(type, today, customStart);
  // The current period moves on with the days, until the member has turned to another.
  const [chosen, setChosen] = useState<PeriodRange>();
  const range = chosen ?? current;
  // Turning back to the current period clears the choice and does not store it, so the tab follows
  // the days again. One step back and one forward thus ends with `undefined` if the last days
  // agree. The calendar sheet calls `setChosen` directly, so a confirmed range stays fixed.
  const turnTo = (period: PeriodRange) => setChosen(period.toDate === current.toDate ? undefined : period);
  const [selectedIndicator, setSelectedIndicator] = useState<0 | 1>(0);
  // Shared by the row on the page and the sheet: pressing an end in the row opens the sheet for
  // that end.
  const [edited, setEdited] = useState<RangeEnd | null>(null);
  // The length class is derived from the range for every tab, so it changes along with a newly
  // confirmed range.
  const shown: Shown = { type, range, selectedIndicator, customMode: definePeriodDuration(range) };

  return (
    <>
      {type === 'custom' ? (
        <CustomRange range={range} edited={edited} onEdit={setEdited} />
      ) : (
        <HorizontalSelector
          value={getDailyPeriodLabel(range, type)}
          onLeft={() => turnTo(getBackPeriod(type, range))}
          onRight={() => turnTo(getNextPeriod(type, range))}
          nextDisable={range.toDate >= today}
        />
      )}
      <RefreshableScrollView contentContainerStyle={styles.page}>
        {pageOf(statistic, shown, setSelectedIndicator)}
      </RefreshableScrollView>
      <StatisticCalendar range={range} edited={edited} onEdit={setEdited} onConfirm={setChosen} />
    </>
  );
}

/**
 * Names the breakdown list that fits each statistic, so that the top three are ranked by what the
 * chart shows: `distance` takes the `kilometers` list.
 */
const topLists = {
  minutes_trained: 'minutes',
  workouts: 'workouts',
  distance: 'kilometers',
  check_ins: 'gym',
} as const;

/**
 * A plain function and not a component, so it must not call hooks. Keys without a detail page
 * here, such as `measurements` and `tests`, give null.
 */
function pageOf(statistic: StatisticKey, shown: Shown, onSwitch: (side: 0 | 1) => void): ReactNode {
  const topThree = (of: keyof typeof topLists) => (
    <TopActivities title={strings('statistics.top_3')} source="exercisePerActivity" list={topLists[of]} shown={shown} />
  );
  switch (statistic) {
    case 'minutes_trained':
    case 'workouts':
    case 'distance':
      return (
        <>
          <BarSwitch shown={shown} onSwitch={onSwitch} />
          <DetailedBarPage statistic={statistic} shown={shown} />
          {topThree(statistic)}
        </>
      );
    case 'steps':
    case 'weight_lifted':
      return (
        <>
          <BarSwitch shown={shown} onSwitch={onSwitch} />
          <DetailedBarPage statistic={statistic} shown={shown} />
        </>
      );
    // Check-ins get no switch, since their page settles the bar size from the tab alone. The top
    // three appear in one edition only.
    case 'check_ins':
      return (
        <>
          <CheckInsPage shown={shown} />
          {isWL(FENDRA) ? topThree(statistic) : null}
        </>
      );
    case 'weight':
      return <WeightPage shown={shown} />;
    case 'form':
      return <FormPage shown={shown} />;
    case 'top_activities':
    case 'top_learning_activities':
      return <DetailedActivitiesPage statistic={statistic} shown={shown} />;
    default:
      return null;
  }
}

/** Between finer and coarser bars, where a period is long enough for both. */
function BarSwitch({ shown, onSwitch }: { shown: Shown; onSwitch: (side: 0 | 1) => void }) {
  const { type, customMode, selectedIndicator = 0 } = shown;
  // The other tabs have one bar size, so there is nothing to switch.
  if (type !== '6m' && type !== '12m' && type !== 'custom') return null;
  // Only the texts change here. For mode 2 the sides are months and years, otherwise weeks and
  // months, so side 1 can mean either years or months.
  const isLong = customMode === 2;
  return (
    <HorizontalSwitcher
      leftLabel={strings(isLong ? 'statistics.monthlyTotals' : 'statistics.weeklyTotals')}
      rightLabel={strings(isLong ? 'statistics.yearlyTotals' : 'statistics.monthlyTotals')}
      selectedValue={selectedIndicator}
      onPress={onSwitch}
    />
  );
}

/**
 * `flexGrow` lets a short page fill the height, so that its background reaches the bottom.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 12, padding: 16, backgroundColor: brand.colors.page_background },
});

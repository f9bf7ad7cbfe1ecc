/*
 * Shows how the training of a period is divided among activities, as rows with an amount, a bar
 * and a percentage. TopActivities reads the breakdown held for the type of period and gives it to
 * Loaded, together with a function that loads the range's dates. From that breakdown it takes one
 * list, cuts it to three unless the full list is asked for, and works out a total. Each Activity
 * gets that total, for when its record brings no percentage to use.
 */
import { StyleSheet, View } from 'react-native';
import type { ActivityShare } from '@/api/statistics/records';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import { shownName } from '@/i18n/shownName';
import { findString, strings } from '@/i18n/strings';
import { amountText, distanceText, percentText } from '@/i18n/unitTexts';
import { clamp } from '@/lib/numbers';
import { useAppSelector } from '@/store/hooks';
import { loadExercisePerActivity, loadLearningExercisePerActivity } from '@/store/statistics/breakdowns';
import type { Breakdown } from '@/store/statistics/state';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { Card } from '@/ui/layout/Card';
import { LongRows } from '@/ui/lists/LongRows';
import { Text } from '@/ui/text/Text';
import { trainedTimeText } from '../../measures';
import { visitColors } from '../../visitColors';
import { Loaded } from './Loaded';
import type { Shown } from './shown';

/**
 * The keys do double work: they are the values that the source prop may take, and also the names
 * of the fields read from the home state. A loader added here needs a state field of the same
 * name.
 */
const loaders = {
  exercisePerActivity: loadExercisePerActivity,
  learningExercisePerActivity: loadLearningExercisePerActivity,
};

interface Props {
  title: string;
  source: keyof typeof loaders;
  list: keyof Breakdown;
  shown: Shown;
  /** Every activity, not only the first three. */
  fullList?: boolean;
}

/** The activities of a period, each with its share of the whole. */
export function TopActivities({ title, source, list, shown, fullList }: Props) {
  const { type, range } = shown;
  // The state is looked up by type of period alone, not by dates, so two ranges of one type share
  // a place. The range reaches Loaded through shown.
  const held = useAppSelector(({ home }) => home[source][type]);
  return (
    // The length of the bars makes no difference here.
    <Loaded
      shown={{ ...shown, selectedIndicator: 0 }}
      held={held}
      load={() => loaders[source](type, range.fromDate, range.toDate)}
    >
      {({ [list]: activities = [] }) => {
        const rows = fullList ? activities : activities.slice(0, 3);
        // For the gym, the total is of the rows on show, so cutting the list to three changes the
        // shares. For other lists it is of all activities: with 50, 30, 10 and 10 minutes the
        // first row is 50 of 100, although only 90 are listed.
        const total = totalOf(list === 'gym' ? rows : activities);
        return (
          <Card style={styles.card}>
            <Text role="heading" variant="header">
              {title}
            </Text>
            {activities.length === 0 ? (
              <Text color={brand.colors.light_text}>{strings('statistics.nothing_in_period')}</Text>
            ) : null}
            <LongRows
              items={rows}
              renderRow={(activity, index) => <Activity key={index} activity={activity} list={list} total={total} />}
            />
          </Card>
        );
      }}
    </Loaded>
  );
}

/**
 * The 0 to start from gives an empty list a total of 0; without it, reduce would throw.
 */
const totalOf = (activities: readonly ActivityShare[]) => activities.reduce((sum, { value }) => sum + value, 0);

function Activity({ activity, list, total }: { activity: ActivityShare; list: keyof Breakdown; total: number }) {
  const unit = useUnits().distance;
  const { name, value, precent } = activity;
  // At the gym, the shares are always of the visits listed.
  const known = list === 'gym' ? undefined : precent;
  // A percentage that is absent or 0 gives way to the value's part of the total, so 30 of 120
  // becomes 25. When value and total are both 0, the division gives NaN, which the last || turns
  // into 0. The clamp keeps what reaches the bar and the text from 0 to 100.
  const share = clamp(Math.round(known || (100 * value) / total || 0), 0, 100);
  // These are functions so that only the text of the list in use is made. The value means
  // something else in each list, and every key of Breakdown needs an entry, since list is used to
  // look one up.
  const amounts = {
    minutes: () => trainedTimeText(value),
    kilometers: () => distanceText(value, unit),
    workouts: () => strings('statistics.x_workouts', { count: value }),
    gym: () => amountText(value),
  };
  return (
    <View style={styles.activity}>
      <View style={styles.row}>
        <Text variant="subTitle" style={styles.fill}>
          {/* What was done at the gym comes as a key of the texts. */}
          {(list === 'gym' && findString(`statistics.${name}`)) || shownName(name)}
        </Text>
        <Text variant="h7">{amounts[list]()}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.fill}>
          <ProgressBar
            percent={share}
            height={6}
            color={visitColors.find(({ kind }) => list === 'gym' && kind === name)?.fill}
          />
        </View>
        <Text size={12} align="right" color={brand.colors.light_text} style={styles.share}>
          {percentText(share)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  activity: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  share: { minWidth: 36 },
});

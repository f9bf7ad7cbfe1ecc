/*
 * Shows the streaks that are running, with a title and a count for each. StreaksCard turns the
 * state of useStreaks into a wait, a list or a way to try again, and Running filters and draws the
 * list. StatisticCard gets nothing to open here, so it is the Touchable around the rows that takes
 * the press and leads to the streaks page.
 */
import { StyleSheet, View } from 'react-native';
import { streakText, useStreaks } from '@/features/gamification/streaks';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { StatisticCard } from './StatisticCard';

/** The streaks that the member follows and that still run. */
export function StreaksCard() {
  // The three states are tested apart and not as one choice. Streaks already held stay on screen
  // during another load, below the loading state, and a failure is shown only when there are none
  // to keep.
  const { streaks, loading, failed, onRefresh } = useStreaks();
  return (
    <StatisticCard title={strings('statistics.zezo_streaks')} period={strings('statistics.current_streaks')}>
      {loading ? <LoadingState compact /> : null}
      {streaks ? <Running streaks={streaks.ongoing} /> : null}
      {failed && !streaks ? <FailedState compact onRetry={onRefresh} /> : null}
    </StatisticCard>
  );
}

/**
 * The type is taken from what the hook returns, so it follows any change there. NonNullable is
 * needed because the streaks may be absent, which the caller has ruled out before it draws this.
 */
function Running({ streaks }: { streaks: NonNullable<ReturnType<typeof useStreaks>['streaks']>['ongoing'] }) {
  // Drops streaks without a user state as well as those that stand at 0. Of three with 5, 0 and no
  // state, only the first becomes a row.
  const rows = streaks
    .filter(({ userState }) => userState?.streak)
    .map((streak) => ({ id: streak.id, title: streak.title, count: streakText(streak) }));
  // Either false or the sentence for an empty list, so one value serves as the test, the label and
  // the text. When there are rows, false lets the label fall through to their titles and counts.
  const none = rows.length === 0 && strings('gamification.no_streaks');
  return (
    <Touchable
      label={none || joinTexts(rows.flatMap(({ title, count }) => [title, count]))}
      onPress={() => ReactNavigationActions.streaks({ presentation: 'card' })}
    >
      {none ? <Text style={styles.row}>{none}</Text> : null}
      {rows.map(({ id, title, count }) => (
        <View key={id} style={styles.row}>
          <Text variant="subTitle" style={styles.title}>
            {title}
          </Text>
          <Picture name="streak_white" size={28} />
          <Text variant="h7" style={styles.count}>
            {count}
          </Text>
        </View>
      ))}
    </Touchable>
  );
}

/**
 * The least width of the count keeps the pictures before it in one column, as long as no count
 * needs more than 56.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  title: { flex: 1 },
  count: { minWidth: 56 },
});

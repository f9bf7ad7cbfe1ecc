import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { hasFailed, isBusy } from '@/store/busy';
import { diaryOverviewLoading, notationsLoading } from '@/store/calendar/calendar';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FailedState } from '@/ui/lists/LoadStates';
import type { ListStates } from '@/ui/lists/listBehaviour';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  day: Day;
  empty: boolean;
  /** Of what else the day may hold. */
  others?: Pick<ListStates, 'loading' | 'failed' | 'onRefresh'>;
}

/** Under a day's cards: that they are loading, could not be loaded, or that there are none. */
export function LogFooter({ day, empty, others = {} }: Props) {
  const dispatch = useAppDispatch();
  const failed = useAppSelector((state) => hasFailed(state, notationsLoading(day)));
  // A day's entries are only asked for once the counts are known, so these are part of the wait for a new day.
  const loading = useAppSelector(
    (state) =>
      isBusy(state, notationsLoading(day)) ||
      (isBusy(state, diaryOverviewLoading) && !state.training.calendarNotations[day]),
  );
  if (loading || others.loading) {
    return (
      <ActivityIndicator aria-label={strings('kit.loading')} color={brand.colors.highlight} style={styles.spinner} />
    );
  }
  const retry = () => {
    if (failed) void dispatch(updateNotations());
    if (others.failed) void others.onRefresh?.();
  };
  if (failed || others.failed) return <FailedState compact={!empty} onRetry={retry} />;
  if (!empty) return null;
  return (
    <View style={styles.empty}>
      <Picture name="notation_placeholder" width={160} height={120} />
      <Text align="center" color={brand.colors.light_text} style={styles.text}>
        {strings('home.no_notations')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { padding: 24 },
  empty: { alignItems: 'center', gap: 10, paddingVertical: 12 },
  text: { maxWidth: 280, lineHeight: 20 },
});

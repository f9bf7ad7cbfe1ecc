/*
 * Builds the page of streaks from a single call of `useStreaks`: the followed ones first, then
 * those to join, along with the states for loading, failure and an empty result. The same held
 * value goes to `useMainStreak`, and its ongoing part to the dialog, so they all work on the same
 * lists. The states do not replace the lists: whatever `held.streaks` contains stays visible
 * beside them.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { InModal } from '@/navigation/route';
import { showMessage } from '@/store/dialogs';
import { IconButton } from '@/ui/buttons/IconButton';
import { EmptyState } from '@/ui/lists/EmptyState';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { LongRows } from '@/ui/lists/LongRows';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Shelf } from '@/ui/lists/Shelf';
import { type StreakEntry, useStreaks } from '../../streaks';
import { useMainStreak } from '../../useMainStreak';
import { SectionHeading } from '../SectionHeading';
import { AvailableStreak, STREAK_WIDTH } from './AvailableStreak';
import { MainStreakDialog } from './MainStreakDialog';
import { OngoingStreak } from './OngoingStreak';

const explainMain = () =>
  showMessage(strings('gamification.master_streak_info'), strings('gamification.master_streak_description'));

interface SectionProps extends InModal {
  streaks: readonly StreakEntry[];
}

function Ongoing({ streaks, isModal }: SectionProps) {
  // Without streaks the heading goes too, and the page spends no gap on the section.
  if (streaks.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionHeading title={strings('gamification.ongoing_streaks')}>
        <IconButton
          icon={Info}
          label={strings('gamification.master_streak_info')}
          color={brand.colors.light_text}
          onPress={explainMain}
          style={styles.info}
        />
      </SectionHeading>
      <View style={styles.cards}>
        <LongRows items={streaks} renderRow={(streak) => <OngoingStreak key={streak.id} {...{ streak, isModal }} />} />
      </View>
    </View>
  );
}

function Available({ streaks, isModal }: SectionProps) {
  // Tells three cases apart. No streak gives no section, a single one gets the wide card, and from
  // two on the shelf takes the whole list, the first included.
  const [only, ...others] = streaks;
  if (!only) return null;
  return (
    <View style={styles.section}>
      <SectionHeading title={strings('gamification.available_streaks')} />
      {others.length === 0 ? (
        <View style={styles.cards}>
          <AvailableStreak streak={only} wide isModal={isModal} />
        </View>
      ) : (
        <Shelf
          data={streaks}
          keyExtractor={({ id }) => id}
          cardWidth={STREAK_WIDTH}
          renderCard={(streak) => <AvailableStreak {...{ streak, isModal }} />}
        />
      )}
    </View>
  );
}

/** The streaks that the member follows, and those to join. Only in its tab does it ask for a missing main streak. */
export function StreaksView({ withDialog = false, isModal }: InModal & { withDialog?: boolean }) {
  const held = useStreaks();
  // Called whatever `withDialog` says, so its work does not depend on the dialog being there.
  useMainStreak(held);
  // Until there are streaks, both lists are empty, so the sections and the dialog need no case of
  // their own for that.
  const { ongoing = [], available = [] } = held.streaks ?? {};
  // Also true before anything has loaded. The empty state therefore checks `held.streaks` as well,
  // or it would appear next to the loading state. The failure is compact only when there are cards
  // to leave room for.
  const isEmpty = ongoing.length + available.length === 0;

  return (
    <>
      <RefreshableScrollView onRefresh={held.onRefresh} contentContainerStyle={styles.page}>
        {held.loading ? <LoadingState /> : null}
        {held.failed ? <FailedState compact={!isEmpty} onRetry={held.onRefresh} /> : null}
        <Ongoing streaks={ongoing} isModal={isModal} />
        <Available streaks={available} isModal={isModal} />
        {held.streaks && isEmpty ? <EmptyState icon="streak" text={strings('gamification.no_streaks')} /> : null}
      </RefreshableScrollView>
      {withDialog ? <MainStreakDialog ongoing={ongoing} /> : null}
    </>
  );
}

/**
 * With `flexGrow` short contents fill the height of the view, while long ones can still grow past
 * it and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 20, paddingVertical: 16 },
  section: { gap: 8 },
  // So that the icon, and not its touch area, ends where the cards do. Nor does that make the heading's line higher.
  info: { marginRight: -10, marginVertical: -11 },
  cards: { gap: 12, paddingHorizontal: 16 },
});

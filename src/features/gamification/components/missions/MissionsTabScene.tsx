/*
 * Puts together the tab of challenges: those under way, those to join, the other ones, then the
 * achievements and a button to the completed ones. One hook brings all the paths, and missionsIn
 * splits them by state for the sections. A section without content disappears, and the empty state
 * appears just when there is nothing from either source. Presses lead to other pages through
 * ReactNavigationActions.
 */
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import type { MissionPathRecord } from '@/api/gamification/missions';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { EmptyState } from '@/ui/lists/EmptyState';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { LongRows } from '@/ui/lists/LongRows';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Shelf } from '@/ui/lists/Shelf';
import { isUnderWay, sortedTiers } from '../../achievements';
import { missionsIn } from '../../missions';
import { useAchievements } from '../../useAchievements';
import { useMissionPaths } from '../../useMissionPaths';
import { AchievementTierCard } from '../AchievementTierCard';
import { SectionHeading } from '../SectionHeading';
import { MissionCard } from './MissionCard';
import { MissionShelf } from './MissionShelf';

/**
 * Both the Shelf and the style of the badge use it, and the two have to agree.
 */
const BADGE_WIDTH = 112;

interface SectionProps {
  /**
   * Also a part of the key of the heading's text and the filter of the full list, so a new value
   * needs a text of its own.
   */
  filter: 'ongoing' | 'other';
  paths: readonly MissionPathRecord[];
}

/** The challenges of one kind, one below the other. */
function MissionSection({ filter, paths }: SectionProps) {
  // Keeps a heading from standing over nothing.
  if (paths.length === 0) return null;
  // The link to the full list comes with the fourth path; three have none.
  return (
    <View style={styles.section}>
      <SectionHeading
        title={strings(`gamification.${filter}_missions`)}
        onSeeAll={paths.length > 3 ? () => ReactNavigationActions.all_missions({ filter }) : undefined}
      />
      <View style={styles.cards}>
        <LongRows
          items={paths}
          renderRow={(path) => (
            <MissionCard
              key={path.id}
              path={path}
              onPress={() => ReactNavigationActions.join_mission({ id: path.id, useJoinBtn: false })}
            />
          )}
        />
      </View>
    </View>
  );
}

/**
 * Unlike the rows of MissionSection, asks the page for its join button.
 */
const openToJoin = ({ id }: MissionPathRecord) =>
  ReactNavigationActions.join_mission({ id, useJoinBtn: true, isCompleted: false });

/** The challenges that the member is in or can join, and the achievements. */
export function MissionsTabScene() {
  // The default lets the sections be worked out before the first reply, when they come out empty.
  const { paths = [], loading, failed, onRefresh } = useMissionPaths();
  // Just the achievements are taken, so loading, failed and onRefresh on this page are those of
  // the challenges.
  const { achievements } = useAchievements();
  const tiers = sortedTiers(achievements);
  const available = missionsIn('available', paths);
  // Completed challenges are not listed here; it matters only whether the button to them is
  // needed.
  const hasCompleted = missionsIn('completed', paths).length > 0;

  // After a failure, paths that are there stay in view under a compact notice. The achievements
  // wait for the challenges to load, so that they do not appear first and then move down. One tier
  // under way is enough for isBesideBar on all the cards. The index in the key keeps tiers of the
  // same title apart.
  return (
    <RefreshableScrollView onRefresh={onRefresh} contentContainerStyle={styles.page}>
      {loading ? <LoadingState /> : null}
      {failed ? <FailedState compact={paths.length > 0} onRetry={onRefresh} /> : null}
      <MissionSection filter="ongoing" paths={missionsIn('ongoing', paths)} />
      <MissionShelf
        title={strings('gamification.available_missions')}
        paths={available}
        canJoin
        onOpen={openToJoin}
        onSeeAll={
          available.length >= 3 ? () => ReactNavigationActions.all_missions({ filter: 'available' }) : undefined
        }
      />
      <MissionSection filter="other" paths={missionsIn('other', paths)} />
      {tiers.length > 0 && !loading ? (
        <View style={styles.section}>
          <SectionHeading
            title={strings('gamification.my_achievements')}
            onSeeAll={tiers.length > 3 ? () => ReactNavigationActions.achievements() : undefined}
          />
          <Shelf
            data={tiers}
            keyExtractor={({ title }, index) => `${title}${index}`}
            cardWidth={BADGE_WIDTH}
            renderCard={(tier) => (
              <AchievementTierCard achievement={tier} isBesideBar={tiers.some(isUnderWay)} style={styles.badge} />
            )}
          />
        </View>
      ) : null}
      {hasCompleted ? (
        <GradientButton
          size="medium"
          colorPreset="secondary"
          text={strings('gamification.completed_missions')}
          style={styles.completed}
          onPress={() => ReactNavigationActions.all_missions({ filter: 'completed', isCompleted: true })}
        />
      ) : null}
      {!loading && !failed && paths.length + tiers.length === 0 ? (
        <EmptyState icon={Trophy} title={strings('kit.empty')} />
      ) : null}
    </RefreshableScrollView>
  );
}

/**
 * flexGrow lets a short page fill the height of the scroll view, while a longer one still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 20, paddingVertical: 16 },
  section: { gap: 8 },
  cards: { gap: 12, paddingHorizontal: 16 },
  // The same with a title of one line as of two.
  badge: { width: BADGE_WIDTH, minHeight: 148 },
  completed: { alignSelf: 'center' },
});

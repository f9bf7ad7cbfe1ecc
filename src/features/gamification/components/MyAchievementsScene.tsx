/*
 * Lists the earned badges in three columns, with the completed missions as the header of the same
 * list, so that both scroll as one. The two loads are independent: the states of the achievements
 * go to the list, those of the missions to their section in the header. Only when there are no
 * badges and both are still loading or have failed does the header step aside. A refresh loads
 * both again.
 */
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import type { MissionPathRecord } from '@/api/gamification/missions';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { EmptyState } from '@/ui/lists/EmptyState';
import { List } from '@/ui/lists/List';
import { earnedBadges } from '../achievements';
import { missionsIn } from '../missions';
import { useAchievements } from '../useAchievements';
import { useMissionPaths } from '../useMissionPaths';
import { AchievementTierCard } from './AchievementTierCard';
import { MissionShelf } from './missions/MissionShelf';
import { SectionHeading } from './SectionHeading';
import { SectionState } from './SectionState';

const open = ({ id }: MissionPathRecord) =>
  ReactNavigationActions.join_mission({ id, isCompleted: true, isModal: true });

const openAll = () => ReactNavigationActions.all_missions({ filter: 'completed', isCompleted: true, isModal: true });

/**
 * The order of the checks matters. Missions already held are shown even while a reload runs or
 * after it has failed, and the empty state comes last, so that it isn't claimed before a load has
 * ended well. Before the first result paths is undefined, which counts as an empty list.
 */
function CompletedMissions({ paths = [], ...states }: ReturnType<typeof useMissionPaths>) {
  const completed = missionsIn('completed', paths);
  // The way to all of them is offered from the third mission on: with two, onSeeAll stays
  // undefined.
  if (completed.length > 0) {
    return (
      <MissionShelf
        title={strings('gamification.completed_missions')}
        paths={completed}
        onOpen={open}
        onSeeAll={completed.length > 2 ? openAll : undefined}
      />
    );
  }
  if (states.loading || states.failed) return <SectionState {...states} />;
  return <EmptyState icon={Trophy} text={strings('gamification.no_completed_missions')} />;
}

/** What the member has achieved: the completed challenges, over the badges. */
export function MyAchievementsScene() {
  const { achievements, ...states } = useAchievements();
  const missions = useMissionPaths();
  // One badge for each tier reached, not for each achievement: tiers at 10, 50 and 100 with a
  // progress of 60 give two badges. Titles may therefore repeat, and the list's keys include the
  // index.
  const badges = earnedBadges(achievements);
  // Then the list says so for both, and loads both again.
  const isWaiting = badges.length === 0 && (states.loading || states.failed) && (missions.loading || missions.failed);
  return (
    <List
      {...states}
      onRefresh={() => Promise.all([states.onRefresh(), missions.onRefresh()])}
      ListHeaderComponent={
        isWaiting ? null : (
          <View style={styles.header}>
            <CompletedMissions {...missions} />
            {badges.length > 0 ? <SectionHeading title={strings('gamification.badges')} /> : null}
          </View>
        )
      }
      data={badges}
      keyExtractor={({ title }, index) => `${title}${index}`}
      numColumns={3}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.list}
      empty={null}
      renderItem={({ item }) => (
        <AchievementTierCard achievement={item} displayProgress={false} isModal style={styles.badge} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 20, paddingVertical: 16 },
  // A heading is nearer to its badges than these to each other.
  header: { gap: 20, marginBottom: -8 },
  row: { paddingHorizontal: 12 },
  badge: { width: '33.3%', paddingHorizontal: 4 },
});

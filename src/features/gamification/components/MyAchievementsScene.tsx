import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import type { MissionPathRecord } from '@/api/gamification/missions';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { EmptyState } from '@/ui/lists/EmptyState';
import { List } from '@/ui/lists/List';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { earnedBadges } from '../achievements';
import { missionsIn } from '../missions';
import { useAchievements } from '../useAchievements';
import { useMissionPaths } from '../useMissionPaths';
import { AchievementTierCard } from './AchievementTierCard';
import { MissionShelf } from './missions/MissionShelf';
import { SectionHeading } from './SectionHeading';

const open = ({ id }: MissionPathRecord) =>
  ReactNavigationActions.join_mission({ id, isCompleted: true, isModal: true });

const openAll = () => ReactNavigationActions.all_missions({ filter: 'completed', isCompleted: true, isModal: true });

function CompletedMissions() {
  const { paths = [], loading, failed, onRefresh } = useMissionPaths();
  const completed = missionsIn('completed', paths);
  if (loading) return <LoadingState />;
  if (failed && completed.length === 0) return <FailedState onRetry={onRefresh} />;
  if (completed.length === 0) return <EmptyState icon={Trophy} text={strings('gamification.no_completed_missions')} />;

  return (
    <MissionShelf
      title={strings('gamification.completed_missions')}
      paths={completed}
      onOpen={open}
      onSeeAll={completed.length > 2 ? openAll : undefined}
    />
  );
}

/** What the member has achieved: the completed challenges, over the badges. */
export function MyAchievementsScene() {
  const { achievements, ...states } = useAchievements();
  const badges = earnedBadges(achievements);
  return (
    <List
      {...states}
      ListHeaderComponent={
        <View style={styles.header}>
          <CompletedMissions />
          {badges.length > 0 ? <SectionHeading title={strings('gamification.badges')} /> : null}
        </View>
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
  list: { gap: 16, paddingVertical: 16 },
  header: { gap: 20 },
  row: { gap: 8, paddingHorizontal: 16 },
  badge: { width: '31%' },
});

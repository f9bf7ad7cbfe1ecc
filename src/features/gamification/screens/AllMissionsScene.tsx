/*
 * Lists the challenges that match the route's filter, page by page. Each page comes from the
 * platform unfiltered, is reduced by missionsIn and goes to usePages with the place where the next
 * one begins. A press on a card opens the challenge and passes on the settings that this screen
 * got.
 */
import { StyleSheet } from 'react-native';
import { GET_MISSIONS, missionPathsShape } from '@/api/gamification/missions';
import { ask } from '@/api/graphql/ask';
import { PushedPage } from '@/features/common/components/PushedPage';
import { usePages } from '@/features/common/usePages';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { List } from '@/ui/lists/List';
import { useReturn } from '@/ui/lists/useReturn';
import { MissionCard } from '../components/missions/MissionCard';
import { missionsIn } from '../missions';

/** Every challenge of one kind. */
export function AllMissionsScene({ route }: ScreenProps<'all_missions'>) {
  const { filter, isCompleted, isModal } = route.params;
  // The platform lists all kinds together.
  const { page: _, ...states } = usePages(async (skip) => {
    const reply = await ask(GET_MISSIONS, {
      clientName: 'zezo',
      variables: { take: 100, skip },
      shape: missionPathsShape,
    });
    // A missing reply is handed on as undefined, which keeps it apart from a page without rows.
    if (!reply) return undefined;
    const { items, total, count } = reply.missionPaths;
    // Counts what the platform sent and not the rows left after filtering, or the next page would
    // overlap with this one. With skip 100, count 40 and total 140, `end` is 140 and no page
    // follows. A count of 0 ends the list as well, since the next request would start at the same
    // place again.
    const end = skip + count;
    return { rows: missionsIn(filter, items), next: count > 0 && end < total ? end : null };
  });
  // It is on its own page that a challenge is left.
  useReturn(states.onRefresh);

  // The join button is asked for only when the filter is 'available'.
  return (
    <PushedPage title={strings(`gamification.${filter}_missions`)} edges={['top']}>
      <List
        {...states}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <MissionCard
            path={item}
            onPress={() =>
              ReactNavigationActions.join_mission({
                id: item.id,
                useJoinBtn: filter === 'available',
                isCompleted,
                isModal,
              })
            }
          />
        )}
      />
    </PushedPage>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 16 } });

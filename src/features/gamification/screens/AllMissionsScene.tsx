import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GET_MISSIONS, type MissionPathRecord, missionPathsShape } from '@/api/gamification/missions';
import { ask } from '@/api/graphql/ask';
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { MissionCard } from '../components/missions/MissionCard';
import { missionsIn } from '../missions';

const PAGE = 100;

/** Every challenge of one kind. */
export function AllMissionsScene({ route }: ScreenProps<'all_missions'>) {
  const { filter, isCompleted, isModal } = route.params;
  const [held, setHeld] = useState<{ paths: MissionPathRecord[]; next: number | null }>({ paths: [], next: null });

  /** Goes on until it finds one of this kind: the platform lists all kinds together. */
  async function load(from = 0) {
    let paths = from === 0 ? [] : held.paths;
    for (let skip = from; ; ) {
      const reply = await ask(GET_MISSIONS, {
        clientName: 'zezo',
        variables: { take: PAGE, skip },
        shape: missionPathsShape,
      });
      if (!reply) return false;
      const { items, total } = reply.missionPaths;
      paths = [...paths, ...items];
      skip += PAGE;
      const next = items.length > 0 && skip < total ? skip : null;
      if (next === null || missionsIn(filter, items).length > 0) {
        setHeld({ paths, next });
        return true;
      }
    }
  }
  const states = usePagedLoad(held.next, load);
  // It is on its own page that a challenge is left.
  useReturn(states.onRefresh);

  return (
    <PushedPage title={strings(`gamification.${filter}_missions`)} isModal={isModal}>
      <List
        {...states}
        data={missionsIn(filter, held.paths)}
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

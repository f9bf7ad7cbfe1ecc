import { GET_MISSIONS, missionPathsShape } from '@/api/gamification/missions';
import { useGraphql } from '@/features/common/useGraphql';

/** The first hundred challenges, always as they are now, with the states of a list. */
export function useMissionPaths() {
  const { result, ...states } = useGraphql(GET_MISSIONS, {
    clientName: 'zezo',
    variables: { take: 100, skip: 0 },
    shape: missionPathsShape,
    uncached: true,
  });
  return { paths: result?.missionPaths.items, ...states };
}

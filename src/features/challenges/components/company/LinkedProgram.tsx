import type { ComponentType } from 'react';
import type { ChallengeRecord } from '@/api/challenges/records';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { loadActiveCoachProduct } from '@/store/coaching/activeProgram';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';

/** Draws a coaching program. The coaching area's own draws challenges too, so it is handed in from above. */
export type ProgramView = ComponentType<{ program: ActiveProgramRecord; primary: boolean }>;

interface Props {
  challenge: ChallengeRecord;
  id: number;
  View: ProgramView;
}

/** The coaching program that goes with a challenge. */
export function LinkedProgram({ challenge, id, View }: Props) {
  const dispatch = useAppDispatch();
  const program = useAppSelector(({ home }) => home.activePrograms[id]);
  const { loading, gone, onRefresh } = useLoad(() => dispatch(loadActiveCoachProduct(id, true)), challenge);
  if (program) return <View program={program} primary={false} />;
  return loading ? <LoadingState compact /> : <FailedState compact gone={gone} onRetry={onRefresh} />;
}

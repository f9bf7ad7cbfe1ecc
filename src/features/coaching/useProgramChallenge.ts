import { useState } from 'react';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { useLookAgain } from '@/features/challenges/useLookAgain';
import { getProgramChallenge, refreshChallenge } from '@/store/challenges/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** The challenge that a program belongs to. It is loaded after each load of the program, and at each return to it. */
export function useProgramChallenge(program?: ActiveProgramRecord, loaded?: ActiveProgramRecord) {
  const dispatch = useAppDispatch();
  const id = program?.challenge?.id;
  const challenge = useAppSelector((state) => (id ? state.challenges.challenges[id] : undefined));
  const load = loaded && id ? () => dispatch(getProgramChallenge(id)) : null;
  const { result, failed, gone, onRefresh } = useLoad(load, loaded);
  // What the member has trained meanwhile counts.
  const [version, setVersion] = useState(0);
  useReturn(async () => {
    if (challenge && (await dispatch(refreshChallenge(challenge.id)))) setVersion((count) => count + 1);
  });
  useLookAgain(!!result && !challenge, onRefresh);
  return { challenge, version, failed, gone, reload: onRefresh };
}

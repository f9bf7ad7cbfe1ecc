/*
 * Loads a program and then the challenge that belongs to it, and shows both in tabs. The second
 * load depends on the first, so `useProgramChallenge` is given the program and whether it has
 * loaded. The states of the two loads are merged into one failure and one retry for the tabs.
 */
import { rulesItem } from '@/features/challenges/rulesItem';
import { PushedPage } from '@/features/common/components/PushedPage';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { LoadingProgram } from '../components/LoadingProgram';
import { ProgramTabs } from '../components/ProgramTabs';
import { leaveProgram, leaveTitle } from '../leaveProgram';
import { useProgram } from '../useProgram';
import { useProgramChallenge } from '../useProgramChallenge';

/** A coaching program of the member, with the challenge or the group that belongs to it. */
export function CoachProductHandler({ route }: ScreenProps<'active_program'>) {
  const { id } = route.params;
  const dispatch = useAppDispatch();
  const { program, loaded, failed, reload } = useProgram(id);
  // Called without a program too, as hooks may not come after the early return below. The rest of
  // its result stays together in `challengeLoad`.
  const { challenge, ...challengeLoad } = useProgramChallenge(program, loaded);

  // Only a missing program takes the whole page. If one is there, a failure is passed on to the
  // tabs.
  if (!program) {
    return (
      <PushedPage>
        <LoadingProgram failed={failed} onRetry={reload} />
      </PushedPage>
    );
  }

  const title = leaveTitle(program.type);
  const leave = { title, action: () => void dispatch(leaveProgram(program, title)) };
  return (
    <PushedPage title={program.product} menu={challenge ? [rulesItem(challenge), leave] : [leave]}>
      <ProgramTabs
        program={program}
        challenge={challenge}
        version={challengeLoad.version}
        failed={failed || challengeLoad.failed}
        gone={!failed && challengeLoad.gone}
        // The challenge is only asked for once the program has come.
        onRetry={failed ? reload : challengeLoad.reload}
      />
    </PushedPage>
  );
}

/*
 * Draws either the button that completes a goal or the mark that replaces it. Which one shows is
 * up to the parent through `isDone`, so a successful update has to be told to it by `onDone`.
 */
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { updateChallengeResult } from '@/store/challenges/actions';
import { challengeResult } from '@/store/challenges/lists';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { DoneMark } from '../DoneMark';

interface Props {
  challengeId: number;
  isDone: boolean;
  onDone: () => void;
}

/** Marks a goal as reached today, which nobody but the member can tell. */
export function CompleteButton({ challengeId, isDone, onDone }: Props) {
  const dispatch = useAppDispatch();
  const easeLayout = useLayoutAnimation();
  const complete = useSubmit(async () => {
    // A falsy answer leaves the button in place, to be pressed again.
    if (!(await dispatch(updateChallengeResult(challengeId)))) return;
    // Comes before onDone, which leads the parent to swap the button for the mark.
    easeLayout();
    onDone();
    // Not waited for, so the button's busy state does not last until the result is fetched.
    void dispatch(challengeResult(challengeId));
  });

  if (isDone) return <DoneMark text={strings('challenges.goal_achieved')} />;
  return (
    <GradientButton
      text={strings('challenges.mark_as_completed')}
      size="large"
      colorPreset="primary"
      loading={complete.busy}
      onPress={complete.run}
    />
  );
}

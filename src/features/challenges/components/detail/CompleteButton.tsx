import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { updateChallengeResult } from '@/store/challenges/actions';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { DoneMark } from '../DoneMark';

/** Marks a goal as reached today, which nobody but the member can tell. */
export function CompleteButton({ challengeId }: { challengeId: number }) {
  const dispatch = useAppDispatch();
  const easeLayout = useLayoutAnimation();
  const [isDone, setDone] = useState(false);
  const complete = useSubmit(async () => {
    if (!(await dispatch(updateChallengeResult(challengeId)))) return;
    easeLayout();
    setDone(true);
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

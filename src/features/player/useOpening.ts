/*
 * Decides once, after the first render, how a workout begins, and returns the stage so that the
 * caller can follow. The stage goes from preparing straight to started, or through asking to
 * started or resumed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FENDRA, MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { confirm } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { newWorkoutFormat, playWorkout, resumeWorkout, setVideoModeActive } from '@/store/player/actions';
import { isOngoing } from '@/store/player/items';
import { selectActiveWorkout } from '@/store/player/selectors';
import type { TemplateKey } from '@/store/player/state';

type Stage = 'preparing' | 'asking' | 'resumed' | 'started';

/** Starts the workout when the player opens, or first asks whether to resume the one that was left. */
export function useOpening(templateId: TemplateKey, isVideoModeAvailable: boolean): Stage {
  const dispatch = useAppDispatch();
  const [stage, setStage] = useState<Stage>('preparing');
  // Looked up only while preparing. Afterwards the selector yields false, so changes to the
  // workout no longer redraw the caller through it.
  const ongoing = useAppSelector((state) => stage === 'preparing' && isOngoing(selectActiveWorkout(state, templateId)));

  const open = useEffectEvent(async () => {
    // `newWorkoutFormat` goes first, as the video mode and play actions address the same template.
    // Without video mode or outside the two editions, nothing is played from here.
    const start = () => {
      dispatch(newWorkoutFormat(templateId));
      if (isVideoModeAvailable && (isWL(FENDRA) || isWL(MARVO))) {
        dispatch(setVideoModeActive(templateId, true));
        dispatch(playWorkout(templateId));
      }
      setStage('started');
    };
    const resume = () => {
      dispatch(resumeWorkout(templateId));
      setStage('resumed');
    };

    if (!ongoing) return start();
    setStage('asking');
    const answers = {
      mustChoose: true,
      yes: strings('workout.resume_alert.restart_button'),
      no: strings('workout.resume_alert.resume_button'),
    };
    // Yes means restart and no means resume, so swapping the labels above would swap the outcomes.
    const restarts = await confirm(
      strings('workout.resume_alert.title'),
      strings('workout.resume_alert.message'),
      answers,
    );
    if (restarts) start();
    else resume();
  });
  useEffect(() => void open(), []);

  return stage;
}

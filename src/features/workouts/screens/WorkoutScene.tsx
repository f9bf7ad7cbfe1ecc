/*
 * Opens the workout that the route names, shows its page, and after it has been performed shows
 * the completion screen in the same route. Control passes through three components: the outer one
 * keys by workout, the middle one waits for the data, and the inner one holds the save result that
 * switches from page to completion. Leaving closes the route in either state.
 */
import { useState } from 'react';
import type { WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { WorkoutComplete } from '@/features/player/components/complete/WorkoutComplete';
import type { WorkoutRouteParams } from '@/navigation/params/workouts';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { startInAppReview } from '@/platform/inAppReview';
import { useKeepAwake } from '@/platform/keepAwake';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useIsInView } from '@/ui/lists/useReturn';
import { WorkoutPage } from '../components/page/WorkoutPage';
import { useOpenedWorkout } from '../useOpenedWorkout';

export function WorkoutScene({ route: { params } }: ScreenProps<'workout'>) {
  // A link or a notification may hand another workout to the screen that is open.
  return <Workout key={`${params.templateId}/${params.workoutTemplate?.id}`} params={params} />;
}

function Workout({ params }: { params: WorkoutRouteParams }) {
  const { workout, failed, gone, retry } = useOpenedWorkout(params);
  // A workout in hand is shown even if `failed` is set; the failure matters only when there is
  // nothing to show.
  if (workout) return <LoadedWorkout workout={workout} params={params} />;
  return (
    <Screen>
      <TopBar />
      {failed ? <FailedState gone={gone} onRetry={retry} /> : <LoadingState />}
    </Screen>
  );
}

function LoadedWorkout({ workout, params }: { workout: WorkoutTemplate; params: WorkoutRouteParams }) {
  // Unset until `WorkoutPage` reports the workout as performed; its result is then also the data
  // for the completion screen.
  const [achievementInfo, setAchievementInfo] = useState<WorkoutSaveResult>();
  const close = useCloseRoute();
  // Wrapped so that whatever a button or callback passes along does not reach `close`.
  const leave = () => close();
  // Stands before the early return, as hooks must run in the same order on each render, and so
  // covers the completion screen as well as the page.
  useKeepAwake(useIsInView());

  if (!achievementInfo) return <WorkoutPage {...{ workout, params, leave }} onPerformed={setAchievementInfo} />;
  const finish = () => {
    // Not awaited, so leaving does not depend on the review prompt.
    void startInAppReview();
    leave();
  };
  return (
    <Screen background={brand.colors.container_background}>
      <WorkoutComplete template={workout} achievementInfo={achievementInfo} onComplete={finish} />
    </Screen>
  );
}

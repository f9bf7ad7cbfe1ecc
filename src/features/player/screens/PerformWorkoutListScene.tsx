/*
 * Ties a workout in the store to the screen that plays it, and chooses between loading, the player
 * and the finished page. The opening stage and the store's record decide which one is shown; a
 * save runs from here and its result goes to the finished page. The player's parts get the shared
 * data through a context, with a flag that holds them while a question is open or a save is
 * running.
 */
import { useEffect, useState } from 'react';
import type { WorkoutSaveResult } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useKeepAwake } from '@/platform/keepAwake';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type ExerciseHistoryEntry, getExerciseDataFromStorage } from '@/store/logging/exerciseHistory';
import { removeActiveWorkout, returnToWorkout } from '@/store/player/actions';
import { saveActiveWorkout, savingPlayedWorkout } from '@/store/player/saves';
import { selectActiveWorkout } from '@/store/player/selectors';
import { useInactiveTimeApp } from '@/ui/calendar/useInactiveTimeApp';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { WorkoutComplete } from '../components/complete/WorkoutComplete';
import { FullscreenPopup } from '../components/FullscreenPopup';
import { WorkoutPlayer } from '../components/WorkoutPlayer';
import { PlayerContext } from '../PlayerContext';
import { useOpening } from '../useOpening';

function useExerciseHistory() {
  const [history, setHistory] = useState<ExerciseHistoryEntry[]>([]);
  useEffect(() => {
    // An empty store is skipped, as the state is already an empty list and a new one would only
    // cause another render.
    void getExerciseDataFromStorage().then((stored) => stored.length && setHistory(stored));
  }, []);
  return history;
}

/** The workout player. The workout in progress lives in the store, so closing the screen or the app loses nothing. */
export function PerformWorkoutListScene({ route }: ScreenProps<'performWorkoutList'>) {
  const { templateId, fallbackImage = '', isVideoModeAvailable = false } = route.params;
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const stage = useOpening(templateId, isVideoModeAvailable);
  const previousExerciseData = useExerciseHistory();
  useKeepAwake();
  useInactiveTimeApp((leftAt) => dispatch(returnToWorkout(templateId, leftAt)));

  // Selected as a boolean, so an edit within the workout does not redraw the scene through this
  // line. The saved workout below is selected whole, but only once it is saved.
  const exists = useAppSelector((state) => selectActiveWorkout(state, templateId) !== undefined);
  const saved = useAppSelector((state) => {
    const workout = selectActiveWorkout(state, templateId);
    return workout?.saved ? workout : undefined;
  });
  const isInVideoMode = useAppSelector((state) => selectActiveWorkout(state, templateId)?.videoModeActive);
  // A save that was begun before the player was closed and opened again counts too.
  const isSaving = useAppSelector((state) =>
    isBusy(state, savingPlayedWorkout(selectActiveWorkout(state, templateId)?.begunAt)),
  );
  // Filled only by a save that was run from this screen. It stays undefined when the save was
  // begun before the screen was opened, so the finished page has to do without it.
  const [achievementInfo, setAchievementInfo] = useState<WorkoutSaveResult>();
  const save = useSubmit(async () => setAchievementInfo(await dispatch(saveActiveWorkout(templateId))));

  // Once the workout is removed, exists turns false and content falls back to the loading state
  // until the screen has closed.
  const complete = () => {
    dispatch(removeActiveWorkout(templateId));
    close();
  };

  // The first covers a save begun here, the second one that the store still knows from before.
  const saving = save.busy || isSaving;

  function content() {
    // Comes before all else, as the player below needs a workout in the store.
    if (stage === 'preparing' || !exists) return <LoadingState />;
    // The store can mark the workout as saved before the save has returned its result. Waiting for
    // save.busy to end keeps the player up until achievementInfo is there.
    if (saved && !save.busy) {
      return <WorkoutComplete template={saved} achievementInfo={achievementInfo} onComplete={complete} />;
    }
    return (
      <PlayerContext value={{ templateId, fallbackImage, previousExerciseData, held: stage === 'asking' || saving }}>
        <WorkoutPlayer
          // A restart draws every row anew.
          key={String(stage === 'started')}
          isVideoModeAvailable={isVideoModeAvailable}
          saving={saving}
          onSave={save.run}
          onLeave={() => close()}
        />
      </PlayerContext>
    );
  }

  return (
    <>
      {/* Only the list runs on to the foot: the video mode and what follows a save have buttons there. */}
      <Screen background={brand.colors.container_background} edges={saved || isInVideoMode ? undefined : ['top']}>
        <KeyboardRoom>{content()}</KeyboardRoom>
      </Screen>
      {isVideoModeAvailable ? <FullscreenPopup /> : null}
    </>
  );
}

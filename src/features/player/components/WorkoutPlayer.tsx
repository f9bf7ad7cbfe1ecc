/*
 * Lays out the running workout: a top bar with the exercise list, the video mode over them and a
 * cover while saving. Whether video mode shows comes from the store, narrowed by the props and by
 * the player's held state. Leaving by the back action asks first, and the answers lead to the
 * caller's save or leave callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { showAlert } from '@/platform/alert';
import { useAppDispatch } from '@/store/hooks';
import { pauseWorkout, playWorkout, setVideoModeActive } from '@/store/player/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { usePlayer, useWorkout } from '../PlayerContext';
import { WorkoutList } from './list/WorkoutList';
import { VideoMode } from './video/VideoMode';

interface Props {
  isVideoModeAvailable: boolean;
  saving: boolean;
  onSave: () => void;
  /** Closes the player and keeps the workout for later. */
  onLeave: () => void;
}

/** The workout in progress: its list, and the video mode over it. */
export function WorkoutPlayer({ isVideoModeAvailable, saving, onSave, onLeave }: Props) {
  const dispatch = useAppDispatch();
  const animate = useLayoutAnimation();
  const { templateId, held } = usePlayer();
  // The stored flag alone is not enough: a held player or an unavailable video mode hides it
  // without clearing the flag, so it returns when the hold ends. Boolean covers the undefined that
  // useWorkout gives when there is no active workout.
  const inVideoMode = Boolean(useWorkout((now) => now.videoModeActive)) && isVideoModeAvailable && !held;
  // Without a selected index, -1 finds no item and the answer is false.
  const isAtTimedLap = useWorkout(({ workout, selectedIndex = -1 }) => workout[selectedIndex]?.type === 'timed_lap');

  const openVideoMode = () => {
    animate(300);
    // The member starts a timed lap's clock.
    dispatch(isAtTimedLap ? pauseWorkout(templateId) : playWorkout(templateId));
    // The clock is set before the mode is switched on, so VideoMode mounts with the workout
    // already playing or paused.
    dispatch(setVideoModeActive(templateId, true));
  };
  const stopAndSave = () => {
    // The flag lives in the store and would outlast this screen, so it is cleared before saving.
    dispatch(setVideoModeActive(templateId, false));
    onSave();
  };
  const askToFinish = () => {
    // While a save runs, the question is not asked, so it cannot lead to a second save.
    if (saving) return;
    showAlert(strings('workout.finish_workout_question'), undefined, [
      { text: strings('yes'), onPress: stopAndSave },
      { text: strings('workout.workout_continue_later'), onPress: onLeave },
      { text: strings('cancel'), style: 'cancel' },
    ]);
  };

  const videoButton = { icon: 'fullscreen', label: strings('player.video_mode'), action: openVideoMode } as const;
  return (
    <View style={styles.fill}>
      <View aria-hidden={inVideoMode || saving} style={[styles.fill, inVideoMode && styles.covered]}>
        <TopBar
          title={strings('workout.exercises')}
          backAction={askToFinish}
          buttons={isVideoModeAvailable ? [videoButton] : []}
          menu={[{ title: strings('workout.save_workout'), action: onSave }]}
        />
        <WorkoutList saving={saving} onSave={onSave} />
      </View>
      {inVideoMode ? <VideoMode onSave={stopAndSave} onFinish={askToFinish} /> : null}
      {saving ? <BusyCover title={strings('workout.saving')} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Still mounted, so that the list keeps its place and its countdowns.
  covered: { opacity: 0, pointerEvents: 'none' },
});

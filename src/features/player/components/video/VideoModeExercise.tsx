/*
 * Shows an exercise in the video mode, as a panel over the video in landscape and as a page
 * section in portrait. A timed exercise is completed by its countdown and a counted one by the
 * member's press on the next button. Both ways end in `completeAndPlayOn`. The timer and the set
 * values are held above the choice of layout, so turning the device swaps the panel without losing
 * either.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { useAppSelector } from '@/store/hooks';
import type { ExerciseItem } from '@/store/player/items';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { CountdownBar } from '../../timer/CountdownBar';
import { useTimer } from '../../timer/useTimer';
import { useItemActions } from '../../useItemActions';
import { useSetValues } from '../../useSetValues';
import { PlayerExerciseInfo } from '../exercise/PlayerExerciseInfo';
import { RepsInputView } from '../exercise/RepsInputView';
import { type ItemViewProps, LandscapePanel, NextButton, onVideo, PlayButton, PortraitPanel } from './itemView';

const VIDEO_WAIT_MS = 3000;

/** A timed exercise starts with its video, or without it when that has not come within a few seconds. */
function useStartsWithVideo(asked: boolean): boolean {
  const videoIsPlaying = useAppSelector((state) => state.training.videoIsPlaying);
  const [waited, setWaited] = useState(false);
  // Clears an earlier wait as soon as the exercise is paused, so that the next start gives the
  // video its full time again.
  if (waited && !asked) setWaited(false);
  useEffect(() => {
    // A pause within the three seconds cancels the wait through the cleanup.
    if (!asked) return;
    const wait = setTimeout(() => setWaited(true), VIDEO_WAIT_MS);
    return () => clearTimeout(wait);
  }, [asked]);
  // If the video plays after 1 second, the countdown starts then, and if it never does, after 3.
  // Once the wait has run out, a video that stalls no longer holds the countdown up.
  return asked && (waited || Boolean(videoIsPlaying));
}

export function VideoModeExercise({ item, index, isPlaying, landscape, isAtEnd }: ItemViewProps<ExerciseItem>) {
  const { completeAndPlayOn, setPlaying, changeExercise } = useItemActions(index);
  const { values, storeValues } = useSetValues(item, index, false);
  const isTimed = item.data.execution_type === 'time';
  const isCounted = item.data.execution_type === 'reps';
  // Created for a counted exercise as well, since hooks cannot be skipped. `isTimed` is false
  // there, so the timer is never asked to run.
  const timer = useTimer({
    initialTime: item.data.duration,
    running: useStartsWithVideo(isTimed && isPlaying),
    cuesWhenShown: isTimed,
    onTimeOver({ reset }) {
      // Puts the timer back to its start before the workout moves on.
      reset();
      completeAndPlayOn();
    },
  });

  const togglePlay = () => setPlaying(!isPlaying);
  // The values are stored first, while this exercise is still the one being shown, and only then
  // is it completed.
  const goOn = () => {
    storeValues();
    completeAndPlayOn();
  };

  // The background is light, at 0.2, while the exercise plays or a counted one waits for its
  // input, and dark, at 0.8, when a timed one is paused. A counted exercise at the end of the
  // workout loses its inputs and next button, and is dark too unless the workout is still playing.
  if (landscape) {
    return (
      <LandscapePanel
        title={item.exercise?.name}
        background={withOpacity(brand.colors.black, isPlaying || (isCounted && !isAtEnd) ? 0.2 : 0.8)}
        buttons={isTimed ? <PlayButton isPlaying={isPlaying} onPress={togglePlay} /> : null}
        timer={isTimed ? timer : undefined}
      >
        {isCounted && !isAtEnd ? (
          <View style={styles.bottom}>
            <View style={styles.input}>
              <RepsInputView {...{ item, index, values }} fullscreenMode />
            </View>
            <GradientButton
              size="medium"
              minHeight={52}
              text={strings('workout.next_exercise_button')}
              onPress={goOn}
            />
          </View>
        ) : null}
      </LandscapePanel>
    );
  }

  return (
    <PortraitPanel>
      <PlayerExerciseInfo {...{ item, values, changeExercise }} hideImage largeFonts />
      {isCounted ? <RepsInputView {...{ item, index, values }} /> : null}
      {isCounted ? <NextButton onPress={goOn} /> : null}
      {isTimed ? <CountdownBar timer={timer} state={isPlaying ? 'playing' : 'paused'} onPress={togglePlay} /> : null}
    </PortraitPanel>
  );
}

const styles = StyleSheet.create({
  bottom: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 16,
    paddingBottom: 16,
  },
  input: { ...onVideo, flex: 1, maxWidth: 380, paddingTop: 6, paddingBottom: 12 },
});

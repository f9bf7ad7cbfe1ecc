/*
 * Plays a workout video over the full screen and lays a card over it to save or leave. Three flags
 * decide what is seen: `paused` and `ended` follow the player's reports, while `asking` belongs to
 * the question about saving. The overlay shows if any of them is set, and the question takes
 * precedence over the card for a finished video. Both save buttons run the same submit.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { VideoPlayer } from '@/features/media/components/VideoPlayer';
import { type PlayerHandle, PlayerState } from '@/features/media/playback';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageCard } from '@/ui/feedback/MessageCard';
import { Picture } from '@/ui/Picture';

/**
 * Added to the bottom inset, so the close button sits above the player's controls. With an inset
 * of 34 it is 114 from the edge.
 */
const ABOVE_CONTROLS = 80;

/** A whole workout as one video. Saving it, and closing the screen after that, is up to the opener's `onSave`. */
export function VideoWorkoutScene({ route, navigation }: ScreenProps<'videoWorkout'>) {
  const close = useCloseRoute();
  const insets = useSafeAreaInsets();
  // The handle is for direct play and pause commands; it is null until the player has mounted,
  // hence the optional calls.
  const player = useRef<PlayerHandle>(null);
  const save = useSubmit(route.params.onSave);
  // Works both ways: player reports set it, and it is passed back as `autoPlay`, so a command
  // given here must update it too.
  const [paused, setPaused] = useState(false);
  const [ended, setEnded] = useState(false);
  const [asking, setAsking] = useState(false);

  // The system's back asks instead of leaving. `pop` is another action, and passes.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type !== 'GO_BACK') return;
        // Without this the screen would be removed while the question is being put up.
        event.preventDefault();
        player.current?.pause();
        setPaused(true);
        // A second back puts the question away again instead of leaving. The video stays paused,
        // so the overlay remains and offers to play.
        setAsking((shown) => !shown);
      }),
    [navigation],
  );

  const onStateChange = (state: number) => {
    if (state === PlayerState.ended) setEnded(true);
    // The end counts as a pause too, which turns `autoPlay` off for a video that is over.
    if (state === PlayerState.ended || state === PlayerState.paused) setPaused(true);
    if (state === PlayerState.playing) setPaused(false);
  };
  const onOverlayPress = () => {
    // While the question is up, a press beside it only dismisses it. Playing on takes another
    // press, and the button's label changes to match.
    if (asking) return setAsking(false);
    player.current?.play();
    // Set at once instead of waiting for the player to report that it is playing.
    setPaused(false);
  };
  // Shared by the question's yes and the card at the end, so both show the same progress.
  const saveButton = { size: 'large', colorPreset: 'primary', loading: save.busy, onPress: save.run } as const;

  // Later children lie on top: the overlay covers the player and catches its presses, and the
  // close button comes last so that it can still be reached over the overlay.
  return (
    <View style={styles.screen}>
      <VideoPlayer
        ref={player}
        video={route.params.video}
        autoPlay={!paused}
        fullScreen
        sound
        onStateChange={onStateChange}
        style={styles.screen}
      />
      {paused || ended || asking ? (
        <View style={styles.overlay}>
          <Pressable
            role="button"
            aria-label={strings(asking ? 'workouts.back_to_video' : 'player.play_video')}
            onPress={onOverlayPress}
            style={StyleSheet.absoluteFill}
          />
          {asking ? (
            <MessageCard title={strings('workout.save_workout_question')}>
              <GradientButton {...saveButton} text={strings('yes')} />
              <GradientButton size="large" colorPreset="secondary" text={strings('no')} onPress={() => close()} />
              <GradientButton
                size="medium"
                colorPreset="text"
                text={strings('cancel')}
                onPress={() => setAsking(false)}
              />
            </MessageCard>
          ) : null}
          {ended && !asking ? (
            <MessageCard
              picture={<Picture name="rockets_and_stars" width={200} height={100} />}
              title={strings('workout.nice_work')}
            >
              <GradientButton {...saveButton} text={strings('workout.save_workout')} />
            </MessageCard>
          ) : null}
        </View>
      ) : null}
      <CloseButton
        onPress={() => setAsking(true)}
        style={{ left: insets.left + 6, bottom: insets.bottom + ABOVE_CONTROLS }}
      />
    </View>
  );
}

/**
 * `#0005` is black with an alpha of hex 55, which is 85 of 255 or one third, so the video stays
 * visible behind the cards.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: brand.colors.black },
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: '#0005' },
});

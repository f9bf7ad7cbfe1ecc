/*
 * Decides what fills the top of the video mode from the kind of item, whether it plays and how the
 * phone is turned. The checks run in order: first the video, then the cases that draw nothing,
 * then a text while playing, and last the box with the play button. Playing is started through the
 * item's actions, while skipping is handed in by the parent.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { VideoPlayer } from '@/features/media/components/VideoPlayer';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { PlayableItem } from '@/store/player/items';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { Text } from '@/ui/text/Text';
import { hasVideo } from '../../exercises';
import { useItemActions } from '../../useItemActions';

interface Props {
  item: PlayableItem;
  index: number;
  isPlaying: boolean;
  landscape: boolean;
  /** Missing at the last item. */
  onSkip?: () => void;
}

/**
 * Width over height, close to 16:9: a box 356 wide becomes 200 high.
 */
const WIDE = 1.78;
const DARK = '#33363D';
const { white, black } = brand.colors;

/**
 * Reads styles only when it is drawn, which is why it can stand above their definition. The
 * gradient has the same colour at both ends and so looks flat.
 */
const DarkButton = (props: { text: string; onPress: () => void }) => (
  <GradientButton {...props} minHeight={44} colors={[DARK, DARK]} textStyle={styles.white} />
);

/** The top of the video mode: the exercise's video, which plays on from set to set, or what stands in its place. */
export function VideoStage({ item, index, isPlaying, landscape, onSkip }: Props) {
  const { setPlaying } = useItemActions(index);
  // An exercise without a record becomes an empty object, not undefined: below, undefined means
  // that the item is no exercise, and the text would speak of a rest instead of a missing video.
  const exercise = item.type === 'exercise' ? (item.exercise ?? {}) : undefined;

  // Also while it is paused: what is below must not move from under the finger.
  const aspectRatio = hasVideo(exercise) && exercise?.video?.type !== 'youtube' ? brand.exerciseVideoRatio : WIDE;

  // In landscape the video stays while paused. In portrait a pause replaces it with the box at the
  // end, which has the same aspectRatio and so the same height.
  if (hasVideo(exercise) && (isPlaying || landscape)) {
    const box = landscape ? styles.fill : { aspectRatio };
    return (
      <VideoPlayer video={exercise?.video} autoPlay loop resizeMode={landscape ? 'contain' : 'cover'} style={box} />
    );
  }
  // In landscape only a playing exercise without a video gets past this line; a rest, or a paused
  // exercise without a video, draws nothing here.
  if (item.type === 'timed_lap' || (landscape && !(exercise && isPlaying))) return null;

  const skip = onSkip ? <DarkButton text={strings('workout.skip_exercise')} onPress={onSkip} /> : null;
  // Only a rest offers the skip button while it plays; an exercise without a video shows the
  // message alone.
  if (isPlaying) {
    return (
      <View style={[styles.box, landscape ? styles.fill : styles.wide]}>
        <Text variant={exercise ? 'h4' : 'largeHeader'} align="center" color={white}>
          {strings(exercise ? 'workout.missing_video' : 'workout.rest')}
        </Text>
        {exercise ? null : skip}
      </View>
    );
  }
  // Reached only when paused in portrait, since every paused landscape case has returned above.
  // That is why the box needs no filling style.
  return (
    <View style={[styles.box, { aspectRatio }]}>
      <IconButton
        icon="play_button_no_shadow"
        label={strings('workout.play_workout')}
        size={28}
        color={white}
        onPress={() => setPlaying(true)}
        style={styles.play}
      />
      <View style={styles.buttons}>
        {exercise ? (
          <DarkButton
            text={strings('workout.exercise_more_info_button')}
            onPress={() => ReactNavigationActions.exercise_lightbox({ exercise, fallbackImage: '' })}
          />
        ) : null}
        {skip}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 20, paddingHorizontal: 12, backgroundColor: black },
  wide: { aspectRatio: WIDE },
  fill: { flex: 1 },
  play: { width: 64, height: 64, borderRadius: 32, backgroundColor: DARK },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  white: { color: white },
});

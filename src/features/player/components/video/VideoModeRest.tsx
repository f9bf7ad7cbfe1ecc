/*
 * Counts a rest down in the video mode and moves on when it is over. One timer, which runs while
 * the item plays, feeds a countdown bar in portrait and a ring in landscape, and both forms toggle
 * the same playing state through the item's actions. The end of the time and the landscape skip
 * button lead to the same call, which completes the rest and plays on. In landscape the next
 * exercise is previewed beside the ring when its record is known.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { brand } from '@/config/style';
import { VideoPlayer } from '@/features/media/components/VideoPlayer';
import { strings } from '@/i18n/strings';
import type { RestItem } from '@/store/player/items';
import { TextButton } from '@/ui/buttons/TextButton';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import { CountdownBar } from '../../timer/CountdownBar';
import type { Timer } from '../../timer/timer';
import { useTime, useTimer } from '../../timer/useTimer';
import { useItemActions } from '../../useItemActions';
import { type ItemViewProps, LandscapePanel, PlayButton, PortraitPanel } from './itemView';

const { white } = brand.colors;
/**
 * A stroke lies half inside and half outside its radius, so 45 plus half of 10 reaches 50, the
 * very edge of the 100 by 100 drawing. A larger radius or stroke would be cut off.
 */
const RING = { cx: 50, cy: 50, r: 45, strokeWidth: 10, fill: 'none' };
/**
 * The length of the ring's line, about 282.7. The dash is the part that is left and the gap is a
 * full round, so no second dash can appear: with 15 of 60 seconds left, about 70.7 is drawn.
 */
const AROUND = 2 * Math.PI * RING.r;

export function VideoModeRest({ item, index, isPlaying, landscape, next }: ItemViewProps<RestItem>) {
  const { completeAndPlayOn, setPlaying } = useItemActions(index);
  const togglePlay = () => setPlaying(!isPlaying);
  // Made before the branch on landscape, so both layouts share one timer and turning the phone
  // does not begin the rest again.
  const timer = useTimer({
    initialTime: item.data.duration,
    running: isPlaying,
    cuesWhenShown: true,
    onTimeOver({ reset }) {
      reset();
      completeAndPlayOn();
    },
  });

  if (!landscape) {
    return (
      <PortraitPanel>
        <CountdownBar timer={timer} state={isPlaying ? 'playing' : 'paused'} onPress={togglePlay} />
      </PortraitPanel>
    );
  }

  const buttons = (
    <>
      <PlayButton isPlaying={isPlaying} onPress={togglePlay} />
      <TextButton text={strings('workout.skip_exercise')} onPress={completeAndPlayOn} textStyle={brand.fonts.h5} />
    </>
  );
  return (
    <LandscapePanel buttons={buttons}>
      <View style={styles.row}>
        <View style={styles.column}>
          <Ring timer={timer} />
          <Text variant="h4" color={white}>
            {strings('workout.rest')}
          </Text>
        </View>
        {next?.type === 'exercise' && next.exercise ? (
          <View style={styles.column}>
            <Text variant="subTitle" color={white}>{`${strings('workout.next_exercise_button')}:`}</Text>
            <VideoPlayer video={next.exercise.video} autoPlay loop resizeMode="cover" style={styles.video} />
            <Text variant="h5" color={white}>
              {next.exercise.name}
            </Text>
          </View>
        ) : null}
      </View>
    </LandscapePanel>
  );
}

/**
 * Calls useTime here and not in the parent, so that a tick redraws the ring from this point and
 * need not reach the video beside it.
 */
function Ring({ timer }: { timer: Timer }) {
  const time = useTime(timer);
  return (
    <View style={styles.ring}>
      <View style={styles.fromTop}>
        <Svg width={100} height={100}>
          <Circle {...RING} stroke="#45484F" />
          <Circle {...RING} stroke="#E3E5EA" strokeDasharray={[(AROUND * time) / timer.length, AROUND]} />
        </Svg>
      </View>
      <ScalingText role="timer" variant="h1" color={white}>
        {time}
      </ScalingText>
    </View>
  );
}

/**
 * An SVG circle starts its line at three o'clock; fromTop turns it back a quarter so that the ring
 * starts at the top. The number lies outside that view and stays upright.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', paddingBottom: 40 },
  column: { alignItems: 'center', gap: 8 },
  video: { width: 200, height: 120, borderRadius: brand.pictureRadius },
  ring: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center' },
  fromTop: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
});

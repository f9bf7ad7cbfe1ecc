/*
 * Holds the frames and buttons that the video mode's item views are built from. In portrait a
 * panel simply stacks its children; in landscape one covers its whole parent, with a title and
 * buttons on top, the children below and, when a timer is given, a progress bar at the foot. The
 * parts keep no playing state: they get it as props and report presses back to the view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { formatSeconds } from '@/lib/seconds';
import type { PlayableItem } from '@/store/player/items';
import { IconButton } from '@/ui/buttons/IconButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import { playIcon, playLabel } from '../../timer/CountdownBar';
import type { Timer } from '../../timer/timer';
import { useTime } from '../../timer/useTimer';

// What the video mode's views of an exercise, a rest and a timed lap have in common.

export interface ItemViewProps<Item extends PlayableItem> {
  item: Item;
  /**
   * The views pass it to useItemActions, so it must belong to the same item as the item prop, or a
   * press would act on another one.
   */
  index: number;
  isPlaying: boolean;
  landscape: boolean;
  /**
   * The rest view previews it, if it is an exercise with a record.
   */
  next?: PlayableItem;
  /** The last item, and completed. */
  isAtEnd: boolean;
}

const { white, black, highlight, primary, backplate } = brand.colors;

/** A plate that keeps white text readable over a bright video. */
export const onVideo = { paddingHorizontal: 14, borderRadius: 16, backgroundColor: withOpacity(black, 0.55) };

export const PortraitPanel = ({ children }: { children: ReactNode }) => <View style={styles.portrait}>{children}</View>;

export const NextButton = ({ onPress }: { onPress: () => void }) => (
  <OutlineButton large color={primary} text={strings('workout.next_exercise_button')} {...{ onPress }} />
);

/**
 * Icon and label come from the same flag and the same helpers as the countdown bar's, so what is
 * seen and what a screen reader says change together.
 */
export function PlayButton({ isPlaying, onPress }: { isPlaying: boolean; onPress: () => void }) {
  return (
    <IconButton
      icon={playIcon(isPlaying)}
      label={playLabel(isPlaying)}
      color={white}
      {...{ onPress }}
      style={styles.play}
    />
  );
}

interface LandscapeProps {
  /**
   * An empty title draws no plate either, but its place is kept, so the buttons stay at the right.
   */
  title?: string;
  /**
   * The default is opaque. A view that wants the video beneath to show has to pass a see-through
   * colour.
   */
  background?: string;
  /** At the top right. */
  buttons?: ReactNode;
  /** Drawn as a bar along the bottom. */
  timer?: Timer;
  children?: ReactNode;
}

/** Lies over the whole screen, and over the video if there is one. */
export function LandscapePanel({ title, background = '#24262B', buttons, timer, children }: LandscapeProps) {
  // The insets become margins of the content alone. The background and the progress bar still run
  // to the edges of the screen, beside a notch too.
  const { left, right } = useSafeAreaInsets();
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: background }]}>
      <View style={[styles.landscape, { marginLeft: left, marginRight: right }]}>
        <View style={styles.top}>
          <View style={styles.title}>
            {title ? (
              <View style={onVideo}>
                <Text variant="h3" color={white} numberOfLines={1} style={styles.name}>
                  {title}
                </Text>
              </View>
            ) : null}
          </View>
          {buttons}
        </View>
        {children}
      </View>
      {timer ? <Progress timer={timer} /> : null}
    </View>
  );
}

/**
 * Shows the time left as digits and as a bar that shrinks with it: 15 of 60 seconds gives a width
 * of 25%, and 0 leaves the track empty. It reads the time itself, so a tick need not redraw the
 * panel and its children.
 */
function Progress({ timer }: { timer: Timer }) {
  const time = useTime(timer);
  return (
    <View>
      <View style={[onVideo, styles.time]}>
        <ScalingText role="timer" variant="largeHeader" size={40} color={white} style={styles.digits}>
          {formatSeconds(time)}
        </ScalingText>
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${(time / timer.length) * 100}%` }]} />
      </View>
    </View>
  );
}

/**
 * The top row is at least as high as the 52 of the play button, so the content below starts at the
 * same height without buttons. Tabular digits are equally wide, which keeps the time from shifting
 * as it counts.
 */
const styles = StyleSheet.create({
  portrait: { gap: 14, padding: 16, backgroundColor: backplate.light },
  play: { width: 52, height: 52, borderRadius: 26, backgroundColor: onVideo.backgroundColor },
  landscape: { flex: 1, paddingTop: 10, paddingHorizontal: 20 },
  top: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1, alignItems: 'flex-start' },
  name: { paddingVertical: 6 },
  time: { alignSelf: 'center', marginBottom: 8 },
  digits: { fontVariant: ['tabular-nums'] },
  track: { height: 35, backgroundColor: withOpacity(highlight, 0.3) },
  fill: { flex: 1, backgroundColor: highlight },
});

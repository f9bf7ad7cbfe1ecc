import { StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { mix } from '@/lib/color';
import { formatSeconds } from '@/lib/seconds';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/images/Icon';
import { ScalingText } from '@/ui/text/ScalingText';
import type { Timer } from './timer';
import { useTime } from './useTimer';

interface Props {
  timer: Timer;
  title?: string;
  /** An idle bar is not the selected item's: it is plain, and has no play mark. */
  state: 'playing' | 'paused' | 'idle';
  onPress: () => void;
}

const { colors } = brand;

export const playIcon = (playing: boolean) => (playing ? 'pause_button_no_shadow' : 'play_button_no_shadow');
export const playLabel = (playing: boolean) => strings(playing ? 'workout.stop_timer' : 'workout.start_timer');

/** A countdown that is also its own play and pause button. Its fill shrinks as the time runs out. */
export function CountdownBar({ timer, title, state, onPress }: Props) {
  const time = useTime(timer);
  const share = time / timer.length;
  const idle = state === 'idle';
  const playing = state === 'playing';
  const label = joinTexts([title, formatSeconds(time), !idle && playLabel(playing)]);

  const face = (color: string, layout?: ViewStyle) => (
    <View style={[styles.face, layout]}>
      <Icon icon={idle ? 'duration' : playIcon(playing)} size={idle ? 18 : 20} color={color} />
      {title ? (
        <ScalingText variant={idle ? 'subTitle' : 'h5'} color={color} numberOfLines={1}>
          {title}
        </ScalingText>
      ) : null}
      <ScalingText variant={idle ? 'subTitle' : 'h3'} color={color} style={styles.digits}>
        {formatSeconds(time)}
      </ScalingText>
    </View>
  );

  return (
    <Touchable label={label} onPress={onPress} pressedOpacity={0.8} style={[styles.bar, idle && styles.idle]}>
      {face(idle ? colors.light_text : colors.text.dark)}
      {/* The same face in white, cut off at the fill's edge, so that it can be read on both grounds. */}
      {idle || share === 0 ? null : (
        <View aria-hidden style={[styles.fill, { width: `${share * 100}%` }]}>
          {face(colors.onPrimary, { width: `${100 / share}%` })}
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { height: 52, borderRadius: 26, overflow: 'hidden', backgroundColor: mix(colors.white, colors.primary, 0.3) },
  idle: { height: 44, backgroundColor: colors.backplate.light },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden', backgroundColor: colors.primary },
  face: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  digits: { fontVariant: ['tabular-nums'] },
});

/*
 * Draws a round check box whose tick grows in when it is checked on screen. `wasOpen` remembers
 * whether the box has been unchecked at any time since it mounted, and picks the tick's wrapper:
 * `GrowIn` if so, a plain `View` if not.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { GrowIn } from '../motion/GrowIn';
import { Picture } from '../Picture';

const SIZE = 35;

interface Props {
  label: string;
  checked?: boolean;
  onPress?: () => void;
  /** Fill and border while checked. */
  backgroundColor?: string;
  iconColor?: string;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Keeps no state: the owner says whether it is checked, and what a press does. */
export function RoundCheckbox(props: Props) {
  const { label, checked = false, backgroundColor = '#CCC', borderColor = '#CCC' } = props;
  // A tick that was there at first does not move.
  const [wasOpen, setWasOpen] = useState(!checked);
  // Never unset again. A box mounted as checked starts with false and a still tick; unchecking it
  // sets true, and the next tick grows in. As this happens only while no tick is drawn, the change
  // of wrapper cannot remount a visible one.
  if (!checked && !wasOpen) setWasOpen(true);
  const Tick = wasOpen ? GrowIn : View;
  return (
    <Touchable
      role="checkbox"
      label={label}
      aria-checked={checked}
      hitSlop={8}
      pressedOpacity={1}
      onPress={props.onPress}
      style={[styles.row, props.style]}
    >
      <View
        shouldRasterizeIOS
        style={[styles.circle, checked ? { backgroundColor, borderColor: backgroundColor } : { borderColor }]}
      >
        {checked ? (
          <Tick>
            <Picture name="checkmark" size={SIZE * 0.65} color={props.iconColor ?? 'white'} />
          </Tick>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
  },
});

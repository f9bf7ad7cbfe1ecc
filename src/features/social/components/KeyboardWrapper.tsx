import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { device } from '@/platform/device';
import { HasKeyboardRoom } from '@/ui/layout/useKeyboardInsets';
import { useKeyboardOverlap } from '@/ui/layout/useKeyboardOverlap';

interface Props {
  children: ReactNode;
  displayKeyboard: boolean;
  /** Draws the input, which reports each change of its text. */
  renderInput: (reportText: (text: string) => void) => ReactNode;
  /** Called at a tap outside the input, with the text that it holds. */
  discardKeyboard: (text: string) => void;
  /** What the input starts with. */
  startText?: string;
  /** Without it the input keeps clear of iOS's tab bar, for a screen that reaches under it. */
  ignoreInsets?: boolean;
}

const IOS_TAB_BAR = 80;

/** Lays an input over a screen, on top of the keyboard. */
export function KeyboardWrapper({ children, displayKeyboard, ignoreInsets, ...input }: Props) {
  // Android's "Back" puts only the keyboard away, and the input stays at the foot.
  const { bottom } = useSafeAreaInsets();
  const inset = !ignoreInsets && device.os === 'ios' ? IOS_TAB_BAR : bottom;
  const { frame, covered } = useKeyboardOverlap();

  return (
    <View {...frame} style={[styles.fill, displayKeyboard && { paddingBottom: covered }]}>
      <HasKeyboardRoom value={displayKeyboard}>{children}</HasKeyboardRoom>
      {displayKeyboard ? <InputLayer {...input} bottom={Math.max(covered, inset)} /> : null}
    </View>
  );
}

/** Mounted anew at each opening, so that nothing is remembered of a text that has been sent. */
function InputLayer(props: Omit<Props, 'children' | 'displayKeyboard'> & { bottom: number }) {
  const [text, setText] = useState(props.startText ?? '');
  return (
    <View style={[StyleSheet.absoluteFill, { bottom: props.bottom }]}>
      <Pressable
        role="button"
        aria-label={strings('kit.close')}
        onPress={() => props.discardKeyboard(text)}
        style={styles.fill}
      />
      {props.renderInput(setText)}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

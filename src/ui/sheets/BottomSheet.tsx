import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '@/platform/Overlay';
import { SafeAreaInsets } from '../layout/SafeAreaInsets';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useToggleProgress } from '../motion/useToggleProgress';
import { Text } from '../text/Text';
import { SwipeDown } from './SwipeDown';

const SLIDE_MS = 220;

type Props = {
  visible: boolean;
  /** Asked for by the backdrop, Escape and Android's back button. The owner then clears `visible`. */
  onClose: () => void;
  closeOnBackdrop?: boolean;
  /** Given for a sheet that can also be pulled down: false while it can't. Its contents scroll in a `SwipedScrollView`. */
  canBePulled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Mounted anew at each opening. Contents that may be tall bring their own scroll view. */
  children: ReactNode;
} & ({ title: string; label?: undefined } | { title?: string /** Names a sheet without a title. */; label: string });

/** A closed sheet costs next to nothing, so every card of a list may have its own. */
export function BottomSheet(props: Props) {
  // Stays mounted while it slides out.
  const [mounted, setMounted] = useState(props.visible);
  if (props.visible && !mounted) setMounted(true);
  return mounted ? <Sheet {...props} onGone={() => setMounted(false)} /> : null;
}

function Sheet(props: Props & { onGone: () => void }) {
  const { visible, onClose, closeOnBackdrop = true, title, label, canBePulled, style, children } = props;
  const progress = useToggleProgress(visible, SLIDE_MS);
  const reducedMotion = useReducedMotion();
  const insets = useSafeAreaInsets();
  const [height, setHeight] = useState(600);

  const onGone = useEffectEvent(props.onGone);
  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => onGone(), reducedMotion ? 0 : SLIDE_MS);
    return () => clearTimeout(timer);
  }, [visible, reducedMotion]);

  // The keyboard of the screen below would cover the sheet.
  useEffect(() => {
    if (visible && Keyboard.isVisible()) Keyboard.dismiss();
  }, [visible]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const close = () => visible && onClose();
  const contents = (
    <>
      {title ? (
        <Text role="heading" variant="title" align="center" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {/* The sheet itself keeps clear of the system's bar. */}
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
    </>
  );

  return (
    <Overlay label={title || label || ''} onRequestClose={close}>
      <KeyboardAvoidingView behavior="padding" aria-hidden={!visible} style={styles.layer}>
        <Animated.View
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[styles.sheet, canBePulled === undefined && panel, style, { transform: [{ translateY }] }]}
        >
          {canBePulled === undefined ? (
            contents
          ) : (
            <SwipeDown enabled={canBePulled} onSwiped={close} style={panel}>
              {contents}
            </SwipeDown>
          )}
        </Animated.View>
        {/* After the sheet, so that the focus starts on the sheet's first control. */}
        <Animated.View aria-hidden style={[styles.backdrop, { opacity: progress }]}>
          <Pressable
            testID="backdrop"
            accessible={false}
            tabIndex={-1}
            onPress={closeOnBackdrop ? close : undefined}
            style={styles.fill}
          />
        </Animated.View>
        {visible ? null : <View style={styles.shield} />}
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const panel: ViewStyle = {
  paddingBottom: SafeAreaInsets.insetsBottom,
  borderTopLeftRadius: 16,
  borderTopRightRadius: 16,
  backgroundColor: 'white',
};

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: { zIndex: 1, maxHeight: '90%' },
  // Swallows the second tap of a double tap while the sheet slides out.
  shield: { ...StyleSheet.absoluteFill, zIndex: 2 },
  title: { padding: 16 },
});

import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { useDialogKeys } from '@/platform/useDialogKeys';
import type { Popup } from './usePopup';

interface Props {
  /** From `usePopup()`, which also gives the contents their way to close. */
  popup: Popup;
  /** What a screen reader calls the dialog. */
  label: string;
  /** Laid over the card's own style. */
  style?: StyleProp<ViewStyle>;
  backdropColor?: string;
  closeOnBackdrop?: boolean;
  /** The card never outgrows the screen: contents that may be tall bring their own scroll view. */
  children: ReactNode;
}

/** The frame of every popup: a card over the dimmed screen, above the keyboard. */
export function BaseLightbox(props: Props) {
  const { popup, label, style, backdropColor = 'rgba(52,52,52,0.5)', closeOnBackdrop = true, children } = props;
  const { top, bottom } = useSafeAreaInsets();
  const card = useRef<View>(null);
  const dismiss = () => popup.close();
  useDialogKeys(card, useIsFocused(), dismiss);

  return (
    <Animated.View style={[styles.fill, { backgroundColor: backdropColor, opacity: popup.progress }]}>
      <Pressable
        testID="popup-backdrop"
        aria-hidden
        accessible={false}
        tabIndex={-1}
        onPress={closeOnBackdrop ? dismiss : undefined}
        style={StyleSheet.absoluteFill}
      />
      <KeyboardAvoidingView behavior="padding" style={[styles.stage, { marginTop: top, marginBottom: bottom }]}>
        <View
          ref={card}
          role="dialog"
          aria-modal
          accessibilityViewIsModal
          aria-label={label}
          onAccessibilityEscape={dismiss}
          style={[styles.card, style]}
        >
          {children}
        </View>
      </KeyboardAvoidingView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  stage: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  card: {
    flexShrink: 1,
    marginHorizontal: 16,
    marginVertical: 40,
    padding: 30,
    borderRadius: brand.radius,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
});

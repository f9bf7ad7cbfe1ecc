import { type ReactNode, useState } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { InOverlay, useOpenOverlay } from './overlays';

interface Props {
  label: string;
  /** The system's way out: Android's back button, VoiceOver's scrub, Escape. */
  onRequestClose: () => void;
  children: ReactNode;
}

/** A layer over the whole app, which holds the focus while it is mounted. */
export function Overlay({ label, onRequestClose, children }: Props) {
  useOpenOverlay();
  // An Android dialog takes no keyboard before it is on the screen.
  const [isShown, setShown] = useState(Platform.OS !== 'android');
  const contents = <InOverlay value={isShown ? 'shown' : 'opening'}>{children}</InOverlay>;
  // iOS refuses to present the camera, an alert or a modal screen while a Modal is still up.
  if (Platform.OS === 'ios') {
    return (
      <FullWindowOverlay>
        <View accessibilityViewIsModal onAccessibilityEscape={onRequestClose} style={StyleSheet.absoluteFill}>
          {contents}
        </View>
      </FullWindowOverlay>
    );
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      onShow={() => setShown(true)}
      onRequestClose={onRequestClose}
    >
      {contents}
    </Modal>
  );
}

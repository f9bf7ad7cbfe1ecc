import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Overlay } from '@/platform/Overlay';
import type { useFade } from '../useFade';

interface Props {
  label: string;
  fade: ReturnType<typeof useFade>;
  /** The system's way out. By default it leaves. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/** Dims the app, and takes every touch beside its contents in the middle. */
export function PopupLayer({ label, fade, onRequestClose = fade.leave, children }: Props) {
  return (
    <Overlay label={label} onRequestClose={onRequestClose}>
      <Animated.View style={[styles.layer, { opacity: fade.opacity }]}>{children}</Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000033' },
});

/*
 * Lays a picture behind a whole screen and puts the status bar and the contents over it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { Screen } from '@/ui/layout/Screen';
import { Picture } from '@/ui/Picture';

interface Props {
  picture: 'splash_bg' | 'login_bg';
  children: ReactNode;
}

/** A whole screen on the edition's dark ground, with its contents inside the safe area. */
export function Backdrop({ picture, children }: Props) {
  // Later children are drawn over earlier ones, so the picture has to come first; the `Screen` is
  // transparent to let it show through.
  return (
    <View style={styles.ground}>
      <Picture name={picture} fill />
      <FocusAwareStatusBar barStyle="light-content" />
      <Screen background="transparent">{children}</Screen>
    </View>
  );
}

/**
 * The colour shows wherever the picture has not been drawn.
 */
const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: brand.colors.dark_background } });

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { Screen } from '@/ui/layout/Screen';
import { Picture } from '@/ui/Picture';
import { type BackdropScreen, backdropOf } from '../backdrops';

/** A whole screen on the edition's dark ground, with its contents inside the safe area. */
export function Backdrop({ screen, children }: { screen: BackdropScreen; children: ReactNode }) {
  const { picture, veiled } = backdropOf(screen);
  return (
    <View style={picture ? styles.underPicture : styles.flat}>
      {picture ? <Picture name={picture} fill /> : null}
      {veiled ? <View style={[StyleSheet.absoluteFill, styles.veil]} /> : null}
      <FocusAwareStatusBar barStyle="light-content" />
      <Screen background="transparent" edges={['top', 'bottom']}>
        {children}
      </Screen>
    </View>
  );
}

const styles = StyleSheet.create({
  flat: { flex: 1, backgroundColor: '#10174E' },
  // Shows while an edition's own photo is still being read.
  underPicture: { flex: 1, backgroundColor: brand.colors.dark_background },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.25)' },
});

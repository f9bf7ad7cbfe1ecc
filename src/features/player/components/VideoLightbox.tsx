import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { BaseLightbox } from '@/ui/popups/BaseLightbox';
import { usePopup } from '@/ui/popups/usePopup';

/** A popup whose contents reach its edges. A tap beside it does nothing: it has a close button. */
export function VideoLightbox({ label, children }: { label: string; children: ReactNode }) {
  const popup = usePopup();
  const { width, height } = useWindowDimensions();
  const size = { width: Math.min(width - 32, height) };
  return (
    <BaseLightbox popup={popup} label={label} closeOnBackdrop={false} style={[styles.card, size]}>
      <ScrollView bounces={false}>{children}</ScrollView>
      <Touchable label={strings('kit.close')} onPress={popup.close} style={styles.close}>
        <View style={styles.plate}>
          <Picture name="close" size={16} />
        </View>
      </Touchable>
    </BaseLightbox>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', padding: 0 },
  close: { position: 'absolute', top: 0, right: 0, padding: 10 },
  plate: { ...brand.styles.shadow, padding: 8, borderRadius: 16, backgroundColor: brand.colors.white },
});

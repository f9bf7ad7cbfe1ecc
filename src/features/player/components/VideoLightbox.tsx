import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { CloseButton } from '@/ui/buttons/CloseButton';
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
      <CloseButton onPress={popup.close} style={styles.close} />
    </BaseLightbox>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', padding: 0 },
  close: { top: 0, right: 0 },
});

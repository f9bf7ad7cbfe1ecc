/*
 * Puts a form above its main button and, when asked, lays a saving card and an overlay over both.
 * Props that are not taken here go on to `FormScreen` unchanged.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { FormScreen } from '@/ui/layout/FormScreen';
import { Text } from '@/ui/text/Text';

/**
 * `footer` is left out because the frame fills that place itself with the button made from
 * `action`.
 */
interface Props extends Omit<ComponentProps<typeof FormScreen>, 'footer'> {
  /** The main button, which stays within reach of the thumb. */
  action: { text: string; onPress: () => void; disabled?: boolean };
  /** Covers the screen, and takes every press. */
  saving?: boolean;
  /**
   * Seen only while `saving` is set.
   */
  savingDetail?: string;
  /** Lies over the whole screen. */
  overlay?: ReactNode;
}

/** The frame of the logging forms. */
export function EditorScreen({ action, saving, savingDetail, overlay, ...form }: Props) {
  // The form stays mounted under the layers, so what it holds outlasts a save, and it is hidden
  // from screen readers while something covers it. The overlay comes last and is therefore drawn
  // above the saving card when both are present.
  return (
    <View style={styles.fill}>
      <View aria-hidden={saving || Boolean(overlay)} style={styles.fill}>
        <FormScreen {...form} footer={<GradientButton {...action} size="large" colorPreset="primary" />} />
      </View>
      {saving ? (
        <View style={styles.layer}>
          <View accessible role="progressbar" aria-label={strings('saving')} aria-live="polite" style={styles.card}>
            <Text variant="title">{strings('saving')}</Text>
            {savingDetail ? <Text color={brand.colors.light_text}>{savingDetail}</Text> : null}
            <ActivityIndicator aria-hidden size="large" color={brand.colors.primary} style={styles.spinner} />
          </View>
        </View>
      ) : null}
      {overlay}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(52,52,52,0.5)',
  },
  card: { ...brand.styles.shadowedRoundedCard, width: '80%', alignItems: 'center', gap: 4, padding: 28 },
  spinner: { marginTop: 14 },
});

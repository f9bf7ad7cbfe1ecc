import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { GradientButton } from '../buttons/GradientButton';
import { BusyCover } from '../feedback/BusyCover';
import { FormScreen } from './FormScreen';

interface Props extends Omit<ComponentProps<typeof FormScreen>, 'footer'> {
  /** The main button, which stays within reach of the thumb. */
  action: { text: string; onPress: () => void; disabled?: boolean };
  /** Covers the screen, and takes every press. */
  saving?: boolean;
  savingDetail?: string;
  /** Lies over the whole screen. */
  overlay?: ReactNode;
}

/** A form with one main button, which is covered while it saves. */
export function EditorScreen({ action, saving, savingDetail, overlay, ...form }: Props) {
  return (
    <View style={styles.fill}>
      <View aria-hidden={saving || Boolean(overlay)} style={styles.fill}>
        <FormScreen {...form} footer={<GradientButton {...action} size="large" colorPreset="primary" />} />
      </View>
      {saving ? <BusyCover title={strings('saving')} text={savingDetail} /> : null}
      {overlay}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

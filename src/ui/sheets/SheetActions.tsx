/*
 * Stacks two large buttons and hands each press straight to the caller's callback; it keeps no
 * state and closes nothing itself, so putting the sheet away is up to `onSelect` and `onCancel`.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { GradientButton } from '../buttons/GradientButton';

/** The foot of a sheet in which something is chosen: "Select" above "Cancel". */
export function SheetActions({ onSelect, onCancel }: { onSelect: () => void; onCancel: () => void }) {
  return (
    <View style={styles.foot}>
      <GradientButton text={strings('shop.select_action')} size="large" colorPreset="primary" onPress={onSelect} />
      <GradientButton text={strings('cancel')} size="large" colorPreset="primary_text" onPress={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({ foot: { gap: 4, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 } });

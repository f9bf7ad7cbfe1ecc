/*
 * Shows a bottom sheet with an explanation, a telephone field and a button to pay. The number and
 * the visibility belong to the caller: typing goes out through `onType` and comes back as `phone`.
 * `onPay` carries no number, so the caller pays with the one it holds.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextInput } from '@/ui/fields/TextInput';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
import { swishNumber } from '../brp/swishNumber';

interface Props {
  visible: boolean;
  phone: string;
  onType: (phone: string) => void;
  onClose: () => void;
  onPay: () => void;
}

/** Asks for the telephone number that pays. */
export function SwishDialog({ visible, phone, onType, onClose, onPay }: Props) {
  // The length is measured on what `swishNumber` makes of the input, not on the raw text. With 9
  // or 10 the button works; with 8 or 11 it is disabled.
  const { length } = swishNumber(phone);
  return (
    <BottomSheet visible={visible} title={strings('vdl.booking.phone_number')} onClose={onClose}>
      <View style={styles.contents}>
        <Text align="center">{strings('vdl.booking.swish_explanation')}</Text>
        <TextInput
          label={strings('vdl.booking.phone_number')}
          placeholder="0701234567"
          value={phone}
          onChangeText={onType}
          keyboardType="phone-pad"
          autoComplete="tel"
          autoFocus
          doneBar
          style={styles.field}
        />
        <GradientButton size="large" text={strings('ok')} disabled={length < 9 || length > 10} onPress={onPay} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  contents: { gap: 12, padding: 20 },
  field: { ...brand.styles.field, height: 51, fontSize: 20, textAlign: 'center' },
});

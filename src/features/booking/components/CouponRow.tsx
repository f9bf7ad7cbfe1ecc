/*
 * Shows one row in two forms: a field for typing a code while `coupon` is empty, and the code with
 * a remove button and its discount once it is set. It keeps no state, so what is typed, taken or
 * refused comes from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { TextInput } from '@/ui/fields/TextInput';
import { Picture } from '@/ui/Picture';
import { SpokenText } from '@/ui/text/SpokenText';
import { Text } from '@/ui/text/Text';

interface Props {
  typed: string;
  onType: (text: string) => void;
  /** The code that has been taken. */
  coupon: string;
  /**
   * Without a sign, as the minus is put in front here: `5.00` shows as `-5.00`. It is not shown
   * while `coupon` is empty.
   */
  discount: string;
  error: string;
  busy: boolean;
  /**
   * `onTaken` empties the field and is for the caller to run once the code is accepted; until then
   * what was typed stays there to be corrected.
   */
  onAdd: (name: string, onTaken: () => void) => void;
  onRemove: () => void;
}

export function CouponRow({ typed, onType, coupon, discount, error, busy, onAdd, onRemove }: Props) {
  const add = () => onAdd(typed, () => onType(''));
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <Picture name="booking_discount" size={24} color={brand.colors.primary} />
        {coupon ? (
          <Text variant="header" numberOfLines={1} style={styles.field}>
            {coupon}
          </Text>
        ) : (
          <TextInput
            label={strings('vdl.booking.add_discount_code')}
            placeholder={strings('vdl.booking.add_discount_code')}
            value={typed}
            onChangeText={onType}
            // What it asks for stays on one line, also beside the icon on a narrow phone.
            maxFontSizeMultiplier={1.25}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            onSubmitEditing={add}
            style={styles.field}
          />
        )}
        <OutlineButton
          text={strings(coupon ? 'social.remove' : 'add')}
          color={coupon || typed ? brand.colors.primary : brand.colors.light_text}
          loading={busy}
          onPress={coupon ? onRemove : add}
          style={styles.button}
        />
      </View>
      {error ? <SpokenText color={brand.colors.error}>{error}</SpokenText> : null}
      {coupon ? (
        <View style={styles.row}>
          <Text style={styles.field}>{strings('vdl.booking.discount')}</Text>
          <Text variant="header">{`-${discount}`}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * With the icon of 24, two gaps of 12 and a button of 80, the field's basis of 160 makes 288. In a
 * narrower row, or with a wider button, the button wraps.
 */
const styles = StyleSheet.create({
  rows: { gap: 8 },
  // Beside a long text the button takes a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
  button: { minWidth: 80 },
});

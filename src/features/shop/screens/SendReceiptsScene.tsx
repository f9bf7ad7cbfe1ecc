import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { selectUser } from '@/store/home/user/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { sendReceipts } from '@/store/shop/receipts';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { FormInput } from '@/ui/fields/FormInput';
import { maskDigits } from '@/ui/fields/maskDigits';
import { emailAddress, ifGiven, required } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { FormScreen } from '@/ui/layout/FormScreen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { RowGroup } from '@/ui/lists/RowGroup';

const rules = {
  email: [required('start.fields.email_required'), emailAddress('home.account.errors.email_valid')],
  personalNumber: [ifGiven((text) => /\d{6}-\d{4}$/.test(text), 'start.fields.personal_number_placeholder')],
};

const MASK = '999999-9999';

/** Has the receipts of a period sent to the member's own address, on request with their personal number on them. */
export function SendReceiptsScene({ route, navigation }: ScreenProps<'sendReceipts'>) {
  const { fromDate, toDate } = route.params;
  const dispatch = useAppDispatch();
  const email = useAppSelector((state) => selectUser(state).email);
  const [withNumber, setWithNumber] = useState(false);
  const form = useForm({ email, personalNumber: '' }, rules, { validateAtStart: true });
  const number = form.field('personalNumber');
  const close = () => navigation.goBack();

  const send = () =>
    form.submit(({ personalNumber }) =>
      dispatch(sendReceipts(fromDate, toDate, (withNumber && personalNumber) || null)),
    );

  if (form.submitted) {
    return (
      <FormScreen title={strings('receipts.title')}>
        <EmptyState
          icon="mail"
          title={strings('receipts.receipts_sent_info')}
          action={{ text: strings('ok'), onPress: close }}
        />
      </FormScreen>
    );
  }
  return (
    <FormScreen
      title={strings('receipts.title')}
      footer={
        <View style={styles.footer}>
          <GradientButton
            size="large"
            colorPreset="primary"
            text={strings(form.submitting ? 'receipts.sending_receipts_button' : 'receipts.send_receipts_button')}
            disabled={!form.valid || form.submitting}
            onPress={send}
          />
          <TextButton text={strings('cancel')} color={brand.colors.primary} showArrow={false} onPress={close} />
        </View>
      }
    >
      <RowGroup
        title={strings('receipts.send_receipts_info')}
        rows={[
          { title: strings('receipts.from'), value: dateText(fromDate, 'D MMM YYYY') },
          { title: strings('receipts.to'), value: dateText(toDate, 'D MMM YYYY') },
          { title: strings('receipts.to_email'), subtitle: email },
        ]}
      />
      <Checkbox round label={strings('receipts.personal_number')} checked={withNumber} onChange={setWithNumber} />
      {withNumber ? (
        <FormInput
          {...number}
          placeholder={strings('start.fields.personal_number_placeholder')}
          keyboardType="number-pad"
          doneBar
          autoFocus
          onChangeText={(typed) => number.onChangeText(maskDigits(typed, MASK))}
        />
      ) : null}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ footer: { gap: 8 } });

/*
 * Sends the receipts of the route's period. The member's address comes from the store and is shown
 * without a field to change it; it is part of the form for its rules, and is not passed to the
 * action. Ticking the box adds a field for the personal number, which is masked as it is typed and
 * goes out with the dates.
 */
import { useState } from 'react';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { sendReceipts } from '@/store/shop/receipts';
import { selectUser } from '@/store/user/selectors';
import { Checkbox } from '@/ui/fields/Checkbox';
import { FormInput } from '@/ui/fields/FormInput';
import { maskDigits } from '@/ui/fields/maskDigits';
import { emailAddress, ifGiven, required } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { RowGroup } from '@/ui/lists/RowGroup';
import { SendReceiptsPage } from '../components/SendReceiptsPage';

const rules = {
  email: [required('start.fields.email_required'), emailAddress('home.account.errors.email_valid')],
};
/**
 * An empty field passes, so the tick alone does not demand a number. One with only three digits
 * after the hyphen fails.
 */
const numberRules = [ifGiven((text) => /\d{6}-\d{4}$/.test(text), 'start.fields.personal_number_placeholder')];

/**
 * Six digits, a hyphen and four digits, the same shape that numberRules tests for; the two must
 * change together.
 */
const MASK = '999999-9999';

/** Sends them to the member's own address, on request with their personal number on them. */
export function SendReceiptsScene({ route, navigation }: ScreenProps<'sendReceipts'>) {
  const { fromDate, toDate } = route.params;
  const dispatch = useAppDispatch();
  const email = useAppSelector((state) => selectUser(state).email);
  const [withNumber, setWithNumber] = useState(false);
  const form = useForm(
    { email, personalNumber: '' },
    // What was typed before the tick was removed must not stand in the way.
    withNumber ? { ...rules, personalNumber: numberRules } : rules,
    { validateAtStart: true, follow: true },
  );
  const number = form.field('personalNumber');

  // Null goes out in two cases: when the box is not ticked, even if a number was typed before, and
  // when the field is empty, since `true && ''` gives '' and `||` turns that into null.
  const send = () =>
    form.submit(({ personalNumber }) =>
      dispatch(sendReceipts(fromDate, toDate, (withNumber && personalNumber) || null)),
    );

  return (
    <SendReceiptsPage texts="receipts" period={route.params} form={form} onSend={send} onClose={navigation.goBack}>
      <RowGroup title={strings('receipts.to_email')} rows={[{ title: email ?? '' }]} />
      <Checkbox label={strings('receipts.personal_number')} checked={withNumber} onChange={setWithNumber} />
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
    </SendReceiptsPage>
  );
}

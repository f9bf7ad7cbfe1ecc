/*
 * Asks for one e-mail address and dispatches the sending of the studio's receipts for the period
 * that came with the route. The form holds the field and its rules, while the shared page draws
 * the frame and calls back to submit or to close.
 */
import { SendReceiptsPage } from '@/features/shop/components/SendReceiptsPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { sendStudioReceipts } from '@/store/studio/member';
import { selectUser } from '@/store/user/selectors';
import { FormInput } from '@/ui/fields/FormInput';
import { emailAddress, required } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { Group } from '@/ui/lists/RowGroup';

const rules = { email: [required('start.fields.email_required'), emailAddress('home.account.errors.email_valid')] };

/** Sends the studio's receipts to any address, at first the member's own. */
export function VdlSendReceiptsScene({ route, navigation }: ScreenProps<'vdlSendReceipts'>) {
  const { fromDate, toDate } = route.params;
  const dispatch = useAppDispatch();
  const own = useAppSelector((state) => selectUser(state).email);
  // An account without an address starts with an empty text, so that the field has a value from
  // the first draw. What is typed stays as it is in the form and is trimmed only when it is sent.
  const form = useForm({ email: own ?? '' }, rules, { validateAtStart: true });
  return (
    <SendReceiptsPage
      texts="vdl.receipts"
      period={route.params}
      form={form}
      onSend={() => form.submit(({ email }) => dispatch(sendStudioReceipts(fromDate, toDate, email.trim())))}
      onClose={navigation.goBack}
    >
      <Group title={strings('vdl.receipts.to_email')}>
        <FormInput
          {...form.field('email')}
          placeholder={strings('start.fields.email_placeholder')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
        />
      </Group>
    </SendReceiptsPage>
  );
}

/*
 * Shows the last step of sending receipts: the period, the caller's fields and a send button, and
 * after success a confirmation in their place. The caller owns the form and does the sending; this
 * page reads three of its flags and reports presses. They lead from an editable form, through
 * submitting, to submitted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import type { Form } from '@/ui/form/useForm';
import { FormScreen } from '@/ui/layout/FormScreen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { RowGroup } from '@/ui/lists/RowGroup';

interface Props {
  /** The section of its texts. */
  texts: 'receipts' | 'vdl.receipts';
  /**
   * Shown here as plain rows; it cannot be changed on this page.
   */
  period: { fromDate: Day; toDate: Day };
  form: Pick<Form<unknown>, 'valid' | 'submitting' | 'submitted'>;
  /**
   * Takes no arguments, as the caller already holds the period and the field values.
   */
  onSend: () => void;
  onClose: () => void;
  /** The fields. */
  children: ReactNode;
}

/** Has the receipts of a period sent by email, and says when they are. */
export function SendReceiptsPage({ texts, period, form, onSend, onClose, children }: Props) {
  // Checked first, so that the fields and the send button are gone once the receipts are sent. The
  // confirmation closes through the same onClose as cancelling does.
  if (form.submitted) {
    return (
      <FormScreen title={strings(`${texts}.title`)}>
        <EmptyState
          icon="mail"
          title={strings(`${texts}.receipts_sent_info`)}
          action={{ text: strings('ok'), onPress: onClose }}
        />
      </FormScreen>
    );
  }
  // An invalid form disables the button, while submitting makes it busy and changes its text.
  // Cancel stays available during both.
  return (
    <FormScreen
      title={strings(`${texts}.title`)}
      footer={
        <View style={styles.footer}>
          <GradientButton
            size="large"
            colorPreset="primary"
            text={strings(form.submitting ? `${texts}.sending_receipts_button` : `${texts}.send_receipts_button`)}
            busy={form.submitting}
            disabled={!form.valid}
            onPress={onSend}
          />
          <TextButton text={strings('cancel')} color={brand.colors.primary} showArrow={false} onPress={onClose} />
        </View>
      }
    >
      <RowGroup
        title={strings(`${texts}.send_receipts_info`)}
        rows={[
          { title: strings(`${texts}.from`), value: dateText(period.fromDate, 'D MMM YYYY') },
          { title: strings(`${texts}.to`), value: dateText(period.toDate, 'D MMM YYYY') },
        ]}
      />
      {children}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ footer: { gap: 8 } });

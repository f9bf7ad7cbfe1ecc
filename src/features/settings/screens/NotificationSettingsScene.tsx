/*
 * Edits the member's report and e-mail preferences through the shared settings form.
 */
import { strings } from '@/i18n/strings';
import type { HeldUser } from '@/store/user/state';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { shownValues } from '../preferenceFields';

/**
 * The pickers work on texts, so the boolean becomes "true" or "false" here and toSaved turns it
 * back before sending. A null counts as "false", since just a stored true passes the comparison.
 */
const valuesOf = ({ preferences: { notification_emails, reports } }: HeldUser) =>
  shownValues({ notification_emails: String(notification_emails === true), reports });

export function NotificationSettingsScene() {
  return (
    <SettingsForm
      title={strings('home.account.notification_button')}
      valuesOf={valuesOf}
      toSaved={(values) => ({ ...values, notification_emails: values.notification_emails === 'true' })}
    >
      {(form) => <PreferencePickers form={form} />}
    </SettingsForm>
  );
}

import { strings } from '@/i18n/strings';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { useSettingsForm } from '../useSettingsForm';

export function NotificationSettingsScene() {
  const form = useSettingsForm({
    read: ({ preferences: { notification_emails, reports } }) => ({
      notification_emails: String(notification_emails === true),
      reports: typeof reports === 'string' ? reports : undefined,
    }),
    toSaved: (values) => ({ ...values, notification_emails: values.notification_emails === 'true' }),
  });
  return (
    <SettingsForm title={strings('home.account.notification_button')} form={form}>
      <PreferencePickers form={form} />
    </SettingsForm>
  );
}

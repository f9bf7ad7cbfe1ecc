import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { useForm } from '@/ui/form/useForm';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { shownValues } from '../preferenceFields';

export function NotificationSettingsScene() {
  const { notification_emails, reports } = useAppSelector(selectUser).preferences;
  const stored = { notification_emails: String(notification_emails === true), reports };
  const form = useForm(shownValues(stored), {}, { follow: true });
  return (
    <SettingsForm
      title={strings('home.account.notification_button')}
      form={form}
      toSaved={(values) => ({ ...values, notification_emails: values.notification_emails === 'true' })}
    >
      <PreferencePickers form={form} />
    </SettingsForm>
  );
}

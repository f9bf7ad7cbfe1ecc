import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { useSettingsForm } from '../useSettingsForm';

const variant = isWL(FENDRA)
  ? ({ title: 'home.settings.privacy_', hidden: ['show_age', 'show_sex'] } as const)
  : ({ title: 'home.account.privacy_button', hidden: [] } as const);

export function PrivacySettingsScene() {
  const form = useSettingsForm({
    read: ({ preferences: { show_name, show_age, show_sex, show_maps, show_training } }) => ({
      show_name,
      show_age,
      show_sex,
      show_maps,
      show_training,
    }),
  });
  return (
    <SettingsForm title={strings(variant.title)} form={form}>
      <PreferencePickers form={form} hidden={variant.hidden} />
    </SettingsForm>
  );
}

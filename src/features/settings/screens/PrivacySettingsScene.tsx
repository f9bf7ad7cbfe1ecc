import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { useForm } from '@/ui/form/useForm';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { shownValues } from '../preferenceFields';

const variant = isWL(FENDRA)
  ? ({ title: 'home.settings.privacy_', hidden: ['show_age', 'show_sex'] } as const)
  : ({ title: 'home.account.privacy_button', hidden: [] } as const);

export function PrivacySettingsScene() {
  const { show_name, show_age, show_sex, show_maps, show_training } = useAppSelector(selectUser).preferences;
  const stored = { show_name, show_age, show_sex, show_maps, show_training };
  const form = useForm(shownValues(stored), {}, { follow: true });
  return (
    <SettingsForm title={strings(variant.title)} form={form}>
      <PreferencePickers form={form} hidden={variant.hidden} />
    </SettingsForm>
  );
}

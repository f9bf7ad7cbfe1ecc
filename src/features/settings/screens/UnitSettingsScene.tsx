import { strings } from '@/i18n/strings';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { useForm } from '@/ui/form/useForm';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { shownValues } from '../preferenceFields';

export function UnitSettingsScene() {
  const { unit_distance, unit_weight, unit_measures } = useAppSelector(selectUser).preferences;
  const form = useForm(shownValues({ unit_distance, unit_weight, unit_measures }), {}, { follow: true });
  const close = useCloseRoute();
  return (
    <SettingsForm title={strings('home.account.unit_button')} form={form} onSaved={close}>
      <PreferencePickers form={form} />
    </SettingsForm>
  );
}

import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { useForm } from '@/ui/form/useForm';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { shownValues } from '../preferenceFields';

export function UnitSettingsScene({ navigation }: ScreenProps<'unitSettings'>) {
  const { unit_distance, unit_weight, unit_measures } = useAppSelector(selectUser).preferences;
  const form = useForm(shownValues({ unit_distance, unit_weight, unit_measures }), {}, { follow: true });
  // The member may have left during the save, and then another screen is on top.
  const leave = () => navigation.isFocused() && navigation.goBack();
  return (
    <SettingsForm title={strings('home.account.unit_button')} form={form} onEnd={leave}>
      <PreferencePickers form={form} />
    </SettingsForm>
  );
}

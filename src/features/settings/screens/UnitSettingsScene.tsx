import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { useSettingsForm } from '../useSettingsForm';

export function UnitSettingsScene({ navigation }: ScreenProps<'unitSettings'>) {
  const form = useSettingsForm({
    read: ({ preferences: { unit_distance, unit_weight, unit_measures } }) => ({
      unit_distance,
      unit_weight,
      unit_measures,
    }),
    // The member may have left during the save, and then another screen is on top.
    onEnd: () => navigation.isFocused() && navigation.goBack(),
  });
  return (
    <SettingsForm title={strings('home.account.unit_button')} form={form}>
      <PreferencePickers form={form} />
    </SettingsForm>
  );
}

/*
 * Edits the units for distance, weight and measures, and closes the screen once the form reports a
 * save, where the notification and privacy forms pass no onSaved.
 */
import { strings } from '@/i18n/strings';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import type { HeldUser } from '@/store/user/state';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { shownValues } from '../preferenceFields';

const valuesOf = ({ preferences: { unit_distance, unit_weight, unit_measures } }: HeldUser) =>
  shownValues({ unit_distance, unit_weight, unit_measures });

export function UnitSettingsScene() {
  const close = useCloseRoute();
  return (
    <SettingsForm title={strings('home.account.unit_button')} valuesOf={valuesOf} onSaved={close}>
      {(form) => <PreferencePickers form={form} />}
    </SettingsForm>
  );
}

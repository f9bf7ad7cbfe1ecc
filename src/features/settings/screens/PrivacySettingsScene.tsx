/*
 * Edits who may see which of the member's details, with a title and a set of hidden fields that
 * depend on the edition.
 */
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import type { HeldUser } from '@/store/user/state';
import { PreferencePickers } from '../components/PreferencePickers';
import { SettingsForm } from '../components/SettingsForm';
import { shownValues } from '../preferenceFields';

const variant = isWL(FENDRA)
  ? ({ title: 'home.settings.privacy_', hidden: ['show_age', 'show_sex'] } as const)
  : ({ title: 'home.account.privacy_button', hidden: [] } as const);

/**
 * The same hidden list goes to shownValues and to the pickers, so that a field the member cannot
 * see is not given a picker's default and saved unnoticed.
 */
const valuesOf = ({ preferences: { show_name, show_age, show_sex, show_maps, show_training } }: HeldUser) =>
  shownValues({ show_name, show_age, show_sex, show_maps, show_training }, variant.hidden);

export function PrivacySettingsScene() {
  return (
    <SettingsForm title={strings(variant.title)} valuesOf={valuesOf}>
      {(form) => <PreferencePickers form={form} hidden={variant.hidden} />}
    </SettingsForm>
  );
}

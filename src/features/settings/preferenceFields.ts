/*
 * Describes the preferences a member can pick from: title, explanation and choices for each. The
 * pickers draw from this table, and shownValues uses it to fill in what was never stored. Both
 * work from the same choices, so what is shown and what is saved agree.
 */
import type { TextKey } from '@/i18n/types';
import { textOf } from '@/lib/text';

export interface PreferenceField {
  title: TextKey;
  /** Explains the field, which then gets its title as a heading too. */
  description?: TextKey;
  /**
   * The order matters: the first choice is the default, so moving another to the front changes
   * what is saved for members who never chose.
   */
  choices: readonly (readonly [value: string, title: TextKey])[];
}

/**
 * For 'age' the title key ends in privacy.age, and the choices are none, friends and all. With
 * none in front, a value that was never stored is shown as none.
 */
const audience = (what: 'name' | 'age' | 'gender' | 'maps' | 'training'): PreferenceField => ({
  title: `home.account.placeholders.privacy.${what}`,
  choices: (['none', 'friends', 'all'] as const).map((who) => [who, `home.account.pickers.privacy.${who}`]),
});

/**
 * Checked with satisfies and not annotated, so that the exact names survive for PreferenceName.
 */
export const preferenceFields = {
  show_name: audience('name'),
  show_age: audience('age'),
  show_sex: audience('gender'),
  show_maps: audience('maps'),
  show_training: audience('training'),
  notification_emails: {
    title: 'home.account.placeholders.notification_emails',
    description: 'home.account.placeholders.notification_emails_desc',
    choices: [
      ['false', 'home.account.pickers.notification_emails.no'],
      ['true', 'home.account.pickers.notification_emails.yes'],
    ],
  },
  reports: {
    title: 'home.account.placeholders.email_reports',
    description: 'home.account.placeholders.email_reports_desc',
    choices: (['no', 'week', '2week', 'month', '2month'] as const).map((every) => [
      every,
      `home.account.pickers.reports.${every}`,
    ]),
  },
  unit_distance: {
    title: 'home.account.unit_name_distance',
    choices: [
      ['km', 'home.account.pickers.distance_unit.km'],
      ['miles', 'home.account.pickers.distance_unit.miles'],
    ],
  },
  unit_weight: {
    title: 'home.account.unit_name_weight',
    choices: [
      ['kg', 'home.account.pickers.weight_unit.kg'],
      ['lbs', 'home.account.pickers.weight_unit.pound'],
      ['stones', 'home.account.pickers.weight_unit.stones'],
    ],
  },
  unit_measures: {
    title: 'home.account.unit_name_measure',
    choices: [
      ['cm', 'home.account.pickers.measure_unit.cm'],
      ['inch', 'home.account.pickers.measure_unit.inch'],
    ],
  },
} satisfies Record<string, PreferenceField>;

export type PreferenceName = keyof typeof preferenceFields;

/**
 * A picker shows its first choice for what was never stored. So that is what the form holds, and saves. A `hidden` value
 * is saved only if it was stored.
 */
export function shownValues<Name extends PreferenceName>(
  stored: Record<Name, unknown>,
  hidden: readonly NoInfer<Name>[] = [],
) {
  // If textOf gives 'lbs' for unit_weight, that stays. If it gives an empty text, the form holds
  // 'kg', or null when the field is hidden. The text 'false' is not empty, so a stored no is kept.
  const shown = (name: Name) => (hidden.includes(name) ? null : preferenceFields[name].choices[0]?.[0]);
  return Object.fromEntries(
    Object.entries(stored).map(([name, value]) => [name, textOf(value) || shown(name as Name)]),
  ) as Record<Name, string | null>;
}

import { BREKKO, FENDRA, KOVANTA, MARVO, TORVANE, VOLLARO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import type { HeldUser } from '@/store/home/user/state';
import type { Errors } from './useSettingsForm';

export const GENDERS = ['unknown', 'male', 'female', 'other'] as const;

/** Fields that an edition does not show are saved with the rest. */
export const accountValuesOf = ({
  firstname,
  lastname,
  email,
  gender,
  birth_date,
  preferences,
  country,
}: HeldUser) => ({
  firstname,
  lastname,
  email,
  gender,
  birth_date,
  length: preferences.length as number | string | null,
  country: country && country !== '0' ? country : 'SE',
});

export type AccountValues = ReturnType<typeof accountValuesOf>;

export function validateAccount({ email, gender, length }: AccountValues): Errors<AccountValues> {
  const errors: Errors<AccountValues> = {};
  if (!email) errors.email = 'home.account.errors.email_required';
  else if (!/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(email)) errors.email = 'home.account.errors.email_valid';
  if (length && !/^\s*\d+(\.\d+)?\s*$/.test(String(length))) errors.length = 'home.account.errors.length_digits';
  // A picker shows no error text; it only holds the save back.
  if (gender && !GENDERS.some((known) => known === gender)) errors.gender = 'home.account.placeholders.gender';
  return errors;
}

/** How the form differs between editions. What is locked is kept in the gym's own member system. */
export function accountVariantOf(user: HeldUser) {
  const nameIsLocked = isWL(FENDRA) || isWL(BREKKO);
  const hasBody = !isWL(MARVO) && !isWL(KOVANTA);
  return {
    nameIsLocked,
    emailIsLocked: nameIsLocked || (isWL(MARVO) && !!user.external_connections?.marvo?.association?.brp),
    hasLength: hasBody,
    hasCountry: isWL(MARVO) || isWL(TORVANE),
    hasWeightInfo: hasBody && !isWL(VOLLARO),
    hasRankInfo: isWL(VOLLARO),
    hasNotifications: !isWL(FENDRA),
  };
}

import { BREKKO, FENDRA, KOVANTA, MARVO, TORVANE, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { HeldUser } from '@/store/user/state';
import { emailAddress, ifGiven, numeric, type Rules, required } from '@/ui/form/rules';

export const GENDERS = ['unknown', 'male', 'female', 'other'] as const;

const asksForCountry = () => isWL(MARVO) || isWL(TORVANE);

/** Fields that an edition does not show are saved with the rest, but only as they were stored. */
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
  // As the picker shows it.
  gender: gender || 'unknown',
  birth_date,
  length: preferences.length as number | string | null,
  country: country && country !== '0' ? country : asksForCountry() ? 'SE' : null,
});

export type AccountValues = ReturnType<typeof accountValuesOf>;

export const accountRules: Rules<AccountValues> = {
  email: [required('home.account.errors.email_required'), emailAddress('home.account.errors.email_valid')],
  length: [numeric('home.account.errors.length_digits')],
  // A picker shows no error text; it only holds the save back.
  gender: [ifGiven((text) => GENDERS.some((known) => known === text), 'home.account.placeholders.gender')],
};

/** How the form differs between editions. What is locked is kept in the gym's own member system. */
export function accountVariantOf(user: HeldUser) {
  const nameIsLocked = isWL(FENDRA) || isWL(BREKKO);
  const hasBody = !isWL(MARVO) && !isWL(KOVANTA);
  return {
    nameIsLocked,
    emailIsLocked: nameIsLocked || (isWL(MARVO) && !!user.external_connections?.marvo?.association?.brp),
    hasLength: hasBody,
    hasCountry: asksForCountry(),
    // Where the diary's sheet offers it.
    hasWeightInfo: hasBody && !isWL(VOLLARO) && !isWL(TORVANE),
    hasRankInfo: isWL(VOLLARO),
    hasNotifications: !isWL(FENDRA),
  };
}

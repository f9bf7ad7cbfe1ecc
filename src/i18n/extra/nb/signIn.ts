import type { signIn as english } from '../en/signIn';

export const signIn: typeof english = {
  gender_required: 'Velg et kjønn.',
  birth_date_in_future: 'Fødselsdatoen kan ikke være i fremtiden.',
};

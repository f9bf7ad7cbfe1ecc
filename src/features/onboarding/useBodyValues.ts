import { useAppSelector } from '@/store/hooks';

/** What is known of the member's body, as the texts of a form. `otherwise` is for a record without a gender. */
export function useBodyValues(otherwise = '') {
  const { id, birth_date, gender, preferences } = useAppSelector((state) => state.home.user);
  const weight = useAppSelector((state) => state.home.latestWeight?.value);
  return {
    // Until the record has come, a value of ours would be saved over the stored one.
    gender: gender || (id === undefined ? '' : otherwise),
    birth_date: birth_date ?? '',
    length: String(preferences.length || ''),
    weight: String(weight || ''),
  };
}

import { useAppSelector } from '@/store/hooks';

/** What is known of the member's body, as the texts of a form. */
export function useBodyValues() {
  const { birth_date, gender, preferences } = useAppSelector((state) => state.home.user);
  const weight = useAppSelector((state) => state.home.latestWeight?.value);
  return {
    gender: gender ?? '',
    birth_date: birth_date ?? '',
    length: String(preferences.length || ''),
    weight: String(weight || ''),
  };
}

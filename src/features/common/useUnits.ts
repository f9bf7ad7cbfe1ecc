/*
 * Reads the unit preferences from the store and renames them for the components that format
 * amounts. A unit stays undefined as long as there are no preferences.
 */
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';

export interface Units {
  distance?: string;
  weight?: string;
  measures?: string;
}

/** The units that the member has chosen. */
export function useUnits(): Units {
  const preferences = useAppSelector(selectPreferences);
  return {
    distance: preferences?.unit_distance,
    weight: preferences?.unit_weight,
    measures: preferences?.unit_measures,
  };
}

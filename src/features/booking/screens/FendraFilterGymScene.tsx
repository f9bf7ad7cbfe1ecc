import type { ScreenProps } from '@/navigation/types';
import { ChainFilterPicker } from '../components/ChainFilterPicker';

export function FendraFilterGymScene({ route }: ScreenProps<'fendra_filter_gym'>) {
  const { gyms, homeGym } = route.params;
  return <ChainFilterPicker kind="gym" choices={gyms} usual={homeGym} />;
}

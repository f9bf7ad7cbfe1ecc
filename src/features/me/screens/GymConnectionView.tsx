/*
 * Puts the gym connection form on a screen of its own. The route may come without parameters, and
 * `gymId` is then undefined.
 */
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { FormScreen } from '@/ui/layout/FormScreen';
import { GymConnection } from '../components/GymConnection';

export const GymConnectionView = ({ route: { params } }: ScreenProps<'gym_connection'>) => (
  <FormScreen title={strings('home.profile.connect_to_gym_title')} background={brand.colors.page_background}>
    <GymConnection gymId={params?.gymId} />
  </FormScreen>
);

/*
 * Puts the featured store on a route whose params may be absent.
 */
import type { ScreenProps } from '@/navigation/types';
import { FeaturedStore } from '../components/FeaturedStore';

export const FeaturedScene = ({ route }: ScreenProps<'featured'>) => (
  <FeaturedStore hideBack={route.params?.hideBack} />
);

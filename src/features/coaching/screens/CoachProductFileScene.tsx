import { SocialPage } from '@/features/social/components/SocialPage';
import type { ScreenProps } from '@/navigation/types';
import { CoachProductExtras } from '../components/CoachProductExtras';

/** The documents, workouts, tests, texts and tasks that come with a program. */
export function CoachProductFileScene({ route }: ScreenProps<'active_program_files'>) {
  const { product, type, isModal } = route.params;
  return (
    <SocialPage title={product.product} isModal={isModal}>
      <CoachProductExtras product={product} type={type} />
    </SocialPage>
  );
}

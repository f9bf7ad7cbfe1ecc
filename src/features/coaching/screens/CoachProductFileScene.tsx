import { PushedPage } from '@/features/common/components/PushedPage';
import type { ScreenProps } from '@/navigation/types';
import { CoachProductExtras } from '../components/CoachProductExtras';

/** The documents, workouts, tests, texts and tasks that come with a program. */
export function CoachProductFileScene({ route }: ScreenProps<'active_program_files'>) {
  const { product, type } = route.params;
  return (
    <PushedPage title={product.product} edges={['top']}>
      <CoachProductExtras product={product} type={type} />
    </PushedPage>
  );
}

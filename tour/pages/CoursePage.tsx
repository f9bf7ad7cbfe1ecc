import { ProgramTab } from '@/features/letters/components/home/ProgramTab';
import { isCourse } from '@/features/letters/schedule';
import { loadPrograms } from '@/store/home/hub/actions';
import { Screen } from '@/ui/layout/Screen';
import type { TourStore } from '../types';

/** The second tab of the letters edition's home. */
export async function coursePage({ dispatch, getState }: TourStore) {
  await dispatch(loadPrograms(0));
  const course = getState().home.programs.find(isCourse);
  if (!course) throw new Error('The member has no course.');
  return () => (
    <Screen>
      <ProgramTab item={course} />
    </Screen>
  );
}

/*
 * Offers the instructors found in the class week of the given day, sorted by name for the given
 * language.
 */
import { byName } from '@/lib/byName';
import type { ScreenProps } from '@/navigation/types';
import { useToday } from '@/ui/useNow';
import { toListed, useClassWeek } from '../chain/classWeek';
import { choicesIn } from '../classFilter';
import { ChainFilterPicker } from '../components/ChainFilterPicker';

export function FendraFilterInstructorScene({ route }: ScreenProps<'fendra_filter_instructor'>) {
  const today = useToday();
  // Opened without params, it uses today's week and leaves `language` undefined for the sorting.
  const { day = today, language } = route.params ?? {};
  const { result, ...states } = useClassWeek(day);
  const { instructors } = choicesIn((result?.classes ?? []).map(toListed));
  return <ChainFilterPicker kind="instructor" choices={byName(instructors, language)} {...states} />;
}

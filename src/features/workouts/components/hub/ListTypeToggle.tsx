import { strings } from '@/i18n/strings';
import { IconButton } from '@/ui/buttons/IconButton';

/** Shows the mode that a press leads to. */
export function ListTypeToggle({ isList, toggle }: { isList: boolean; toggle: () => void }) {
  const label = strings(isList ? 'workouts.show_grid' : 'workouts.show_list');
  return <IconButton icon={isList ? 'grid_view' : 'list_view'} size={20} label={label} onPress={toggle} />;
}

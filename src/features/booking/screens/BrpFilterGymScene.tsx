import { useEffect, useEffectEvent, useRef } from 'react';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { updateFilterAdd, updateFilterClear, updateFilterRemove } from '@/store/brp/filter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FilterPicker } from '../components/FilterPicker';

export function BrpFilterGymScene({ route }: ScreenProps<'brp_filter_gym'>) {
  const { gyms, homeGym } = route.params;
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.brp.filter.gym);

  // The first time that no gym is chosen, it is the member's own. After that an empty choice stays empty.
  const offersHome = useRef(true);
  const offerHome = useEffectEvent(() => {
    if (chosen.length > 0 || !offersHome.current || !homeGym) return;
    offersHome.current = false;
    dispatch(updateFilterAdd('gym', homeGym.id));
  });
  useEffect(() => offerHome(), [chosen]);

  return (
    <FilterPicker
      title={strings('vdl.booking.gym_title')}
      placeholder={strings('vdl.gyms.search_placeholder')}
      emptyText={strings('vdl.gyms.no_gyms_placeholder')}
      choices={gyms}
      isChosen={({ id }) => chosen.includes(id)}
      onToggle={({ id }, add) => dispatch((add ? updateFilterAdd : updateFilterRemove)('gym', id))}
      onClear={() => dispatch(updateFilterClear('gym'))}
    />
  );
}

/*
 * Shows the class filter with its current choices and opens a picker for each kind. The outer
 * component holds the page back until the kept filter has loaded, and the inner one then edits the
 * filter in the store. Leaving the inner page hands the filter it began with to `keepClassFilter`.
 */
import { useEffect, useState } from 'react';
import { getUserLanguage } from '@/config/locale';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { clearClassFilter, keepClassFilter, selectClassFilter } from '@/store/booking/chain/classFilter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useChainGyms } from '../chain/useChainGyms';
import { useKeptFilter } from '../chain/useKeptFilter';
import { FilterPage } from '../components/FilterPage';

/** Waits for the kept filter, which a choice would else replace. */
export function FendraFilterScene(props: ScreenProps<'fendra_filter'>) {
  const { loading, failed, onRefresh } = useKeptFilter();
  if (!loading && !failed) return <Filter {...props} />;
  return (
    <Screen>
      <TopBar title={strings('vdl.booking.filter_title')} />
      {failed ? <FailedState onRetry={onRefresh} /> : <LoadingState />}
    </Screen>
  );
}

/**
 * Mount this only once the kept filter is in: `before` is taken at the first render and not
 * updated later. If loading began again, this component would unmount and its cleanup would run.
 */
function Filter({ route, navigation }: ScreenProps<'fendra_filter'>) {
  const day = route.params?.day;
  const dispatch = useAppDispatch();
  const filter = useAppSelector(selectClassFilter);
  // The prompt to choose a gym depends on `homeId` alone, so a home id whose gym is not found
  // gives neither a name nor the prompt.
  const { gyms, homeId, homeGym } = useChainGyms();

  // The chain keeps what the member leaves with, and not each tap on the way there.
  const [before] = useState(filter);
  // The work is in the cleanup. `before` is state that is never set again, so the effect does not
  // rerun at each tap, and the cleanup waits for the page to unmount.
  useEffect(() => () => void dispatch(keepClassFilter(before)), [dispatch, before]);

  return (
    <FilterPage
      gyms={{
        chosen: filter.gym.map((chosen) => gyms.find(({ id }) => id === chosen)?.name ?? ''),
        home: homeGym?.name,
        noHome: homeId ? undefined : strings('booking.choose_gym'),
        open: () => ReactNavigationActions.fendra_filter_gym(),
      }}
      workoutTypes={{
        chosen: filter.workoutType,
        open: () => ReactNavigationActions.fendra_filter_workout_type({ day }),
      }}
      instructors={{
        chosen: filter.instructor.map(({ name }) => name),
        open: () => ReactNavigationActions.fendra_filter_instructor({ day, language: getUserLanguage() }),
      }}
      onClear={() => dispatch(clearClassFilter())}
      onDone={navigation.goBack}
    />
  );
}

/*
 * Sums up the chosen gyms, workout types and instructors, and opens a picker for each. The choices
 * are loaded once here and handed to the pickers through the route, while what is chosen lives in
 * the store, so a choice made in a picker shows here on return. Until the choices are there, a bar
 * with a loading or failed state stands in.
 */
import { FilterPage } from '@/features/booking/components/FilterPage';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadChoices } from '@/store/studio/classes';
import { clearChoices } from '@/store/studio/filter';
import { renewMember } from '@/store/studio/member';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';

/** What limits the list of classes. */
export function VdlFilterScene({ navigation }: ScreenProps<'vdl_filter'>) {
  const dispatch = useAppDispatch();
  const { filter, membership } = useAppSelector((state) => state.vdl);
  const { result, failed, onRefresh } = useLoad(async () => {
    // The renewal runs alongside for the home gym's name, which is read from the store; its own
    // answer is not looked at, so only the choices decide whether the page can show.
    const [choices] = await Promise.all([dispatch(loadChoices()), dispatch(renewMember())]);
    return choices;
  });

  if (!result) {
    return (
      <Screen>
        <TopBar title={strings('vdl.booking.filter_title')} />
        {failed ? <FailedState onRetry={onRefresh} /> : <LoadingState />}
      </Screen>
    );
  }
  // Chosen gyms are held as ids and get their names from this list: with 3 and 9 chosen and only 3
  // loaded, one name is shown.
  const { gyms, workoutTypes, instructors } = result;
  return (
    <FilterPage
      gyms={{
        chosen: gyms.filter(({ id }) => filter.gym.includes(id)).map(({ name }) => name),
        home: membership.homeGym?.name,
        open: () => ReactNavigationActions.vdl_filter_gym({ gyms }),
      }}
      workoutTypes={{
        chosen: filter.workoutType,
        open: () => ReactNavigationActions.vdl_filter_workout_type({ workoutTypes }),
      }}
      instructors={{
        chosen: filter.instructor.map(({ name }) => name),
        open: () => ReactNavigationActions.vdl_filter_instructor({ instructors }),
      }}
      onClear={() => dispatch(clearChoices())}
      onDone={navigation.goBack}
    />
  );
}

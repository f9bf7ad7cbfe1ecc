/*
 * Maps each add action to the screen that records it. `startAdding` builds an `Entry` from the
 * date and, unless inline, the route to return to, then runs the matching action. Most actions
 * only navigate; the padel ones first fill the current workout in the store and then open the
 * editor on it.
 */
import { heroImageUrl } from '@/api/logging/iconAddresses';
import { MORVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { ReactNavigationActions as open } from '@/navigation/ReactNavigationActions';
import { updateCurrentWorkout } from '@/store/logging/currentWorkout';
import { makeRoom } from '@/store/logging/waitingDraft';
import type { AppDispatch, Thunk } from '@/store/types';

/** Only Fendra's editors go there after saving; the others go back. */
const returnRoute = {
  screen: 'fendramytraining',
  params: { screen: 'trainingStart', params: { screen: 'Calendar' } },
} as const;

interface Entry {
  date: Day;
  returnRoute?: typeof returnRoute;
}

const PADEL_ICON = 23;

/**
 * The outer call fixes the preset and returns the action itself, so the table below can hold both
 * padel kinds.
 */
const logPadel =
  (name: 'padel_training' | 'padel_match', activity_id: number) =>
  async ({ date }: Entry, dispatch: AppDispatch) => {
    // `makeRoom` must finish first: the dispatch below changes the current workout. A falsy answer
    // ends the action with nothing filled in and no screen opened.
    if (!(await dispatch(makeRoom()))) return;
    dispatch(
      updateCurrentWorkout({
        type: 'sport',
        activity: strings(`trainingCalendar.${name}`),
        activity_id,
        distance: 0,
        duration: 0,
        date,
        intensity: 'normal',
        cardiogym_activities: [],
        workout_order: [],
        status: 'performed',
        header_url: heroImageUrl(PADEL_ICON),
      }),
    );
    // Opened after the dispatch, so the editor finds the preset in the store. The date travels
    // there too, and the return route is not passed on.
    open.logActivity();
  };

/**
 * `satisfies` checks the handlers but keeps the exact keys, from which `AddAction` is derived.
 */
const actions = {
  add_workout: (entry) => open.selectActivity({ ...entry, status: 'performed' }),
  plan_workout: (entry) => open.selectActivity({ ...entry, status: 'planned' }),
  add_activity: (entry) => (isWL(MORVANTA) ? open.selectMorvantaActivity(entry) : open.selectTorvaneActivity(entry)),
  add_measurements: (entry) => open.measurements(entry),
  add_image: (entry) => open.imageNotation(entry),
  add_weight: (entry) => open.weightNotation(entry),
  add_steps: (entry) => open.stepsNotation(entry),
  add_form: (entry) => open.formNotation(entry),
  add_injury: (entry) => open.injuryNotation(entry),
  add_rank: (entry) => open.rankNotation(entry),
  log_padelworkout: logPadel('padel_training', 565831),
  log_padelcompetition: logPadel('padel_match', 565830),
} satisfies Record<string, (entry: Entry, dispatch: AppDispatch) => void>;

export type AddAction = keyof typeof actions;

/** Opens the screen that adds this kind of entry to `date`. A calendar's `inline` sheet names no way back. */
export const startAdding =
  (action: AddAction, date: Day, inline = false): Thunk =>
  async (dispatch) =>
    actions[action](inline ? { date } : { date, returnRoute }, dispatch);

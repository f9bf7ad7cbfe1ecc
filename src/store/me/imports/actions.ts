/*
 * Brings in what a member's connected sources have recorded, and links the member to a gym by that
 * gym's login. A successful login starts an import without waiting for it, while the user record
 * is loaded again before the caller gets its answer. An import turns its counts into one text,
 * which goes out as the `activityImported` event unless it is empty. When steps were last
 * mentioned is kept in the module, so imports share that mark whatever started them.
 */
import { callApi } from '@/api/callApi';
import { ConnectToGymService } from '@/api/me/ConnectToGymService';
import type { GymConnection, ImportCounts } from '@/api/me/importRecords';
import { TriggerImportsService } from '@/api/me/TriggerImportsService';
import type { Outcome } from '@/api/request';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import { BRP_UPDATE_USER } from '../../booking/brp/reducer';
import { busyFlag } from '../../busy';
import { showFailure, showMessage } from '../../dialogs';
import { isRefusal } from '../../once/traces';
import type { Thunk } from '../../types';
import { loadUser } from '../../user/actions';
import { load, whileBusy } from '../../work';

const STEPS_PAUSE_MS = 3_600_000;
let stepsMentionedAt = 0;

/** A line for each kind that came in. Steps trickle in all day, so they are mentioned once an hour at most. */
function summaryOf(counts: ImportCounts): string {
  const workouts = counts.imported_workouts_count ?? 0;
  const steps = counts.imported_step_notations_count ?? 0;
  const weights = counts.imported_weight_notations_count ?? 0;
  const lines: string[] = [];
  if (workouts > 0) lines.push(strings('home.x_workouts_imported', { count: workouts }));
  // The mark starts at 0, so the first import with steps passes. Mentioned at 12:00, steps are
  // left out at 12:30 without moving the mark, and are mentioned again at 13:01.
  if (steps > 0 && Date.now() - stepsMentionedAt > STEPS_PAUSE_MS) {
    stepsMentionedAt = Date.now();
    lines.push(strings('home.x_step_notations_imported', { count: steps }));
  }
  if (weights > 0) lines.push(strings('home.x_weight_notations_imported', { count: weights }));
  return lines.join('\n');
}

export const triggeringImports = busyFlag('triggeringImports');

/** Has the service fetch what is new in the member's connected apps and devices. */
export const triggerImports = (): Thunk =>
  whileBusy(triggeringImports, async (dispatch) => {
    const counts = await dispatch(load({ request: TriggerImportsService.triggerImports() }));
    const summary = counts && summaryOf(counts);
    // Stops both when the load brought no counts and when nothing is worth a line, so listeners
    // never get an empty text.
    if (!summary) return;
    appEvents.emit('activityImported', summary);
  });

/** When only the answer was lost, the member's record tells of the connection. */
const connect =
  (locationId: number, username: string, password: string): Thunk<Outcome<{ result?: GymConnection }>> =>
  async (dispatch) => {
    const outcome = await callApi(dispatch, ConnectToGymService.connect(locationId, username, password));
    // A refusal is a definite answer and is passed on. Any other error leaves open whether the gym
    // was connected, so the user record is asked.
    if (!outcome.error || isRefusal(outcome.payload)) return outcome;
    const { import_locations: gyms } = await dispatch(loadUser());
    // The empty payload has no `result`, so the caller treats this as a success but skips the BRP
    // update.
    return gyms?.some(({ id }) => id === locationId) ? { error: false, payload: {} } : outcome;
  };

export const connectToGymOnboarding =
  (locationId: number, username: string, password: string): Thunk<Outcome<unknown>> =>
  async (dispatch) => {
    const outcome = await dispatch(connect(locationId, username, password));
    if (outcome.error) {
      if (isRefusal(outcome.payload)) showMessage(strings('failed'), strings('home.profile.gym_connection_failed'));
      else showFailure();
      return outcome;
    }
    void dispatch(triggerImports());
    const brpData = outcome.payload.result?.brp;
    if (brpData) dispatch(BRP_UPDATE_USER({ brpData }));
    await dispatch(loadUser());
    return outcome;
  };

export const connectToGym =
  (locationId: number, username: string, password: string): Thunk<boolean> =>
  async (dispatch) =>
    !(await dispatch(connectToGymOnboarding(locationId, username, password))).error;

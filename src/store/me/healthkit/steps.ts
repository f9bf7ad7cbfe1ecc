import dayjs from 'dayjs';
import { StepsService } from '@/api/diary/noteServices';
import { inSession } from '@/api/session';
import { addDays, type Day, daysBetween, dayToDate, toDay, today } from '@/lib/days';
import { onNewSteps, readDailySteps, requestStepAccess, type StepSample } from '@/platform/healthKit';
import { reportError } from '@/platform/reports';
import { updateNotations } from '../../diary/updateNotations';
import type { RootState, SyncThunk, Thunk } from '../../types';
import { selectUser } from '../../user/selectors';
import { save } from '../../work';
import { SET_IS_SYNCING, SET_LATEST_SYNC } from './reducer';

const PAUSE_MINUTES = 15;
const DAYS_PER_REQUEST = 30;

interface DaySteps {
  date: Day;
  steps: number;
}

/** Whether the member has Apple Health connected, and its "Import steps" on. */
export const selectSendsSteps = (state: RootState): boolean => {
  const { connected, preferences } = selectUser(state).external_connections?.apple_health ?? {};
  return !!connected && !!(preferences?.apple_health_autosync_steps ?? true);
};

/** Adds up what belongs to one day, in the order of the days. */
export function groupByDate(samples: readonly StepSample[]): DaySteps[] {
  const days = new Map<Day, number>();
  for (const { end, steps } of samples) {
    // A whole day ends at the next one's midnight.
    const date = toDay(end.getTime() - 1);
    days.set(date, (days.get(date) ?? 0) + steps);
  }
  return [...days].map(([date, steps]) => ({ date, steps })).sort((one, other) => (one.date < other.date ? -1 : 1));
}

/** From the day before the last sync, whose steps may have come late from a watch, to the end of today. */
function getDailySteps(latestSync: string | null): Promise<StepSample[]> {
  const daysBack = latestSync ? daysBetween(toDay(latestSync), today()) + 1 : 0;
  // Below zero when the phone's clock has been set back since.
  const start = addDays(today(), -Math.max(daysBack, 0));
  return inSession(readDailySteps(dayToDate(start), dayToDate(addDays(today(), 1))));
}

/** Resolves to whether all of it has arrived. What has not is sent again with the next sync. */
const saveSteps =
  (samples: readonly StepSample[]): Thunk<boolean> =>
  async (dispatch) => {
    const days = groupByDate(samples);
    for (let sent = 0; sent < days.length; sent += DAYS_PER_REQUEST) {
      const request = StepsService.saveHealthKit(days.slice(sent, sent + DAYS_PER_REQUEST));
      if (!(await dispatch(save({ request, tell: null })))) return false;
    }
    return days.length > 0;
  };

/** Sends the steps of the last days, at most every quarter of an hour. */
const syncHealthKitData = (): Thunk => async (dispatch, getState) => {
  const { syncing, latestSync } = getState().healthkit;
  const pause = latestSync ? dayjs(Date.now()).diff(latestSync, 'minute') : PAUSE_MINUTES;
  if (syncing || !selectSendsSteps(getState()) || (pause >= 0 && pause < PAUSE_MINUTES)) return;

  dispatch(SET_IS_SYNCING(true));
  try {
    if (await dispatch(saveSteps(await getDailySteps(latestSync)))) {
      dispatch(SET_LATEST_SYNC(dayjs(Date.now()).format('YYYY-MM-DD HH:mm')));
      dispatch(updateNotations());
    }
  } catch (error) {
    reportError('Could not read the steps', error);
  }
  dispatch(SET_IS_SYNCING(false));
};

/** Sends the phone's steps from now on, until the returned function is called. */
export const setupHealthKit = (): SyncThunk<() => void> => (dispatch) => {
  const sync = () => void dispatch(syncHealthKitData());
  let stop = () => {};
  let isOver = false;

  const follow = async () => {
    if (!(await requestStepAccess()) || isOver) return;
    stop = await onNewSteps(sync);
    if (isOver) stop();
    else sync();
  };
  follow().catch((error) => reportError('Could not follow the steps', error));

  return () => {
    isOver = true;
    stop();
  };
};

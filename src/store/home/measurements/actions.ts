/*
 * Loads, edits and saves body measurements, and loads the latest weight, for the measurement keys
 * of the `home` slice. An editor first fetches the measure points and then, to edit, a stored
 * measurement. Background loads go through `loader` and fail in silence; the two requests that a
 * member waits for go through `operation`, which shows an alert, and resolve to a boolean. Saving
 * leaves the slice as it is apart from the busy flag, and announces the result on `appEvents`.
 */
import { WeightService } from '@/api/diary/noteServices';
import { MeasurementsService } from '@/api/statistics/MeasurementsService';
import type { MeasuredValue, MeasurePoint } from '@/api/statistics/records';
import { TELMARK, TELMARK_GLOBAL } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import type { Thunk } from '../../types';
import { loader, operation } from '../kinds';
import { CLEAR_MEASUREMENT, MEASUREMENT_LOADED, MEASUREPOINTS_LOADED, WEIGHT_LOADED } from './reducer';

/** The one measure that Telmark's members take. */
const TELMARK_POINT_ID = 217;

const offered = (points: MeasurePoint[]) =>
  isWL(TELMARK) || isWL(TELMARK_GLOBAL) ? points.filter(({ id }) => id === TELMARK_POINT_ID) : points;

export const clearMeasurement = () => CLEAR_MEASUREMENT();

/** The editor starts with this, so it also drops the measurement that was edited before. */
export const getMeasurepoints = () =>
  loader({
    busy: 'measurepointsLoading',
    request: MeasurementsService.getMeasurepoints(),
    // The points are narrowed before they are stored, so the state never holds one that this
    // edition does not offer.
    loaded: ({ result }) => MEASUREPOINTS_LOADED(offered(result)),
    failed: clearMeasurement,
  });

/**
 * Must run after `getMeasurepoints` has finished, because the points' arrival sets the edited
 * measurement to null.
 */
export const loadMeasurement =
  (id: number): Thunk<boolean> =>
  async (dispatch) => {
    const reply = await dispatch(
      operation({
        busy: 'loadingMeasurement',
        request: MeasurementsService.loadMeasurement(id),
        alert: strings('home.errors.load_measurement'),
      }),
    );
    // Both outcomes are dispatched here, as `operation` without `done` stores nothing. After a
    // failure the clearing keeps an earlier measurement from being edited under the wrong id.
    dispatch(reply ? MEASUREMENT_LOADED(reply.result) : clearMeasurement());
    return !!reply;
  };

/**
 * An `id` of 0, the default, is for a new measurement; the id of a stored one changes that one.
 */
export const sendMeasurements =
  (values: readonly MeasuredValue[], date: Day, id = 0): Thunk<boolean> =>
  async (dispatch) => {
    const reply = await dispatch(
      operation({
        busy: 'sendingMeasurements',
        request: MeasurementsService.sendMeasurements(values, date, id),
        alert: strings('home.errors.send_measurements'),
      }),
    );
    // Listeners get the result as a JSON string and must parse it, for example to learn the new
    // measurement's id.
    if (reply) appEvents.emit('activityLogged', JSON.stringify(reply.result));
    return !!reply;
  };

export const getWeight = () =>
  loader({
    busy: 'loadingWeight',
    request: WeightService.load(),
    // Only the first notation is kept. An empty or missing list stores undefined, while a failed
    // request leaves the held weight alone.
    loaded: ({ result }) => WEIGHT_LOADED({ weightNotation: result.weight_notations?.[0] }),
  });

/*
 * Loads measure points, single measurements and the latest weight, and sends new or changed
 * measurements. The two loads that are kept hand their results to the reducer's actions, while a
 * single measurement goes only to the caller. A new measurement is sent through `newEntry`, with
 * its date and rounded sizes to recognise it by.
 */
import { type EntryId, WeightService } from '@/api/diary/noteServices';
import { MeasurementsService } from '@/api/me/MeasurementsService';
import type { MeasuredValue, MeasurePoint } from '@/api/statistics/records';
import { TELMARK, TELMARK_GLOBAL } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import { numberOf } from '@/lib/numbers';
import { tellDisconnected } from '../../dialogs';
import { newEntry } from '../../once/newEntry';
import { load, loadOne, save } from '../../work';
import { MEASUREPOINTS_LOADED, WEIGHT_LOADED } from './reducer';

/** The one measure that Telmark's members take. */
const TELMARK_POINT_ID = 217;

const offered = (points: MeasurePoint[]) =>
  isWL(TELMARK) || isWL(TELMARK_GLOBAL) ? points.filter(({ id }) => id === TELMARK_POINT_ID) : points;

export const getMeasurepoints = () =>
  load({
    request: MeasurementsService.getMeasurepoints(),
    loaded: (points) => MEASUREPOINTS_LOADED(offered(points)),
  });

export const loadMeasurement = (id: number | string) => loadOne({ request: MeasurementsService.loadMeasurement(id) });

/** Tells a measurement from others of the same day. In whole centimetres, since the service may round. */
const sizesOf = (values: readonly { value: unknown }[] = []): string =>
  values
    .map(({ value }) => Math.round(numberOf(value) ?? 0))
    .sort()
    .join();

/**
 * With an `id` the existing entry is sent directly. Without one, `newEntry` decides which stored
 * id, if any, the request carries.
 */
export const sendMeasurements = (values: readonly MeasuredValue[], date: Day, id?: EntryId) =>
  save({
    request: id
      ? MeasurementsService.sendMeasurements(values, date, id)
      : newEntry({
          type: 'measure',
          fields: { date, sizes: sizesOf(values) },
          // Stored records pass through the same rounding and sorting as the values being sent, so
          // order and fractions don't matter: 80.4 and 100 give `100,80` either way round.
          fieldsOf: (data) => ({ sizes: 'measures' in data ? sizesOf(data.measures) : '' }),
          save: (storedId) => MeasurementsService.sendMeasurements(values, date, storedId),
        }),
    saved: (saved) => void appEvents.emit('activityLogged', JSON.stringify(saved)),
    tell: tellDisconnected('home.errors.send_measurements'),
  });

export const getWeight = () =>
  load({
    request: WeightService.load(),
    // Only the first notation is kept. With an empty or absent list the weight becomes undefined.
    loaded: ({ weight_notations }) => WEIGHT_LOADED({ weightNotation: weight_notations?.[0] }),
  });

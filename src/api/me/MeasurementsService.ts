/*
 * Describes the requests that list the measure points, load a stored measurement and send one.
 * Since sending replaces the whole list, a change to a single value has to send the other values
 * along with it.
 */
import type { Day } from '@/lib/days';
import type { EntryId } from '../diary/noteServices';
import { path } from '../encoding';
import { command, request } from '../request';
import { day, listOf, maybe, number } from '../shape';
import type { MeasuredValue, MeasurePoint, StoredMeasurement } from '../statistics/records';

export const MeasurementsService = {
  getMeasurepoints: () =>
    request<MeasurePoint[]>('GET_MEASUREPOINTS', 'get', path`v3/measurement/measurepoint`, {
      shape: listOf({ id: 'id', name: 'text' }),
    }),

  // The date and the comments may be missing, but a measure must have its `measure_id` and a
  // numeric value.
  loadMeasurement: (id: number | string) =>
    request<StoredMeasurement>('LOAD_MEASUREMENT', 'get', path`v3/measurement/${id}`, {
      shape: { date: maybe(day), measures: listOf({ measure_id: 'id', value: number, comment: maybe('text') }) },
    }),

  /** The list takes the place of all that the measurement held. Without an id there is a new one. */
  sendMeasurements: (measurements: readonly MeasuredValue[], date: Day, id?: EntryId) =>
    command<{ id: number }>('SEND_MEASUREMENTS', 'post', id ? path`v3/measurement/${id}` : path`v3/measurement`, {
      params: { delete_all_measurements: true },
      form: { measurements, date },
    }),
};

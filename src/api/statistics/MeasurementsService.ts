/*
 * Lists the points of the body that can be measured, and loads and stores measurements of them. As
 * a send replaces everything stored under the id, an edit should start from `loadMeasurement` and
 * send back the values to keep along with the changed ones.
 */
import type { Day } from '@/lib/days';
import { path } from '../encoding';
import { request } from '../request';
import { listOf } from '../shape';
import type { MeasuredValue, Measurement, MeasurePoint } from './records';

export const MeasurementsService = {
  getMeasurepoints: () =>
    request<MeasurePoint[]>('GET_MEASUREPOINTS', 'get', path`v3/measurement/measurepoint`, {
      shape: listOf({ id: 'id', name: 'text' }),
    }),

  // Only `measure_id` is named in the shape, so `value` and `comment` are not described there.
  loadMeasurement: (id: number) =>
    request<Measurement>('LOAD_MEASUREMENT', 'get', path`v3/measurement/${id}`, {
      shape: { measures: listOf({ measure_id: 'id' }) },
    }),

  /** The list takes the place of all that the measurement held. Id 0 makes a new one. */
  sendMeasurements: (measurements: readonly MeasuredValue[], date: Day, id = 0) =>
    request<{ id: number }>('SEND_MEASUREMENTS', 'post', id ? path`v3/measurement/${id}` : path`v3/measurement`, {
      params: { delete_all_measurements: true },
      form: { measurements, date },
    }),
};

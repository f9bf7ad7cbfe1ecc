import type { Day } from '@/lib/days';
import type { EntryId } from '../diary/noteServices';
import { path } from '../encoding';
import { request } from '../request';
import { listOf, maybe, number } from '../shape';
import type { MeasuredValue, Measurement, MeasurePoint } from '../statistics/records';

export const MeasurementsService = {
  getMeasurepoints: () =>
    request<MeasurePoint[]>('GET_MEASUREPOINTS', 'get', path`v3/measurement/measurepoint`, {
      shape: listOf({ id: 'id', name: 'text' }),
    }),

  loadMeasurement: (id: number | string) =>
    request<Measurement>('LOAD_MEASUREMENT', 'get', path`v3/measurement/${id}`, {
      shape: { date: 'text', measures: listOf({ measure_id: 'id', value: number, comment: maybe('text') }) },
    }),

  /** The list takes the place of all that the measurement held. Without an id there is a new one. */
  sendMeasurements: (measurements: readonly MeasuredValue[], date: Day, id?: EntryId) =>
    request<{ id: number }>('SEND_MEASUREMENTS', 'post', id ? path`v3/measurement/${id}` : path`v3/measurement`, {
      params: { delete_all_measurements: true },
      form: { measurements, date },
    }),
};

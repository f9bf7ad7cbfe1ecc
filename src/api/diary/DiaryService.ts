/*
 * Reads the diary between two days as a map from day to record; what is inside each day is not
 * checked further here.
 */
import type { Day } from '@/lib/days';
import { path } from '../encoding';
import { request } from '../request';
import { mapOf } from '../shape';
import type { DiaryDay } from './records';

export const DiaryService = {
  /** Both days are included. */
  loadDiary: (start_date: Day, end_date: Day) =>
    request<{ days: Record<Day, DiaryDay> }>('GET_DIARY', 'get', path`v4/diary/days`, {
      params: { start_date, end_date },
      shape: { days: mapOf('record') },
    }),
};

import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { AnyNotationData, NotationType } from '@/api/diary/records';
import type { Outcome, RequestDescriptor } from '@/api/request';
import type { Day } from '@/lib/days';
import type { Thunk } from '../types';
import type { Trace } from './reducer';
import { sendOnce } from './sendOnce';

interface NewEntry<Body> {
  type: NotationType;
  /** What the diary will show of it just as it was sent. */
  fields: Trace['fields'] & { date: Day };
  /** For an entry that may change between two tries. By default its fields tell it from others. */
  key?: string;
  /** Those of the fields that an entry of the diary does not have as they are. */
  fieldsOf?: (data: AnyNotationData) => Trace['fields'];
  save: (storedId?: number) => RequestDescriptor<Body> | Body;
}

/** Adds an entry to the diary, once: before a second try it looks at that day's entries. */
export const newEntry =
  <Body extends object>({ type, fields, key, fieldsOf, save }: NewEntry<Body>): Thunk<Outcome<Body>> =>
  (dispatch, getState) => {
    const held = getState().training.calendarNotations[fields.date] ?? [];
    return dispatch(
      sendOnce({
        key: `${type} ${key ?? JSON.stringify(fields)}`,
        trace: { fields, known: held.flatMap(({ data }) => data.id ?? []) },
        look: GetActivitiesService.loadForDate(fields.date, type),
        read: ({ result }) => result.diarynotations.map(({ data }) => ({ ...data, ...fieldsOf?.(data) })),
        save,
      }),
    );
  };

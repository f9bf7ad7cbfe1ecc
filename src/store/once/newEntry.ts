import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import { GetNotationService } from '@/api/diary/notationServices';
import type { AnyNotationData, NotationType } from '@/api/diary/records';
import type { Outcome, RequestDescriptor } from '@/api/request';
import type { Day } from '@/lib/days';
import { numberOf } from '@/lib/numbers';
import { screenOnTop } from '@/navigation/AppNavigation';
import type { Sendable } from '../sending';
import type { Thunk } from '../types';
import { ENTRY_STORED, type Trace } from './reducer';
import { sendOnce } from './sendOnce';

interface NewEntry<Body> {
  type: NotationType;
  /** What the diary will show of it just as it was sent. */
  fields: Trace['fields'] & { date: Day };
  /** For a draft that outlives its form, or a page with several things to save. By default the form on top is the try. */
  key?: string;
  /** Those of the fields that an entry of the diary does not have as they are. */
  fieldsOf?: (data: AnyNotationData) => Trace['fields'];
  save: (storedId?: number) => Sendable<Body> | Body;
}

/** Adds an entry to the diary, once: before a second try it looks at the day of the first. */
export function newEntry<Body extends object>(entry: NewEntry<Body>): Thunk<Outcome<Body>> {
  const { type, fields, key = screenOnTop(), fieldsOf, save } = entry;
  return async (dispatch, getState) => {
    const { once, training } = getState();
    const held = (training.calendarNotations[fields.date] ?? []).flatMap(({ data }) => data.id ?? []);
    const outcome = await dispatch(
      sendOnce({
        key: `${type} ${key}`,
        trace: { fields, known: [...held, ...once.entries] },
        look: ({ date }) => GetActivitiesService.loadForDate(date, type),
        read: ({ result }) => result.diarynotations.map(({ data }) => ({ ...data, ...fieldsOf?.(data) })),
        save,
      }),
    );
    const id = !outcome.error && numberOf((outcome.payload as { result?: { id?: unknown } }).result?.id);
    if (id) dispatch(ENTRY_STORED({ id }));
    return outcome;
  };
}

/** For a change that depends on what is stored. */
export const changeStored =
  <Body>(
    id: number,
    type: 'image' | 'workout',
    changed: (stored: AnyNotationData) => RequestDescriptor<Body>,
  ): Thunk<Outcome<Body>> =>
  async (dispatch) => {
    const stored = await callApi(dispatch, GetNotationService.load(id, type));
    return stored.error ? stored : callApi(dispatch, changed(stored.payload.result));
  };

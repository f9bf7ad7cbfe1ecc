import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import { GetNotationService } from '@/api/diary/notationServices';
import type { AnyNotationData, NotationType } from '@/api/diary/records';
import type { Outcome, RequestDescriptor } from '@/api/request';
import type { Day } from '@/lib/days';
import { numberOf } from '@/lib/numbers';
import { heldEntries } from '../diary/heldEntries';
import type { Sendable } from '../sending';
import type { RootState, Thunk } from '../types';
import { formOnTop } from './forms';
import { lastSeen } from './lastLook';
import { ENTRY_STORED, type Trace } from './reducer';
import { sendOnce } from './sendOnce';

interface NewEntry<Body> {
  type: NotationType;
  /** What the diary will show of it just as it was sent. */
  fields: Trace['fields'] & { date: Day };
  /** Names the draft that it comes from, which outlives its form. Without one, the form on top is the try. */
  draft?: string;
  /** Which it is, on a page with several things to save. */
  part?: string;
  /** Those of the fields that an entry of the diary does not have as they are. */
  fieldsOf?: (data: AnyNotationData) => Trace['fields'];
  save: (storedId?: number) => Sendable<Body> | Body;
}

/** Ids are unique only within a type. */
const idsOn = (day: Day, type: NotationType, state: RootState | undefined) =>
  (state ? heldEntries(state) : []).flatMap(({ data, ...entry }) =>
    entry.type === type && data.date === day && data.id ? data.id : [],
  );

/** Adds an entry to the diary, once: before a second try it looks at the day of the first. */
export function newEntry<Body extends object>(entry: NewEntry<Body>): Thunk<Outcome<Body>> {
  const { type, fields, draft, part = '', fieldsOf, save } = entry;
  const { name, goesOn } = formOnTop();
  const key = `${type} ${draft ?? `${name} ${part}`}`;
  const isSame = (first: object) => JSON.stringify(first) === JSON.stringify(fields);
  return async (dispatch, getState) => {
    const { entries } = getState().once;
    const outcome = await dispatch(
      sendOnce({
        key,
        trace: { fields, known: [...idsOn(fields.date, type, getState()), ...entries] },
        look: ({ date }) => GetActivitiesService.loadForDate(date, type),
        read: ({ result }) =>
          result.diarynotations.flatMap(({ data }) =>
            data.id && entries.includes(data.id) ? [] : { ...data, ...fieldsOf?.(data) },
          ),
        save,
        // Saved once more on another day, it would else take the first entry along.
        isKnown: (id, first) =>
          draft === undefined && !(goesOn && isSame(first)) && idsOn(first.date, type, lastSeen()).includes(id),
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

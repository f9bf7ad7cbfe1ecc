import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import { GetNotationService } from '@/api/diary/notationServices';
import type { AnyNotationData, NotationType } from '@/api/diary/records';
import type { Outcome, RequestDescriptor } from '@/api/request';
import type { Day } from '@/lib/days';
import { heldEntries } from '../diary/heldEntries';
import type { Sendable } from '../sending';
import type { RootState, Thunk } from '../types';
import { type Form, formOnTop } from './forms';
import type { Trace } from './reducer';
import { sendOnce } from './sendOnce';

interface NewEntry<Body> {
  type: NotationType;
  /** What the diary will show of it just as it was sent. */
  fields: Trace['fields'] & { date: Day };
  /** Names the draft that it comes from, which outlives its form. Without one, the form on top is the try. */
  draft?: string;
  /** Which it is, on a page with several things to save. */
  part?: string;
  /** On which it was asked for, where something had to be looked at first. */
  form?: Form;
  /** Those of the fields that an entry of the diary does not have as they are. */
  fieldsOf?: (data: AnyNotationData) => Trace['fields'];
  save: (storedId?: number) => Sendable<Body>;
}

/** Whether the diary shows an entry of that day. Ids are unique only within a type. */
const isShown = (state: RootState, id: number, date: Day, type: NotationType) =>
  heldEntries(state).some(({ data, ...entry }) => entry.type === type && data.date === date && data.id === id);

/** Adds an entry to the diary, once: before a second try it looks at the day of the first. */
export function newEntry<Body>({ type, fields, draft, part = '', fieldsOf, save, form = formOnTop() }: NewEntry<Body>) {
  const { name, goesOn, seen } = form;
  return sendOnce({
    key: `${type} ${draft ?? `${name} ${part}`}`,
    fields,
    look: ({ date }) => GetActivitiesService.loadForDate(date, type),
    read: ({ result }) => result.diarynotations.map(({ data }) => ({ ...data, ...fieldsOf?.(data) })),
    save,
    // Saved once more on another day, it would else take the first entry along.
    hasSeen: (id, _state, first) => draft === undefined && !!seen && isShown(seen, id, first.date, type),
    goesOn,
  });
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

/*
 * Loads and saves the simple diary entries: steps, weight, rank, feelings and injuries. Every save
 * by hand takes its address from `entryPath`, where the id decides between changing and adding.
 * Steps and weight also share `valueForm`, while the other kinds build their own fields because
 * the names differ.
 */
import { type Day, toDay } from '@/lib/days';
import { path } from '../encoding';
import { command, request } from '../request';
import { listOf, maybe, number } from '../shape';
import type { FeelingData, InjuryData, RankData, StepsData, WeightData } from './records';

// The kinds of entry that are a few plain fields. A save with an id changes that entry; one without adds an entry.

export type EntryId = number | string | null | undefined;

/** A day, or a moment of which the local day is meant. */
export type DayOrMoment = Day | Date;

/**
 * An id of 0 or an empty text counts as none, so saving with it adds an entry: `v3/weight` instead
 * of `v3/weight/12`.
 */
const entryPath = (kind: string, id: EntryId) => (id ? path`v3/${kind}/${id}` : path`v3/${kind}`);

/**
 * An empty description becomes undefined and is thereby left out of the fields. The value gets no
 * such treatment, so 0 steps is still sent as 0.
 */
const valueForm = (value: number | string, date: DayOrMoment, description: string) => ({
  form: { value, date: toDay(date), description: description || undefined },
});

export const StepsService = {
  load: () => request<object>('GET_STEPS', 'get', path`v3/steps`),

  loadSteps: (id: number | string) => request<StepsData>('GET_STEPS', 'get', path`v3/steps/${id}`),

  save: (value: number | string, date: DayOrMoment, id?: EntryId, description = '') =>
    command<StepsData>('SET_STEPS', 'post', entryPath('steps', id), valueForm(value, date, description)),

  // Many days go in one request, as a list in the single field `data`, and no entry ids are
  // involved.
  saveHealthKit: (data: { date: Day; steps: number }[]) =>
    command('SET_STEPS_APPLEHEALTH', 'post', path`v3/steps/applehealth`, { form: { data } }),
};

export const WeightService = {
  /** Newest first. */
  load: () =>
    request<{ weight_notations?: WeightData[] }>('GET_WEIGHT', 'get', path`v3/weight`, {
      shape: { weight_notations: maybe(listOf('record')) },
    }),

  loadWeight: (id: number | string) => request<WeightData>('GET_WEIGHT', 'get', path`v3/weight/${id}`),

  save: (value: number | string, date: DayOrMoment, id?: EntryId, description = '') =>
    command<WeightData>('SET_WEIGHT', 'post', entryPath('weight', id), valueForm(value, date, description)),
};

export const RankService = {
  load: () => request<object>('GET_RANK', 'get', path`v3/padelrank`),

  // The rank is required here, unlike in the shared `entryShape`, so a reply without a readable
  // one fails the request.
  loadRank: (id: number | string) =>
    request<RankData>('GET_RANK', 'get', path`v3/padelrank/${id}`, { shape: { rank: number } }),

  // The text field is called `comment` for a rank, which is why `valueForm` does not fit.
  save: (rank: number, date: DayOrMoment, id?: EntryId, comment = '') =>
    command<RankData>('SET_RANK', 'post', entryPath('padelrank', id), {
      form: { rank, date: toDay(date), comment: comment || undefined },
    }),
};

export const FeelingService = {
  load: (id: number | string) => request<FeelingData>('GET_INJURY', 'get', path`v3/feeling/${id}`),

  // Date and value travel in the query, not in a form. A value of 0 is the best feeling and must
  // not be dropped as if it were empty.
  save: (id: EntryId, date: Day, value: number) =>
    command<FeelingData>('SAVE_INJURY', 'post', entryPath('feeling', id), { params: { date, value } }),
};

/**
 * The kind is saved as one letter but loaded as a word, so a loaded entry has to be mapped before
 * it is saved again: "rest" becomes "r".
 */
export interface InjuryInput {
  id?: EntryId;
  /** Injured, resting or sick. */
  type: 'i' | 'r' | 's';
  startDate: Day;
  endDate: Day;
  comment?: string;
}

export const InjuryService = {
  load: (id: number | string) => request<InjuryData>('GET_INJURY', 'get', path`v3/injury/${id}`),

  save: ({ id, type, startDate, endDate, comment }: InjuryInput) =>
    command<InjuryData>('SAVE_INJURY', 'post', entryPath('injury', id), {
      params: { type, start_date: startDate, end_date: endDate, description: comment || undefined },
    }),
};

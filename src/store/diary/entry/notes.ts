/*
 * Loads and saves entries that are a few plain fields: feelings, injuries, steps, weights and
 * ranks. Loads hand the record to the caller through `loadOne`, and saves go through `saveNote`.
 * With an id, that sends the request for this entry. Without one, it gives `newEntry` the fields
 * and the function that builds the request. No save updates the lists, so a caller that wants them
 * to follow dispatches `updateNotations` afterwards.
 */
import {
  type DayOrMoment,
  type EntryId,
  FeelingService,
  type InjuryInput,
  InjuryService,
  RankService,
  StepsService,
  WeightService,
} from '@/api/diary/noteServices';
import type { NotationDataByType } from '@/api/diary/records';
import type { RequestDescriptor } from '@/api/request';
import { type Day, toDay } from '@/lib/days';
import { newEntry } from '../../once/newEntry';
import { loadOne, save } from '../../work';

// The kinds of entry that are a few plain fields. Nothing of them is kept in the store.

interface EntryInput {
  /**
   * A moment is cut down to its day for the fields of a new entry, while the service gets it as
   * given.
   */
  date: DayOrMoment;
  /**
   * Left out, empty or 0, it makes `saveNote` add an entry instead of changing one.
   */
  id?: EntryId;
  description?: string;
}

/** Changes the entry with the given id, or adds one. */
const saveNote = <Type extends keyof NotationDataByType>(
  type: Type,
  id: EntryId,
  fields: Parameters<typeof newEntry>[0]['fields'],
  request: (id?: EntryId) => RequestDescriptor<{ result?: NotationDataByType[Type] }>,
) => save({ request: id ? request(id) : newEntry({ type, fields, save: request }) });

export const getFeeling_noState = (id: number | string) => loadOne({ request: FeelingService.load(id) });

export const saveFeeling_noState = (id: EntryId, date: Day, value: number) =>
  saveNote('feeling', id, { date, value }, (storedId) => FeelingService.save(storedId, date, value));

export const getInjury_noState = (id: number | string) => loadOne({ request: InjuryService.load(id) });

/**
 * The id is split off, so that `storedId` alone decides which injury is written.
 */
export const saveInjury_noState = ({ id, ...injury }: InjuryInput) =>
  saveNote(
    'injury',
    id,
    { date: injury.startDate, end_date: injury.endDate, description: injury.comment },
    (storedId) => InjuryService.save({ ...injury, id: storedId }),
  );

export const getSteps_noState = (id: number | string) => loadOne({ request: StepsService.loadSteps(id) });

export const saveSteps_noState = ({ steps, date, id, description }: EntryInput & { steps: number | string }) =>
  saveNote('steps', id, { date: toDay(date), value: steps, description }, (storedId) =>
    StepsService.save(steps, date, storedId, description),
  );

export const getWeight_noState = (id: number | string) => loadOne({ request: WeightService.loadWeight(id) });

export const saveWeight_noState = ({ weight, date, id, description }: EntryInput & { weight: number | string }) =>
  saveNote('weight', id, { date: toDay(date), value: weight, description }, (storedId) =>
    WeightService.save(weight, date, storedId, description),
  );

export const getRank_noState = (id: number | string) => loadOne({ request: RankService.loadRank(id) });

/**
 * Unlike steps and weight, a rank is described to `newEntry` by `rank` instead of `value`, and its
 * description goes in as `comment`.
 */
export const saveRank_noState = ({ rank, date, id, description }: EntryInput & { rank: number }) =>
  saveNote('padelrank', id, { date: toDay(date), rank, comment: description }, (storedId) =>
    RankService.save(rank, date, storedId, description),
  );

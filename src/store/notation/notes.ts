/*
 * Loads and saves feelings and injuries through `withoutState`, dispatching no actions of its own,
 * so a screen has to take the outcome from the returned thunk.
 */
import { type EntryId, FeelingService, type InjuryInput, InjuryService } from '@/api/diary/noteServices';
import type { Day } from '@/lib/days';
import { withoutState } from '../home/kinds';

export const getFeeling_noState = (id: number | string) => withoutState(FeelingService.load(id));

export const saveFeeling_noState = (id: EntryId, date: Day, value: number) =>
  withoutState(FeelingService.save(id, date, value));

export const getInjury_noState = (id: number | string) => withoutState(InjuryService.load(id));

export const saveInjury_noState = (injury: InjuryInput) => withoutState(InjuryService.save(injury));

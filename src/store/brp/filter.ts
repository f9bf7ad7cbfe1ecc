/*
 * Turns a choice in the class filter into an action for the `brp` state. Adding and removing both
 * read the chosen list of one kind, build a new one and send it whole, so the list in the state is
 * not changed in place.
 */
import { isRecord } from '@/lib/records';
import type { SyncThunk } from '../types';
import { BRP_CLEAR_FILTER, BRP_UPDATE_FILTER, type ClassFilter, SET_INSTRUCTORS, SET_WORKOUT_TYPES } from './reducer';

type Kind = keyof ClassFilter;
type Choice<K extends Kind> = ClassFilter[K][number];

/** Instructors are compared by id, since the service may send one anew; all else by value. */
const keyOf = (value: Choice<Kind>) => (isRecord(value) ? value.id : value);
const isSame = (one: Choice<Kind>, other: Choice<Kind>) => keyOf(one) === keyOf(other);

export const setInstructors = (instructors: ClassFilter['instructor']) => SET_INSTRUCTORS({ instructors });

export const setWorkoutTypes = (workoutTypes: ClassFilter['workoutType']) => SET_WORKOUT_TYPES({ workoutTypes });

export const updateFilterAdd =
  <K extends Kind>(filterType: K, value: Choice<K>): SyncThunk =>
  (dispatch, getState) => {
    const chosen: readonly Choice<Kind>[] = getState().brp.filter[filterType];
    // An instructor with id 7 who comes again under another name counts as chosen: the entry
    // picked first stays, and nothing is dispatched.
    if (chosen.some((one) => isSame(one, value))) return;
    dispatch(BRP_UPDATE_FILTER({ filterType, array: [...chosen, value] as ClassFilter[K] }));
  };

export const updateFilterRemove =
  <K extends Kind>(filterType: K, value: Choice<K>): SyncThunk =>
  (dispatch, getState) => {
    const chosen: readonly Choice<Kind>[] = getState().brp.filter[filterType];
    // Removing a value that was not chosen gives an equal list, which is dispatched all the same.
    dispatch(BRP_UPDATE_FILTER({ filterType, array: chosen.filter((one) => !isSame(one, value)) as ClassFilter[K] }));
  };

/** Of one kind, or of all. */
export const updateFilterClear = (filterType?: Kind) =>
  filterType ? BRP_UPDATE_FILTER({ filterType, array: [] }) : BRP_CLEAR_FILTER();

/*
 * Action creators for the class filter. Adding and removing share one factory, which reads the
 * current choices of a kind, has `withChoice` or `withoutChoice` make the new array, and
 * dispatches that array whole.
 */
import type { SyncThunk } from '../../types';
import { withChoice, withoutChoice } from '../classFilter';
import { BRP_CLEAR_FILTER, BRP_UPDATE_FILTER, type BrpFilter, SET_INSTRUCTORS, SET_WORKOUT_TYPES } from './reducer';

type Kind = keyof BrpFilter;
/**
 * One element of a kind's array, which ties the type of `value` to `filterType`.
 */
type Choice<K extends Kind> = BrpFilter[K][number];

export const setInstructors = (instructors: BrpFilter['instructor']) => SET_INSTRUCTORS({ instructors });

export const setWorkoutTypes = (workoutTypes: BrpFilter['workoutType']) => SET_WORKOUT_TYPES({ workoutTypes });

const update =
  (change: typeof withChoice) =>
  <K extends Kind>(filterType: K, value: Choice<K>): SyncThunk =>
  (dispatch, getState) => {
    // Widened to the choices of every kind, which is why the result is cast back to this kind's
    // array.
    const chosen: readonly Choice<Kind>[] = getState().brp.filter[filterType];
    dispatch(BRP_UPDATE_FILTER({ filterType, array: change(chosen, value) as BrpFilter[K] }));
  };

export const updateFilterAdd = update(withChoice);
export const updateFilterRemove = update(withoutChoice);

/** Of one kind, or of all. */
export const updateFilterClear = (filterType?: Kind) =>
  filterType ? BRP_UPDATE_FILTER({ filterType, array: [] }) : BRP_CLEAR_FILTER();

import { type ClassFilter, noFilter, withChoice, withoutChoice } from '../booking/classFilter';
import type { SyncThunk } from '../types';
import { VDL_FILTER_CHANGED } from './reducer';

type Filter = ClassFilter<number>;

/** Adds a choice to the filter of the classes, or takes it out. */
export const choose =
  <Kind extends keyof Filter>(kind: Kind, value: Filter[Kind][number], isChosen: boolean): SyncThunk =>
  (dispatch, getState) => {
    const held: readonly Filter[Kind][number][] = getState().vdl.filter[kind];
    dispatch(VDL_FILTER_CHANGED({ [kind]: (isChosen ? withChoice : withoutChoice)(held, value) }));
  };

/** Of one kind, or of all. */
export const clearChoices = (kind?: keyof Filter) => VDL_FILTER_CHANGED(kind ? { [kind]: [] } : noFilter);

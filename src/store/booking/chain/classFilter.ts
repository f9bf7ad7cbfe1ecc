import { listOf, maybe, readShape, type Shape } from '@/api/shape';
import { parseJson } from '@/lib/records';
import { getAttribute_nostate, postAttribute } from '../../gym/actions';
import { type ChainFilter, FENDRA_SET_CLASS_FILTER } from '../../gym/reducer';
import type { RootState, SyncThunk, Thunk } from '../../types';
import { type FilterKind, noFilter, withChoice, withoutChoice } from '../classFilter';

/** The member attribute in which the chain keeps the filter. */
const CLASS_FILTER = 'class_filter';

const filterShape: Shape<ChainFilter> = {
  gym: maybe(listOf('text'), []),
  workoutType: maybe(listOf('text'), []),
  instructor: maybe(listOf({ id: 'text', name: 'text' }), []),
};

export const selectClassFilter = ({ fendraPersistent }: RootState): ChainFilter =>
  fendraPersistent.classFilter ?? noFilter;

/**
 * Brings back the filter that the chain keeps for the member, unless they have chosen another one meanwhile. Resolves to
 * whether it is known.
 */
export const loadFiltersFromAttrs = (): Thunk<boolean> => async (dispatch, getState) => {
  const text = await dispatch(getAttribute_nostate(CLASS_FILTER));
  if (getState().fendraPersistent.classFilter) return true;
  if (text === undefined) return false;
  dispatch(FENDRA_SET_CLASS_FILTER(readShape(parseJson(text), filterShape) ?? noFilter));
  return true;
};

export const chooseClasses =
  <Kind extends FilterKind>(kind: Kind, value: ChainFilter[Kind][number], add: boolean): SyncThunk =>
  (dispatch, getState) => {
    const filter = selectClassFilter(getState());
    const chosen: readonly unknown[] = filter[kind];
    dispatch(FENDRA_SET_CLASS_FILTER({ ...filter, [kind]: (add ? withChoice : withoutChoice)(chosen, value) }));
  };

/** Of one kind, or of all. */
export const clearClassFilter =
  (kind?: FilterKind): SyncThunk =>
  (dispatch, getState) =>
    dispatch(FENDRA_SET_CLASS_FILTER(kind ? { ...selectClassFilter(getState()), [kind]: [] } : noFilter));

/** Has the chain keep the filter, unless it is still `before`. After a failure it stands on this device only. */
export const keepClassFilter =
  (before: ChainFilter): Thunk =>
  async (dispatch, getState) => {
    const { classFilter } = getState().fendraPersistent;
    if (classFilter && classFilter !== before) await dispatch(postAttribute(CLASS_FILTER, JSON.stringify(classFilter)));
  };

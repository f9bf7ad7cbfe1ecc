import { OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { RootState } from '../types';
import { selectUser } from './selectors';

/** Ostavo keeps its news and its community for those who subscribe to a product. */
export const selectIsShutOut = (state: RootState): boolean =>
  isWL(OSTAVO) && selectUser(state).has_subscription === false;

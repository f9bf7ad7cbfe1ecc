import { demoProgramIds } from '../coaching/demoIds';
import { lettersProgramIds } from './programIds';

const isIn = (ids: object, id: number | undefined) => Object.values(ids).includes(id);

/**
 * Quillon's home has a tab for each program of the member. So its host knows only the demo programs that are made for
 * it, and the other editions know only theirs. What a member buys shows everywhere.
 */
export const isProgramOf = (origin: string, id: number | undefined): boolean =>
  !isIn(new URL(origin).hostname.startsWith('quillon.') ? demoProgramIds : lettersProgramIds, id);

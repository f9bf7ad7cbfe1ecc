import { demoProgramIds } from '../coaching/demoIds';
import type { OpenCall } from '../core/area';
import { isLetterProgram, lettersProgramIds } from './programIds';

const isQuillon = ({ editions }: OpenCall) => editions.includes('quillon');

const isIn = (ids: object, id: number | undefined) => Object.values(ids).includes(id);

/**
 * Quillon's home has a tab for each program of the member. So its host knows only the demo programs that are made for
 * it, and the other editions know only theirs. What a member buys shows everywhere.
 */
export const isProgramOf = (call: OpenCall, id: number | undefined): boolean =>
  !isIn(isQuillon(call) ? demoProgramIds : lettersProgramIds, id);

/** Its store sells programs with a letter, and nobody else's does. */
export const isSoldOn = (call: OpenCall, productId: number): boolean => isQuillon(call) === isLetterProgram(productId);

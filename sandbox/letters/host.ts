import { demoProgramIds } from '../coaching/demoIds';
import { isLetterProgram, lettersProgramIds } from './programIds';

const isQuillon = (origin: string) => new URL(origin).hostname.startsWith('quillon.');

const isIn = (ids: object, id: number | undefined) => Object.values(ids).includes(id);

/**
 * Quillon's home has a tab for each program of the member. So its host knows only the demo programs that are made for
 * it, and the other editions know only theirs. What a member buys shows everywhere.
 */
export const isProgramOf = (origin: string, id: number | undefined): boolean =>
  !isIn(isQuillon(origin) ? demoProgramIds : lettersProgramIds, id);

/** Its store sells programs with a letter, and nobody else's does. */
export const isSoldOn = (origin: string, productId: number): boolean =>
  isQuillon(origin) === isLetterProgram(productId);

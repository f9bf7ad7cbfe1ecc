import { demoLetterOrders } from './demoIds';

/** The programs of the letters edition that the demo member follows. */
export const lettersProgramIds = {
  running: demoLetterOrders.running,
  /** A course, without a letter. */
  course: 822,
} as const;

/** Free, and known to the app by its id. The store's other programs with a letter follow it. */
export const FREE_PROGRAM_ID = 13613;

const MOST_PROGRAMS = 100;

export const isLetterProgram = (id: number) => id >= FREE_PROGRAM_ID && id < FREE_PROGRAM_ID + MOST_PROGRAMS;

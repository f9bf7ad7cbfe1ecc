import { demoLetterOrders } from './demoIds';

/** The programs of the letters edition that the demo member follows. */
export const lettersProgramIds = {
  running: demoLetterOrders.running,
  /** A course, without a letter. */
  course: 822,
} as const;

/** Free in the store, and known to the app by its id. */
export const FREE_PROGRAM_ID = 13613;

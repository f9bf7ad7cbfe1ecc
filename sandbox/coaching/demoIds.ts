import { DEMO_PROGRAM_ID } from '../workouts/demoIds';

/** Nora Falk. The store's other coaches have the ids after hers. */
export const DEMO_COACH_ID = 901;

/** The demo member's programs, by what they show. */
export const demoProgramIds = {
  /** Runs for eight weeks, with every kind of add-on. */
  strong: DEMO_PROGRAM_ID,
  /** Applied for; the coach has yet to answer. */
  applied: 802,
  /** Accepted, and not paid for yet. */
  accepted: 803,
  denied: 804,
  /** Starts in a few days. */
  pending: 805,
  ended: 806,
  /** Has no last day. */
  ongoing: 807,
  /** Those who follow it meet in a group. */
  meetUp: 808,
  /** Comes with the running company challenge. */
  challenge: 809,
} as const;

/** What the first program has on top of its plan. */
export const demoAddOnIds = { test: 811, task: 812, article: 761 } as const;

/** The demo templates. The demo member owns all but the last. */
export const demoTemplateIds = {
  /** Single sets, a rest, a block of rounds and a timed lap, with every kind of attachment. */
  fullBody: 701,
  /** Short: two sets, a rest, a timed exercise and a timed lap of a few seconds each. */
  quickStart: 702,
  upperBody: 703,
  /** No exercises, only figures. */
  tempoRun: 704,
  /** No exercises, only gym-cardio rows. */
  machines: 705,
  /** Bought. Timed exercises and laps only. */
  intervals: 706,
  /** Bought. No exercises, only a video that can be cast. */
  videoClass: 707,
  /** Of the coach program, so it can be rated. */
  coached: 708,
  /** Maja's, who is member 3. */
  friends: 709,
} as const;

/** The diary's entries that are planned from `fullBody` (today) and `intervals` (in two days). */
export const demoPlanIds = { fullBody: 731, intervals: 732 } as const;

export const DEMO_PROGRAM_ID = 801;

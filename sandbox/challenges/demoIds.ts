/** The demo challenges. The first four are those of the feed's cards. */
export const demoChallengeIds = {
  /** Asks for activities. */
  distance: 631,
  /** A text goal; asks for a start date. */
  pullUp: 632,
  /** Asks for nothing, and has a group. */
  habit: 633,
  /** Asks for both. */
  outdoors: 634,

  // Where the demo member takes part.
  daily: 635,
  /** A text goal that is still to be marked as achieved. */
  swim: 636,
  /** Starts in a few days. */
  tenK: 637,
  ended: 638,
  achieved: 639,
  completed: 640,
  failed: 641,

  /** The running company challenge of the demo member, across Europe. */
  journey: 651,
  /** Those that the codes TEAM and RELAY lead into. The second is yet to start. */
  spring: 652,
  relay: 653,
  /** A company challenge that is over. */
  winter: 654,
} as const;

/** Entries of the demo data that are always there, all from the last week or the next. */
export const demoEntryIds = {
  run: 501,
  strength: 502,
  cardiogym: 503,
  plannedWorkout: 504,
  missedWorkout: 505,
  /** A run of Maja's, who is member 3. */
  friendWorkout: 506,
  weight: 510,
  steps: 511,
  feeling: 512,
  injury: 513,
  measure: 514,
  padelrank: 515,
  task: 516,
  plannedTask: 517,
  image: 518,
  test: 519,
  knowledge: 520,
  torvaneapp_notation: 521,
  /** On Torvane's host only. */
  lifo: 522,
  plannedLifo: 523,
  lifestyleTest: 524,
} as const;

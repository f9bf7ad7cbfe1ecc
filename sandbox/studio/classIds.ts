const DAY_MS = 86_400_000;

/** A class's id tells where it stands in the timetable: on which day ("YYYY-MM-DD"), of which gym, and the how manieth. */
export const studioClassId = (day: string, gym: number, index: number): number =>
  (Date.parse(day) / DAY_MS) * 10_000 + gym * 100 + index;

export const readStudioClassId = (id: number) => ({
  day: new Date(Math.floor(id / 10_000) * DAY_MS).toISOString().slice(0, 10),
  gym: Math.floor(id / 100) % 100,
  index: id % 100,
});

/** The gym of the demo member. */
export const DEMO_GYM = 34;

/** How each class of a day stands, by its index. All others have places left. */
export const studioIndex = {
  free: 0,
  booked: 1,
  queued: 2,
  full: 3,
  emptyQueue: 4,
  calledOff: 5,
  lastPlace: 6,
} as const;

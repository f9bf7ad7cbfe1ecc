/** The gyms, which the booking system calls business units. */
export const units = { granholm: 11, bjorkvik: 12 } as const;

const DAY_MS = 86_400_000;

/** A class's id tells where it stands in the timetable: of which gym, on which day ("YYYY-MM-DD"), and the how manieth. */
export const classId = (unit: number, day: string, index: number): number =>
  (unit * 100_000 + Date.parse(day) / DAY_MS) * 100 + index;

export const readClassId = (id: number) => {
  const dayNumber = Math.floor(id / 100) % 100_000;
  return {
    unit: Math.floor(id / 10_000_000),
    day: new Date(dayNumber * DAY_MS).toISOString().slice(0, 10),
    index: id % 100,
  };
};

/** How full each class of a day is, by its index. */
export const demoIndex = { free: 4, booked: 1, queued: 2, lastPlace: 3, full: 5, emptyQueue: 6 } as const;

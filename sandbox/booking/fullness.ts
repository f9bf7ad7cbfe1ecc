/** Which classes of a day are in demand, by their index. */
interface InDemand {
  queued: number;
  lastPlace: number;
  emptyQueue: number;
  full: number;
}

export interface Fullness {
  /** What others leave of the places. */
  free: number;
  waiting: number;
  /**
   * Whether one can queue for the class. Only the full case says no.
   */
  queue: boolean;
}

/**
 * Only the default case draws a random number, so the other four leave the caller's sequence where
 * it was.
 */
export function fullness(index: number, sought: InDemand, places: number, random: () => number): Fullness {
  switch (index) {
    case sought.queued:
      return { free: 0, waiting: 3, queue: true };
    case sought.lastPlace:
      return { free: 1, waiting: 0, queue: true };
    case sought.full:
      return { free: 0, waiting: 0, queue: false };
    case sought.emptyQueue:
      return { free: 0, waiting: 0, queue: true };
    default:
      // With 20 places and draws from 0 up to but not including 1, this gives 2 to 19. It thus
      // never looks like the last place or a full class.
      return { free: 2 + Math.floor(random() * (places - 2)), waiting: 0, queue: true };
  }
}

/** "06:00" to "20:45". */
export const every15Minutes: readonly string[] = Array.from({ length: 60 }, (_, index) => {
  const minutes = 360 + index * 15;
  return `${String(Math.floor(minutes / 60)).padStart(2, '0')}:${String(minutes % 60).padStart(2, '0')}`;
});

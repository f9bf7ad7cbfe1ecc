import { type Db, day, seededRandom } from '../core/db';
import { performedOf } from '../diary/entries';
import { shifted, tenths } from '../statistics/periods';
import type { Challenge, Participant } from './challenges';

interface Amount {
  date: string;
  value: number;
}

type WorkoutAmount = (workout: { duration?: number; distance?: number }) => number;

const workouts =
  (amount: WorkoutAmount) =>
  (db: Db, { userId, activities }: Participant): Amount[] =>
    performedOf(db, userId, 'workout')
      .filter(({ activity_id: id, type }) => {
        if (!activities) return true;
        return activities.some((one) => (one === 's' ? type === 'strength' : one === id));
      })
      .map((workout) => ({ date: workout.date, value: amount(workout) }));

/** What a challenge can count, the word for it, and what a lively member adds to it on a day. */
const measures = {
  workouts: { unit: 'workouts', daily: 0.5, of: workouts(({ duration = 0 }) => (duration >= 20 * 60 ? 1 : 0)) },
  distance: { unit: 'km', daily: 3.4, of: workouts(({ distance = 0 }) => distance) },
  minutes: { unit: 'min', daily: 32, of: workouts(({ duration = 0 }) => duration / 60) },
  steps: { unit: 'steps', daily: 8200, of: (db: Db, { userId }: Participant) => performedOf(db, userId, 'steps') },
};

export type Measure = keyof typeof measures;

export const isMeasure = (text: string): text is Measure => Object.hasOwn(measures, text);

export const unitOf = ({ measure }: Challenge): string => measures[measure].unit;

/** How many days have begun from one day to another. */
const daysPassed = (db: Db, from: string, to: string): number => {
  const last = to < day(db) ? to : day(db);
  return Math.max(0, (Date.parse(last) - Date.parse(from)) / 86_400_000 + 1);
};

/** Gives what the participant has done between two days. */
export function countFor(db: Db, challenge: Challenge, participant: Participant) {
  const { of, daily } = measures[challenge.measure];
  const logged = of(db, participant);
  return (from: string, to: string): number => {
    const start = participant.since && participant.since > from ? participant.since : from;
    const own = logged.filter(({ date }) => date >= start && date <= to && date <= day(db));
    const luck = seededRandom(`${challenge.id} ${participant.userId} ${from}`)();
    const lively = participant.isLively ? daily * (0.45 + luck) * daysPassed(db, start, to) : 0;
    const sum = own.reduce((total, { value }) => total + value, 0) + lively;
    return challenge.measure === 'distance' ? tenths(sum) : Math.floor(sum);
  };
}

/** The weeks of a company challenge that have begun, by their first days. */
export function weeksOf(db: Db, { start, end }: Challenge): string[] {
  const count = Math.ceil(daysPassed(db, start, end) / 7);
  return Array.from({ length: count }, (_, index) => shifted(start, 7 * index));
}

/** How many weeks it has in all. */
export const weekCountOf = ({ start, end }: Challenge): number =>
  Math.round((Date.parse(end) - Date.parse(start)) / 86_400_000 / 7 + 1 / 7);

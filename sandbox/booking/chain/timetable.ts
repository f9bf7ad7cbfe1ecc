/*
 * Makes up the chain's classes from a gym and a number, without a store. A class's id holds its
 * day and its place in that day's list of starting times, and findClass works out the rest from
 * the id. classesBetween goes the other way: it forms the ids of the days and gyms asked for and
 * has findClass fill them in. The order of the lists and of the random draws is part of the
 * result, so a change to either changes classes that clients already know by id.
 */
import { type Db, day as dayOf, seededRandom } from '../../core/db';
import { every15Minutes, type Fullness, fullness } from '../fullness';
import type { ClassKind } from '../timetable';

const kinds: ClassKind[] = [
  {
    name: 'Cycle Pulse',
    minutes: 45,
    places: 26,
    room: 'Cycle room',
    description:
      'Ride to the beat through hills and sprints. You set the resistance, and the lights do the rest.\n\n' +
      'Bring a towel and a water bottle.',
  },
  {
    name: 'Yoga Flow',
    minutes: 60,
    places: 20,
    room: 'Calm room',
    description: 'Gentle movements that wake up your back and hips. For beginners and regulars.',
  },
  {
    name: 'Strong Barbell',
    minutes: 55,
    places: 18,
    room: 'Hall A',
    description: 'Squats, presses and pulls with a barbell. Your instructor helps you to find the right weight.',
  },
  {
    name: 'HIIT 30',
    minutes: 30,
    places: 24,
    room: 'Hall B',
    description: 'Short, hard intervals with your own body weight. Half an hour, and you have done a full workout.',
  },
  {
    name: 'Pilates Core',
    minutes: 50,
    places: 16,
    room: 'Calm room',
    description: 'Slow and exact movements on the mat for a strong middle and a better posture.',
  },
  {
    name: 'Dance Fever',
    minutes: 50,
    places: 30,
    room: 'Hall A',
    description: 'Easy steps to songs that you know. Come as you are, and leave with a smile.',
  },
  {
    name: 'Functional Circuit',
    minutes: 45,
    places: 20,
    room: 'Functional zone',
    description: 'Kettlebells, ropes and sleds in twelve stations. You work in pairs and at your own level.',
  },
  {
    name: 'Aqua Power',
    minutes: 40,
    places: 22,
    room: 'Pool',
    description: 'Train your whole body in the water, where your joints have a holiday.',
  },
];

const instructors = ['Nora Falk', 'Jonas Berg', 'Amina Yusuf', 'Henrik Dahl', 'Clara Winter', 'Mateo Rossi'];

/** How long the timetable stands: a week back, and three weeks ahead. */
const WINDOW = { first: -7, last: 20 };

/** When classes begin, by gym. Harbour has 60 a day. */
const starts: Record<string, readonly string[]> = {
  '101': ['06:30', '07:30', '09:00', '10:15', '12:00', '13:00', '16:30', '17:15', '17:45', '18:15', '19:00', '20:00'],
  '204': every15Minutes,
  '307': ['07:00', '09:30', '12:00', '16:00', '17:00', '17:30', '18:30', '19:30'],
};

/** Which classes of a day are in demand: each tenth one, from these. */
export const sought = { queued: 2, lastPlace: 4, emptyQueue: 6, full: 8 };

const DAY_MS = 86_400_000;

/**
 * Days since 1970 times 100, plus the index. The fourth class of 2026-01-01 is 20454 * 100 + 3 =
 * 2045403. An index has to stay below 100, or it would run into the next day.
 */
export const classId = (day: string, index: number): number => (Date.parse(day) / DAY_MS) * 100 + index;

export interface ChainClass extends ClassKind, Fullness {
  center: string;
  id: number;
  day: string;
  time: string;
  instructor: string;
}

/** Nothing of it is stored: the same id always gives the same class. */
export function findClass(center: string, id: number): ChainClass | undefined {
  const day = new Date(Math.floor(id / 100) * DAY_MS);
  const index = id % 100;
  const time = starts[center]?.[index];
  // An unknown gym or an index past its list has no time. The second check catches ids too large
  // for a Date, on which toISOString would throw.
  if (!time || Number.isNaN(day.getTime())) return undefined;
  // The gym is part of the seed because the id leaves it out: two gyms share ids. The instructor
  // is drawn first and the free places after it.
  const random = seededRandom(`${center}p${id}`);
  // Three steps on for each index, and as 3 and 8 share no factor, eight classes in a row are of
  // eight kinds. For 2045403 it is (9 + 20454) % 8 = 7, the last kind.
  const kind = kinds[(index * 3 + Math.floor(id / 100)) % kinds.length] as ClassKind;
  const instructor = instructors[Math.floor(random() * instructors.length)] ?? '';
  return {
    ...kind,
    ...fullness(index % 10, sought, kind.places, random),
    center,
    id,
    day: day.toISOString().slice(0, 10),
    time,
    instructor,
  };
}

/**
 * Both ends count, and days are compared as text. The result runs by day, then by gym in the order
 * given, then by time; an unknown gym adds nothing.
 */
export const classesBetween = (db: Db, centers: readonly string[], from: string, to: string): ChainClass[] =>
  Array.from({ length: WINDOW.last - WINDOW.first + 1 }, (_, index) => dayOf(db, WINDOW.first + index))
    .filter((day) => day >= from && day <= to)
    .flatMap((day) =>
      centers.flatMap((center) => (starts[center] ?? []).map((_, index) => findClass(center, classId(day, index)))),
    )
    .filter((one) => !!one);

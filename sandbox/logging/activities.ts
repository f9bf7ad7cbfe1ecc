/*
 * Turns a table of names and pictograms into the catalogue of activity types, and joins to it the
 * types that members add for themselves. The catalogue is built once, when the module loads, while
 * the members' own types live in the database and are picked out by user on each call. The
 * database list has to be set before the first lookup for a member.
 */
import type { ActivityKind, ActivityType } from '@/api/logging/catalogueRecords';
import type { Db } from '../core/db';
import { found } from '../core/refusal';
import { iconId, type Pictogram } from './pictograms';

declare module '../core/db' {
  interface Db {
    /** The activity types that members have made for themselves. */
    ownActivityTypes: (ActivityType & { userId: number })[];
  }
}

/**
 * The order is part of the data, since an id is the place in this table: Running is 1, Kayaking 9,
 * Strength training 10. A line put in anywhere but at the end shifts the id of every type after
 * it.
 */
const byKind: Record<ActivityKind, Record<string, Pictogram>> = {
  cardio: {
    Running: 'run',
    Walking: 'walk',
    Cycling: 'bike',
    Swimming: 'swim',
    'Trail running': 'mountain',
    Hiking: 'mountain',
    'Mountain biking': 'bike',
    'Cross-country skiing': 'snow',
    Kayaking: 'row',
  },
  strength: {
    'Strength training': 'dumbbell',
    'Bodyweight training': 'dance',
    Kettlebells: 'kettlebell',
    'Functional training': 'kettlebell',
  },
  cardiogym: {
    'Gym cardio': 'pulse',
    Treadmill: 'run',
    'Exercise bike': 'bike',
    'Rowing machine': 'row',
    'Cross trainer': 'pulse',
    'Stair climber': 'stairs',
  },
  class: {
    Yoga: 'yoga',
    Pilates: 'yoga',
    Mobility: 'yoga',
    'Indoor cycling': 'bike',
    'Circuit training': 'timer',
    'Interval training': 'timer',
    Dance: 'dance',
    Boxing: 'glove',
    'Water aerobics': 'swim',
  },
  sport: {
    Padel: 'racket',
    Tennis: 'racket',
    Badminton: 'racket',
    Squash: 'racket',
    Football: 'football',
    Handball: 'football',
    Basketball: 'ball',
    Volleyball: 'ball',
    Floorball: 'stick',
    'Ice hockey': 'stick',
    Golf: 'golf',
    Climbing: 'mountain',
    'Alpine skiing': 'snow',
  },
};

/** Those that every member has. Their ids count from 1. */
export const activityTypes: readonly ActivityType[] = Object.entries(byKind)
  .flatMap(([type, icons]) =>
    Object.entries(icons).map(([name, icon]) => ({ name, type: type as ActivityKind, icon_id: iconId(icon) })),
  )
  .map((activity, index) => ({ id: index + 1, ...activity }));

/**
 * Searches the shared catalogue alone and by exact spelling, so a type that a member has made is
 * not found by its name here.
 */
export const activityNamed = (name: string): ActivityType =>
  found(
    activityTypes.find((activity) => activity.name === name),
    `activity "${name}"`,
  );

/**
 * Gives a new array on each call, which callers may sort without harm to the catalogue. The
 * members' own types still carry their userId.
 */
export const activityTypesOf = (db: Db, userId: number): ActivityType[] => [
  ...activityTypes,
  ...db.ownActivityTypes.filter((own) => own.userId === userId),
];

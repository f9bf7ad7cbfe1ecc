/*
 * Works out a class timetable on demand instead of storing one. An id decodes to a unit, a day and
 * a slot index, and findClass derives the time, kind, instructor and fullness from those.
 * classesBetween goes the other way: it builds ids for the slots in a fixed window of days and
 * sends each through findClass, so a list and a single lookup agree. Positions in the arrays below
 * act as data, because product, room and instructor ids are counted from them.
 */
import type { BrpAsset, BrpClass, ClassProduct, Named, UnitResource } from '@/api/booking/records';
import { type Db, day as dayOf, seededRandom } from '../core/db';
import { photoOf, portrait } from '../media/addresses';
import { classId, demoIndex, readClassId, units } from './classIds';
import { every15Minutes, type Fullness, fullness } from './fullness';

export const businessUnits: Named[] = [
  { id: units.granholm, name: 'Granholm' },
  { id: units.bjorkvik, name: 'Björkvik' },
];

/**
 * Gives one asset for each width, in the order passed, with a height of two thirds: 600 becomes
 * 400, and 100 becomes 67 after rounding. The width is part of the reference, which keeps the
 * sizes of one picture apart.
 */
export const picture = (contentUrl: string, ...widths: number[]): BrpAsset[] =>
  widths.map((imageWidth) => ({
    reference: `${contentUrl}-${imageWidth}`,
    type: 'MAIN',
    contentType: 'image/svg+xml',
    contentUrl: `${contentUrl}?width=${imageWidth}`,
    imageWidth,
    imageHeight: Math.round((imageWidth * 2) / 3),
  }));

export interface ClassKind {
  name: string;
  minutes: number;
  places: number;
  room: string;
  description: string;
  isCalm?: boolean;
  message?: string;
}

export const kinds: ClassKind[] = [
  {
    name: 'Indoor cycling',
    minutes: 45,
    places: 24,
    room: 'Cycle studio',
    description: 'Hills, sprints and a good playlist. You set the resistance, so everyone gets a workout of their own.',
    message: 'Bring a towel, and come five minutes early to set up your bike.',
  },
  {
    name: 'Yoga flow',
    minutes: 60,
    places: 18,
    room: 'Quiet room',
    description: 'A calm, continuous sequence for strength and balance. Suits beginners and regulars alike.',
    isCalm: true,
  },
  {
    name: 'Barbell basics',
    minutes: 55,
    places: 16,
    room: 'Studio 1',
    description:
      'Squats, presses and rows with a light barbell and many repetitions.\n\nWe go through the technique first.',
  },
  {
    name: 'Core express',
    minutes: 30,
    places: 20,
    room: 'Studio 2',
    description: 'Half an hour for your midsection and back. Easy to fit into a lunch break.',
  },
  {
    name: 'Intervals outdoors',
    minutes: 45,
    places: 20,
    room: 'Meet at the desk',
    description: 'Short runs with short rests in the park around the corner, whatever the weather.',
    message: 'We train outdoors. Dress for the weather.',
  },
  {
    name: 'Mat pilates',
    minutes: 50,
    places: 14,
    room: 'Quiet room',
    description: 'Slow, exact movements that build a strong centre and a better posture.',
    isCalm: true,
  },
  {
    name: 'Circuit training',
    minutes: 45,
    places: 22,
    room: 'Functional area',
    description: 'Twelve stations, forty seconds each. You will use the whole body and meet the whole group.',
  },
  {
    name: 'Dance party',
    minutes: 50,
    places: 28,
    room: 'Studio 1',
    description: 'Simple steps to music that you know. No experience needed, and nobody counts the mistakes.',
  },
];

/**
 * Order matters: the position gives the id, and findClass picks by position, so a name added or
 * moved changes who leads existing classes.
 */
const instructorNames: [name: string, gender: 'female' | 'male'][] = [
  ['Ebba Holm', 'female'],
  ['Marcus Wik', 'male'],
  ['Linnea Strand', 'female'],
  ['Amir Haddad', 'male'],
  ['Sofia Brandt', 'female'],
  ['Johan Lund', 'male'],
];

const instructors = instructorNames.map(([name], index): Named => ({ id: 201 + index, name }));

/**
 * Counts ids from 201 just as instructors does, so that an instructor on a class matches a
 * resource here: index 2 is 203 in both.
 */
export const resources = instructorNames.map(
  ([name, gender], index): UnitResource => ({
    id: 201 + index,
    name,
    type: 'STAFF',
    externalDescription: '',
    assets: picture(portrait(name, gender), 100, 200),
  }),
);

/**
 * findClass computes the same 301 plus position for groupActivityProduct, so the two must change
 * together.
 */
export const products = kinds.map(
  ({ name, description }, index): ClassProduct => ({
    id: 301 + index,
    name,
    description,
    productLabels: [],
    assets: picture(photoOf(name), 600, 1200),
  }),
);

/**
 * The length of this list is also the modulus for fullness in findClass, so another time here
 * shifts that pattern on busy days too.
 */
const usual = [
  '06:30',
  '07:15',
  '09:00',
  '10:30',
  '12:15',
  '13:00',
  '16:30',
  '17:15',
  '17:30',
  '18:15',
  '19:00',
  '20:00',
];
const weekend = ['09:00', '09:45', '10:30', '11:15', '12:00', '16:00', '17:00'];

/** Granholm has a week with 60 classes a day. */
function startsOn({ booking }: Db, unit: number, day: string): readonly string[] {
  // A date without a time parses as UTC midnight, so daylight saving cannot make the difference a
  // fraction. The busy week is 0 to 6; earlier days are negative. The weekday below is read in UTC
  // for the same reason.
  const daysIn = (Date.parse(day) - Date.parse(booking.busyMonday)) / 86_400_000;
  if (unit === units.granholm && daysIn >= 0 && daysIn < 7) return every15Minutes;
  return [0, 6].includes(new Date(day).getUTCDay()) ? weekend : usual;
}

export interface TimetableClass extends Omit<BrpClass, 'slots'>, Fullness {
  start: Date;
  end: Date;
  isCalm: boolean;
  places: number;
}

/** Nothing of it is stored: the same id always gives the same class. */
export function findClass(db: Db, id: number): TimetableClass | undefined {
  const { unit, day, index } = readClassId(id);
  const businessUnit = businessUnits.find((one) => one.id === unit);
  const time = startsOn(db, unit, day)[index];
  // Steps of three through eight kinds visit all eight before repeating. On a day whose number
  // divides by eight, slots 0, 1, 2 and 3 give kinds 0, 3, 6 and 1; the next day moves each on by
  // one.
  const product = (index * 3 + Date.parse(day) / 86_400_000) % kinds.length;
  const kind = kinds[product];
  // An unknown unit, a slot past the end of the day's list or an unreadable day ends here.
  if (!businessUnit || !time || !kind) return undefined;

  // The instructor is drawn first and fullness gets the same generator afterwards, so an extra
  // draw or another order changes existing classes.
  const random = seededRandom(String(id));
  // Without a zone this is read as local time, while duration states the same moment in UTC.
  const start = new Date(`${day}T${time}`);
  const end = new Date(start.getTime() + kind.minutes * 60_000);
  const instructor = instructors[Math.floor(random() * instructors.length)];
  // Fullness is spread last, so its fields win over any of the same name. The slot index wraps at
  // twelve for it: slot 14 of a busy day counts as slot 2.
  return {
    id,
    name: kind.name,
    start,
    end,
    duration: { start: start.toISOString(), end: end.toISOString() },
    businessUnit,
    groupActivityProduct: { id: 301 + product, name: kind.name },
    instructors: instructor ? [instructor] : [],
    locations: [{ id: 401 + product, name: kind.room }],
    externalMessage: kind.message,
    isCalm: !!kind.isCalm,
    places: kind.places,
    ...fullness(index % usual.length, demoIndex, kind.places, random),
  };
}

/** The timetable stands for a week back and three weeks ahead. */
const WINDOW = { first: -7, last: 27 };

export function classesBetween(db: Db, unitIds: readonly number[], from: Date, to: Date): TimetableClass[] {
  // Offsets -7 to 27 make 35 days, whatever range the caller asks for.
  const days = Array.from({ length: WINDOW.last - WINDOW.first + 1 }, (_, index) => dayOf(db, WINDOW.first + index));
  // The range includes from and leaves out to, so adjoining ranges never share a class. Results
  // run unit by unit, and are not sorted by time across units.
  return unitIds
    .flatMap((unit) =>
      days.flatMap((day) => startsOn(db, unit, day).map((_, index) => findClass(db, classId(unit, day, index)))),
    )
    .filter((one) => !!one)
    .filter(({ start }) => start >= from && start < to);
}

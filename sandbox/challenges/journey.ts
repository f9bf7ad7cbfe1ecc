/*
 * Turns a percentage of a shared journey into a place on a route through seven cities. The line
 * for the map is encoded once, when the module loads, while milestones are built for each call
 * because their pictures need the caller's origin. Progress is shared equally between the legs,
 * whatever their length in kilometres.
 */
import type { Journey, Milestone } from '@/api/challenges/statsRecords';
import { photo } from '../media/addresses';

/**
 * Listed in the order of travel, which sets milestone ids and legs. The bends refer to these
 * names, so a renamed stop silently loses its bends.
 */
const stops: [name: string, latitude: number, longitude: number, ...text: string[]][] = [
  [
    'Stockholm',
    59.33,
    18.07,
    'Here it begins.',
    'Fourteen islands, and a start line by the water. The whole company sets off.',
  ],
  [
    'Copenhagen',
    55.68,
    12.57,
    'Across the strait.',
    'More bicycles than cars, and the first thousand weekly goals behind us.',
  ],
  [
    'Hamburg',
    53.55,
    9.99,
    'Down the Elbe.',
    'A harbour that never sleeps. Good company for those who train before dawn.',
  ],
  ['Amsterdam', 52.37, 4.9, 'Flat and fast.', 'No hills to blame here: this is where the week rockets take off.'],
  ['Paris', 48.86, 2.35, 'Half of the way.', 'Seventeen hundred steps lead up the tower. Take the stairs.'],
  ['Lyon', 45.76, 4.84, 'Between two rivers.', 'A rest day by the Rhône, with the Alps on the horizon.'],
  [
    'Barcelona',
    41.39,
    2.17,
    'The destination.',
    'The sea, at last. Whoever is left standing runs the last stretch along the beach.',
  ],
];

/** Where the road bends between two stops. */
const bends: [after: string, latitude: number, longitude: number][] = [
  ['Stockholm', 57.78, 14.16],
  ['Stockholm', 56.05, 12.7],
  ['Copenhagen', 54.79, 11.0],
  ['Hamburg', 53.08, 8.8],
  ['Hamburg', 52.22, 6.89],
  ['Amsterdam', 50.85, 4.35],
  ['Paris', 47.32, 5.04],
  ['Lyon', 43.84, 4.36],
  ['Lyon', 42.7, 2.9],
];

/**
 * Moves the sign into the lowest bit, then writes groups of five bits, lowest first, with 0x20
 * marking that more follow. For 100, rest is 200, which gives "gE"; -1 becomes 1 and gives "@".
 */
function encodeNumber(value: number): string {
  let rest = value < 0 ? ~(value << 1) : value << 1;
  let text = '';
  while (rest >= 0x20) {
    text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
    rest >>= 5;
  }
  return text + String.fromCharCode(rest + 63);
}

/** The Encoded Polyline Algorithm Format, of precision 5. */
function encodePath(points: [latitude: number, longitude: number][]): string {
  // Each point is written as its difference from the one before, and the first from zero.
  let [latitude, longitude] = [0, 0];
  return points
    .map((point) => {
      // Rounding comes before subtracting, so that errors do not add up along the route.
      const [lat, long] = point.map((degrees) => Math.round(degrees * 1e5)) as typeof point;
      const step = encodeNumber(lat - latitude) + encodeNumber(long - longitude);
      [latitude, longitude] = [lat, long];
      return step;
    })
    .join('');
}

/**
 * Bends follow their stop in listed order, so they too must be in order of travel.
 */
const path = encodePath(
  stops.flatMap(([name, latitude, longitude]) => [
    [latitude, longitude],
    ...bends.filter(([after]) => after === name).map(([, ...point]) => point),
  ]),
);

/** Pictures stand in the middle of a text here, so they need their whole address. */
const milestonesAt = (origin: string): Milestone[] =>
  stops.map(([name, latitude, longitude, ...paragraphs], index) => ({
    id: index + 1,
    name,
    latitude,
    longitude,
    description: `<img src="${origin}${photo('street', name.toLowerCase())}">${paragraphs.map((text) => `<p>${text}</p>`).join('')}`,
  }));

export function journeyAt(percent: number, origin: string): Journey {
  const milestones = milestonesAt(origin);
  const legs = milestones.length - 1;
  // At 100 percent the division gives 6, and the cap keeps it at leg 5, where there is still an
  // end milestone.
  const leg = Math.min(Math.floor((percent / 100) * legs), legs - 1);
  // Expects a percent from 0 to 100. At 25, leg is 1, Copenhagen to Hamburg, and 150 - 100 makes
  // it half done.
  const [start, end] = milestones.slice(leg) as [Milestone, Milestone];
  return {
    percent,
    milestones,
    current_leg: { start_milestone: start, end_milestone: end, percent: Math.round(percent * legs - leg * 100) },
    map_path: path,
  };
}

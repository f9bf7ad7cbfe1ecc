/*
 * Holds the gym chain's three centres and builds the details of one on request. Names and places
 * come from the centres list, phone and site from a second table under the same ids, and the days
 * of changed hours are reckoned from the database's current day.
 */
import type { CenterDetails } from '@/api/gym/centerQuery';
import type { Center } from '@/api/gym/centersQuery';
import { type Db, day } from '../core/db';
import { found } from '../core/refusal';

const center = (centerId: string, name: string, city: string, country: string): Center => ({
  centerId,
  name,
  webName: name,
  city,
  country,
  hasGt: true,
  hasBia: true,
  hasOutdoorRoom: false,
  hasPt: true,
  hasStartInstructor: true,
  hasStartPt: false,
  outdoorCenter: false,
  showInCenterSelection: true,
});

export const centers = [
  center('101', 'Old Town', 'Stockholm', 'SE'),
  center('204', 'Harbour', 'Oslo', 'NO'),
  center('307', 'Riverside', 'Vienna', 'AT'),
];

/**
 * A centre needs an entry here under its centerId, or detailsOf fails for it although the list
 * shows it.
 */
const contacts: Record<string, { phone: string; site: string }> = {
  '101': { phone: '+46 8 465 001 10', site: 'se/find-gym' },
  '204': { phone: '+47 21 09 87 60', site: 'no/find-centre' },
  '307': { phone: '+43 1 205 19 00', site: 'de/gyms' },
};

/**
 * Gives seven entries, Monday first: four equal weekdays, Friday, then Saturday and Sunday alike.
 */
const week = (weekdays: string, friday: string, weekend: string) => [
  ...Array.from({ length: 4 }, () => weekdays),
  friday,
  weekend,
  weekend,
];

/**
 * The address is made from the name, so "Old Town" gives old.town as its local part; replace with
 * a string changes just the first space.
 */
export function detailsOf(db: Db, centerId: string): CenterDetails {
  const { name } = found(
    centers.find((one) => one.centerId === centerId),
    'gym',
  );
  const { phone, site } = found(contacts[centerId], 'gym');
  return {
    webName: name,
    email: `${name.toLowerCase().replace(' ', '.')}@example.com`,
    phone,
    url: `/web/chain/${site}/`,
    timetables: [
      { name: 'Gym', days: week('05:30 - 23:00', '05:30 - 21:00', '08:00 - 20:00') },
      { name: 'Reception', days: week('08:00 - 20:00', '08:00 - 18:00', '10:00 - 15:00') },
    ],
    exceptions: [
      { date: day(db, 9), hours: '10:00 - 16:00' },
      { date: day(db, 23), hours: 'Closed' },
    ],
  };
}

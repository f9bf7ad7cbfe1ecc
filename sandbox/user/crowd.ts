/*
 * Makes up 250 members from nothing but their ids, so that none has to be stored. The id seeds the
 * random draws and also picks the names.
 */
import type { UserRecord } from '@/api/user/records';
import { seededRandom } from '../core/db';
import { portrait } from '../media/addresses';

const FIRST_ID = 900_001;
const SIZE = 250;

const women = [
  'Alva',
  'Birgit',
  'Clara',
  'Dagny',
  'Elsa',
  'Frida',
  'Greta',
  'Hilde',
  'Ida',
  'Julia',
  'Karin',
  'Linnea',
];
const men = [
  'Anton',
  'Bjarne',
  'Carl',
  'David',
  'Emil',
  'Fredrik',
  'Gustav',
  'Henrik',
  'Isak',
  'Johan',
  'Kasper',
  'Leo',
];
const surnames = [
  'Andersen',
  'Bergström',
  'Christensen',
  'Dahlgren',
  'Ekman',
  'Fischer',
  'Gran',
  'Holm',
  'Iversen',
  'Jansson',
  'Keller',
  'Lund',
  'Moen',
  'Nilsen',
  'Ottosson',
  'Persson',
  'Quist',
  'Rasmussen',
  'Sand',
  'Toivonen',
  'Ude',
];

/** Members who fill long lists. They are made up from their ids, have no account and train nothing. */
export const crowdIds: readonly number[] = Array.from({ length: SIZE }, (_, index) => FIRST_ID + index);

export function crowdDetails(id: number): Partial<UserRecord> & { email: string } {
  const index = id - FIRST_ID;
  // The draws must keep their order, gender before picture, or the same ids would turn into other
  // people.
  const random = seededRandom(String(id));
  const isWoman = random() < 0.5;
  // The length of one list serves both, so the two must stay equally long.
  const firstname = (isWoman ? women : men)[index % women.length] ?? '';
  // The surname moves on after every twelve ids. Index 13 gives Birgit or Bjarne Bergström. Twelve
  // first names times 21 surnames make 252 pairs, enough for 250 members without a repeated
  // username.
  const lastname = surnames[Math.floor(index / women.length) % surnames.length] ?? '';
  const username = `${firstname}${lastname}`.toLowerCase();
  const gender = isWoman ? 'female' : 'male';
  // Not everyone has set a picture.
  const image = random() < 0.85 ? portrait(username, gender) : null;
  return { id, email: `${username}@example.com`, username, firstname, lastname, gender, image };
}

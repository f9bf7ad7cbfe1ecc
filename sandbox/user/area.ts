/*
 * Fills the sandbox with its members and answers who is signed in. Seeding empties the list first,
 * because addMember appends to it, and then adds the demo member, the new one and the twelve
 * others, whose ids run from 3 to 14. The profile is put together from the stored user and, where
 * the query asks for it, from the diary.
 */
import type { Area } from '../core/area';
import { performedOf } from '../diary/entries';
import { renewZezoToken } from '../gamification/zezoTokens';
import { portrait } from '../media/addresses';
import { addMember, DEMO_ID, NEW_ID } from './members';

/** The other members, with ids from 3 on. They sign in as <first name>@example.com. */
const others = [
  ['Maja', 'Lindqvist', 'female'],
  ['Jonas', 'Eriksen', 'male'],
  ['Sara', 'Haddad', 'female'],
  ['Oskar', 'Nyman', 'male'],
  ['Ingrid', 'Solberg', 'female'],
  ['Luka', 'Horvat', 'male'],
  ['Aino', 'Korhonen', 'female'],
  ['Felix', 'Brandt', 'male'],
  ['Freja', 'Madsen', 'female'],
  ['Samir', 'Rahimi', 'male'],
  ['Elin', 'Åberg', 'female'],
  ['Tomas', 'Vik', 'male'],
] as const;

export const userArea: Area = {
  seed(db) {
    db.members = [];
    const { user } = addMember(db, {
      id: DEMO_ID,
      email: 'demo@example.com',
      username: 'alexberg',
      firstname: 'Alex',
      lastname: 'Berg',
      image: portrait('alex', 'female'),
      birth_date: '1991-04-17',
      gender: 'female',
      country: 'SE',
    });
    // addMember returns the very object that it stored, so these changes reach the database.
    user.preferences.length = 172;
    user.zezo.gamified = true;

    addMember(db, { id: NEW_ID, email: 'new@example.com', username: 'kimdahl', firstname: 'Kim', lastname: 'Dahl' });

    for (const [index, [firstname, lastname, gender]] of others.entries()) {
      const username = firstname.toLowerCase();
      const image = portrait(username, gender);
      addMember(db, {
        id: NEW_ID + 1 + index,
        email: `${username}@example.com`,
        username,
        firstname,
        lastname,
        gender,
        image,
      });
    }
  },

  api(api) {
    api.get('v3/user/me', ({ db, me, query }) => {
      // Comes before the user is copied into the answer, which would otherwise miss what this
      // changes.
      renewZezoToken(db, me);
      // This is written to the stored user, so it outlasts the request.
      if (query.flag('enable_gamification')) me.user.zezo.gamified = true;
      // The last entry listed gives the rank. Without the flag or an entry it stays undefined, and
      // JSON leaves such a field out.
      const rank = query.flag('padelrank') ? performedOf(db, me.user.id, 'padelrank').at(-1)?.rank : undefined;
      const workouts = performedOf(db, me.user.id, 'workout').length;
      const statistic_summary = query.flag('stats') ? { workouts } : undefined;
      return { user: { ...me.user, padelrank: rank ? { rank } : undefined, statistic_summary } };
    });
  },
};

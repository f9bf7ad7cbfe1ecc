/*
 * Lets a member connect a gym and then import past visits from it. Connecting notes the gym on the
 * user and puts the member on the awaitedImports list; the next import finds them there, writes
 * two workouts to the diary and takes them off again. An import without a new connection therefore
 * brings nothing.
 */
import type { GymConnection, ImportCounts } from '@/api/imports/records';
import { issueBrpCredentials } from '../booking/customers';
import type { Area } from '../core/area';
import { day } from '../core/db';
import { found, refuse } from '../core/refusal';
import { addEntry } from '../diary/entries';
import { workoutOf } from '../diary/workouts';
import { DEMO_PASSWORD } from '../members/members';

declare module '../core/db' {
  interface Db {
    /** The members who have connected a gym since their last import. */
    awaitedImports: number[];
  }
}

const gyms = [
  { id: 37, name: 'Sorvik', booksWithBrp: true },
  { id: 12, name: 'Harbour Studio', booksWithBrp: false },
];

export const importsArea: Area = {
  hints: [`A gym's own login takes any user name with the password ${DEMO_PASSWORD}.`],

  seed(db) {
    db.awaitedImports = [];
  },

  api(api) {
    api.post('v3/importlocation/:id/connect', ({ db, me, params, form }): GymConnection => {
      const { id, name, booksWithBrp } = found(
        gyms.find((gym) => gym.id === params.number('id')),
        'gym',
      );
      form.text('username');
      if (form.text('password') !== DEMO_PASSWORD) refuse(400, 5002, 'Wrong user name or password');
      const connected = me.user.import_locations ?? [];
      // Connecting the same gym again adds neither a second entry nor another import.
      if (!connected.some((gym) => gym.id === id)) {
        me.user.import_locations = [...connected, { id, name }];
        db.awaitedImports.push(me.user.id);
      }
      // Outside the test above, so a member who connects again still gets credentials for a gym
      // that books with BRP.
      return booksWithBrp ? { brp: issueBrpCredentials(db, me) } : {};
    });

    // A gym that has just been connected has two visits to hand over.
    api.post('v3/import', ({ db, me }): ImportCounts => {
      // Negative offsets lie in the past: the visits were 12 and 19 days ago. Two gyms connected
      // before one import still give two visits, since the list is just searched for the member.
      const visits = db.awaitedImports.includes(me.user.id) ? [-12, -19] : [];
      db.awaitedImports = db.awaitedImports.filter((id) => id !== me.user.id);
      for (const daysAhead of visits) {
        const visit = workoutOf('Indoor cycling', { date: day(db, daysAhead), duration: 2700, import_source: 'gym' });
        addEntry(db, me.user.id, 'workout', visit);
      }
      return {
        imported_workouts_count: visits.length,
        imported_step_notations_count: 0,
        imported_weight_notations_count: 0,
      };
    });
  },
};

/*
 * Lets a member connect a gym with a login, and fetch what the connected gyms and services have
 * waiting. The routes and pages for other services are hooked in from the connections module, and
 * all of them share one waiting list.
 */
import type { GymConnection } from '@/api/me/importRecords';
import { issueBrpCredentials } from '../booking/customers';
import type { Area } from '../core/area';
import { found, refuse } from '../core/refusal';
import { DEMO_ID, DEMO_PASSWORD, findMember } from '../user/members';
import { awaitImport, importAwaited } from './awaited';
import { connectFitbit, connectionRoutes, connectPages } from './connections';

const gyms = [
  { id: 37, name: 'Sorvik', booksWithBrp: true },
  { id: 12, name: 'Harbour Studio', booksWithBrp: false },
];

export const connectionsArea: Area = {
  hints: [
    `A gym's own login takes any user name with the password ${DEMO_PASSWORD}.`,
    'The iPhone of ?os=ios sends its steps once Apple Health is connected.',
  ],

  // The demo member has to exist by now, so the members must be seeded before this area.
  seed(db) {
    db.awaitedImports = [];
    connectFitbit(found(findMember(db, DEMO_ID), 'demo member').user);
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
      // A gym is listed and its workouts queued only on the first connection. Connecting again
      // adds nothing, yet still answers with credentials where the gym uses BRP.
      if (!connected.some((gym) => gym.id === id)) {
        me.user.import_locations = [...connected, { id, name }];
        awaitImport(db, { userId: me.user.id, source: 'gym', kinds: ['workouts'] });
      }
      return booksWithBrp ? { brp: issueBrpCredentials(db, me) } : {};
    });

    api.post('v3/import', ({ db, me }) => importAwaited(db, me.user.id));

    connectionRoutes(api);
  },

  web: connectPages,
};

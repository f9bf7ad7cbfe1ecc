import { randomUUID } from 'node:crypto';
import type { GymConnection, ImportCounts } from '@/api/imports/records';
import type { Area } from '../core/area';
import { day } from '../core/db';
import { found, refuse } from '../core/refusal';
import { DEMO_PASSWORD } from '../members/members';

const gyms = [
  { id: 37, name: 'Sorvik', booksWithBrp: true },
  { id: 12, name: 'Harbour Studio', booksWithBrp: false },
];

export const importsArea: Area = {
  hints: [`A gym's own login takes any user name with the password ${DEMO_PASSWORD}.`],

  api(api) {
    api.post('v3/importlocation/:id/connect', ({ db, me, params, form }): GymConnection => {
      const { id, name, booksWithBrp } = found(
        gyms.find((gym) => gym.id === params.number('id')),
        'gym',
      );
      form.text('username');
      if (form.text('password') !== DEMO_PASSWORD) refuse(400, 5002, 'Wrong user name or password');
      const connected = me.user.import_locations ?? [];
      if (!connected.some((gym) => gym.id === id)) me.user.import_locations = [...connected, { id, name }];
      const brp = { customer_id: 7000 + me.user.id, access_token: `brp-${randomUUID()}`, expire_date: day(db, 30) };
      return booksWithBrp ? { brp } : {};
    });

    api.post(
      'v3/import',
      (): ImportCounts => ({
        imported_workouts_count: 0,
        imported_step_notations_count: 0,
        imported_weight_notations_count: 0,
      }),
    );
  },
};

/*
 * Serves the member's own profile and the changes made to it: preferences, picture, push token and
 * deletion. The routes write straight to the member's record in the db. Deletion overwrites that
 * record rather than removing it.
 */
import { randomUUID } from 'node:crypto';
import type { Preference, UserProfile } from '@/api/user/records';
import type { Area } from '../core/area';
import { day } from '../core/db';
import { found, refuse } from '../core/refusal';
import { storeUpload } from '../media/addresses';
import { DEMO_ID, findMember } from '../user/members';
import { demoHealthProfile } from './healthProfile';
import { addPages } from './pages';
import { savePreferences } from './preferences';

const marvo = {
  connected: true,
  booking_url: '/web/booking-app',
  android_download_url: '/web/booking-app',
  ios_download_url: '/web/booking-app',
  association: { brp: true, support_url: '/web/association-support' },
};

export const settingsArea: Area = {
  seed(db) {
    // The demo member must be in the db by now, so the members have to be seeded before this area.
    const { user } = found(findMember(db, DEMO_ID), 'demo member');
    Object.assign(user, { healthprofile: demoHealthProfile, created_at: day(db, -412) });
    // The spread keeps the connections that the member already has and replaces only marvo.
    user.external_connections = { ...user.external_connections, marvo };
  },

  web: addPages,

  api(api) {
    api.get('v5/user/me/profile', ({ me }): UserProfile => ({ user: me.user }));

    api.post('v3/user/me/preferences', ({ me, form }) => {
      savePreferences(me.user, form.json<Preference[]>('preferences'));
    });

    api.post('v3/user/me/profileimage', ({ db, me, form }) => {
      form.text('image_type');
      me.user.image = storeUpload(db, form.text('base64_string'));
    });

    api.post('v3/user/me/pushtoken', ({ me, form }) => {
      // Checked before the token is stored, so a refused platform leaves the old token in place.
      if (!['android_fcm', 'ios_v3'].includes(form.text('platform'))) refuse(400, 1, 'Unknown platform');
      me.pushToken = form.text('pushtoken');
    });

    // The record stays, without its person, since other members' feeds and chats point to it.
    api.delete('v3/user/me', ({ db, me }) => {
      db.grants = db.grants.filter(({ memberId }) => memberId !== me.user.id);
      const name = randomUUID();
      // One random value serves as both username and email, which keeps former members distinct
      // from each other.
      Object.assign(me.user, { username: name, email: name, firstname: 'Former', lastname: 'member', image: null });
      me.user.zezo.token = randomUUID();
      // Overwrites the old password, so it no longer matches this record.
      me.password = randomUUID();
    });
  },
};

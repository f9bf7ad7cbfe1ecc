/*
 * Redeems codes that open a shop or enter a member into a team challenge. Every use is recorded
 * for each member, and that record is what refuses a second try.
 */
import type { CodeConnection, CodeRedemption } from '@/api/settings/codeRecords';
import { enterTeam } from '../challenges/challenges';
import type { Area } from '../core/area';
import { refuse } from '../core/refusal';
import { addUserShop } from '../shop/shopRoutes';

declare module '../core/db' {
  interface Db {
    redeemedCodes: { memberId: number; code: string }[];
  }
}

/**
 * Keys must be in capitals, because the route converts the input before the lookup. An empty list,
 * as for WELCOME, is a valid code that connects to nothing.
 */
const codes = new Map<string, CodeConnection[]>([
  ['STUDIO', [{ type: 'shop_code', name: 'Harbour Studio channel access code', shop_id: 1 }]],
  ['SPRING', [{ type: 'shop_code', name: 'Spring offer', shop_id: 2 }]],
  [
    'TEAM',
    [
      { type: 'company_challenge', name: 'Step into spring' },
      { type: 'company_challenge_team', name: 'Early Birds' },
    ],
  ],
  [
    'RELAY',
    [
      { type: 'company_challenge', name: 'Midsummer relay' },
      { type: 'company_challenge_team', name: 'Team Baton' },
    ],
  ],
  ['RUN&LIFT+10%', [{ type: 'socialgroup', name: 'Run and lift' }]],
  ['WELCOME', []],
]);

export const codesArea: Area = {
  hints: [`Codes to redeem, once for each member: ${[...codes.keys()].join(', ')}. EXPIRED is refused.`],

  seed(db) {
    db.redeemedCodes = [];
  },

  api(api) {
    api.post('v3/user/me/code', ({ db, me, form }): CodeRedemption => {
      const code = form.text('code').toUpperCase();
      const isUsed = db.redeemedCodes.some((used) => used.memberId === me.user.id && used.code === code);
      // EXPIRED has no entry in the map; without this test it would get the 404 below.
      if (isUsed || code === 'EXPIRED') refuse(400, 400, 'The code has been used or has expired');
      const connections = codes.get(code) ?? refuse(404, 2044, 'No such code');
      // Stands after both refusals, so a failed try does not use up the code.
      db.redeemedCodes.push({ memberId: me.user.id, code });
      for (const { shop_id } of connections) if (shop_id) addUserShop(db, me.user.id, shop_id);
      const [challenge, team] = ['company_challenge', 'company_challenge_team'].map(
        (type) => connections.find((one) => one.type === type)?.name,
      );
      // Needs both names: STUDIO has neither and skips this, TEAM enters "Early Birds" in "Step
      // into spring".
      if (challenge && team) enterTeam(db, me.user.id, challenge, team);
      return { code_activated: true, connections };
    });
  },
};

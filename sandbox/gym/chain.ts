/*
 * Answers for the gym chain's member system: the member's record there, a sign-on token for its
 * web pages, and the list of centres over GraphQL. Nothing is stored here; the record is worked
 * out from the user at each request, and userCenters gives the same list whatever externalId it
 * gets.
 */
import type { FendraUserRecord } from '@/api/gym/FendraService';
import type { Area } from '../core/area';
import { externalIdOf, NEW_ID } from '../user/members';
import { centers } from './centers';
import { addPages, signOnTokenOf } from './chainPages';

const online = { product: { globalId: 'ONLINE_DIGITAL_MEMBERSHIP', name: 'Online' } };
const allGyms = { product: { globalId: 'ALL_GYMS', name: 'All gyms, 12 months' } };
const trainer = { product: { globalId: 'PT_MONTHLY', name: 'Personal trainer, once a month' } };

/** The gym chain's member system. The demo member trains in Oslo; the new one is a member online only. */
export const gymChainArea: Area = {
  api(api) {
    api.get('v3/fendra/user/me', ({ me: { user } }): FendraUserRecord => {
      // Decides the shape of the whole record: the new member gets centre 0, no phone number and a
      // single subscription object, everyone else centre 204, a number and an array of two.
      // Clients thus meet both forms of "subscription".
      const isOnline = user.id === NEW_ID;
      const home = isOnline ? 0 : 204;
      return {
        id: `${home}p${externalIdOf(user.id)}`,
        person: { personId: { center: home } },
        personTypeAndStatus: { personStatus: 'ACTIVE' },
        personCommunication: { email: user.email, mobilePhoneNumber: isOnline ? null : '+46 70 174 06 05' },
        subscriptions: { subscription: isOnline ? online : [allGyms, trainer] },
      };
    });

    api.get('v3/fendra/user/sso', ({ me }) => ({ sso_token: signOnTokenOf(me) }));
  },

  web: addPages,

  graphql: {
    chain: {
      typeDefs: `
        type Center {
          centerId: String! name: String! webName: String! city: String! country: String!
          hasGt: Boolean! hasBia: Boolean! hasOutdoorRoom: Boolean! hasPt: Boolean! hasStartInstructor: Boolean!
          hasStartPt: Boolean! outdoorCenter: Boolean! showInCenterSelection: Boolean!
        }
        extend type Query { userCenters(externalId: Int!): [Center!] }`,
      resolvers: { Query: { userCenters: () => centers } },
    },
  },
};

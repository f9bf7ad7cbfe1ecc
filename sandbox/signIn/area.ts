/*
 * Connects the sign-in routes to the functions that find members and grant tokens. Every way in
 * follows the same path: a member is found or created, and grantTokens makes tokens for that
 * member's id. Only a refresh differs, since it trades an old token through rotateTokens. The seed
 * sets up the state on which these steps depend, and must run before any request.
 */
import { type Area, bare, type OpenCall } from '../core/area';
import { refuse } from '../core/refusal';
import { DEMO_ID, memberNamed, NEW_ID } from '../user/members';
import { gymRefusals, memberByIdentity, memberByPassword, register } from './accounts';
import { associationIdIn, associations, memberCodeIn, seedMemberCodes } from './associations';
import { addBrekkoIdPages, linkBrekkoId, redeemAuthorizationCode } from './brekkoId';
import { grantTokens, rotateTokens } from './tokens';

/**
 * Missing fields become empty strings, so they go through the same checks as wrong ones.
 */
const passwordGrant = ({ db, query }: OpenCall) =>
  grantTokens(db, memberByPassword(db, query.optional('username') ?? '', query.optional('password') ?? '').user.id);

function grant(call: OpenCall) {
  const { db, query } = call;
  switch (query.text('grant_type')) {
    case 'password':
      return passwordGrant(call);
    case 'refresh_token':
      return rotateTokens(db, query.text('refresh_token'));
    case 'authorization_code':
      // The redirect address is handed over along with the code, so redeemAuthorizationCode has
      // both when it names the member.
      return grantTokens(db, redeemAuthorizationCode(db, query.text('code'), query.text('redirect_uri')));
    default:
      return refuse(400, 1, 'Unknown grant type');
  }
}

function requestNewPassword({ db, query }: OpenCall): void {
  // An unknown address is refused, and a known one gets a plain success. Nothing is stored, and
  // the old password keeps working.
  if (!memberNamed(db, query.text('email'))) refuse(400, 12, 'No such user');
}

export const signInArea: Area = {
  hints: [
    'Marvo: sign up at Marvo Björkvik with the member code MEMBER1, MEMBER2 or MEMBER3. USED has been used.',
    'Facebook and Apple know no account until you have signed up with them.',
    `A gym's refusals of a sign-in: log in as <code>@example.com, with one of the codes ${gymRefusals.join(', ')}.`,
  ],

  // The tables are emptied before any Brekko ID is linked. The last step walks through db.members,
  // so the members have to be seeded before this runs.
  seed(db) {
    db.grants = [];
    db.outsideIdentities = {};
    db.authorizationCodes = {};
    seedMemberCodes(db);
    // The other members have no Brekko ID yet, and are asked to link one.
    db.members.filter(({ user }) => user.id === DEMO_ID || user.id === NEW_ID).forEach(linkBrekkoId);
  },

  api({ open }) {
    open.post('v3/oauth/token', (call) => bare(grant(call)));
    open.post('v3/oauth/marvosignin', (call) => {
      // The association is read first, so a problem with it comes up before the password is looked
      // at.
      associationIdIn(call.query);
      return bare(passwordGrant(call));
    });
    // This finds a member who is already linked and never creates one. A first-time user has to go
    // through the register route.
    open.post('v3/facebooklogin', ({ db, query }) => {
      query.number('expires');
      return bare(grantTokens(db, memberByIdentity(db, query.text('access_token')).user.id));
    });
    open.post('v3/oauth/applesignin', ({ db, query }) =>
      bare(grantTokens(db, memberByIdentity(db, query.text('identity_token')).user.id)),
    );
    // A new member gets tokens at once and needn't sign in after signing up.
    open.post('v3/user/register', (call) => ({ token: grantTokens(call.db, register(call).user.id) }));

    open.post('v3/user/requestnewpassword', requestNewPassword);
    open.post('v3/marvo/user/requestnewpassword', (call) => {
      associationIdIn(call.query);
      requestNewPassword(call);
    });

    open.get('v3/marvo/associations', () => ({ associations }));
    // void drops the code that was found, so the caller learns only whether it was accepted.
    // Marking it as used is left to register.
    open.post('v3/marvo/user/code', ({ db, query }) => void memberCodeIn(db, query));
  },

  web: addBrekkoIdPages,
};

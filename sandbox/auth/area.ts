import { type Area, bare, type OpenCall } from '../core/area';
import { refuse } from '../core/refusal';
import { memberNamed } from '../members/members';
import { grantTokens, rotateTokens } from './tokens';

function passwordGrant({ db, query }: OpenCall) {
  const member = memberNamed(db, query.text('username')) ?? refuse(400, 5001, 'No such user');
  if (member.password !== query.text('password')) refuse(400, 5002, 'Wrong password');
  return grantTokens(db, member.user.id);
}

export const authArea: Area = {
  seed(db) {
    db.grants = [];
  },

  api({ open }) {
    open.post('v3/oauth/token', (call) => {
      const grantType = call.query.text('grant_type');
      if (grantType === 'password') return bare(passwordGrant(call));
      if (grantType === 'refresh_token') return bare(rotateTokens(call.db, call.query.text('refresh_token')));
      return refuse(400, 1, 'Unknown grant type');
    });

    open.post('v3/oauth/marvosignin', (call) => {
      call.query.number('association_id');
      return bare(passwordGrant(call));
    });
  },
};

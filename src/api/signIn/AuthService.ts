/*
 * Builds the requests for signing in, renewing tokens, registering, and getting by without a
 * password. The calls that should end in tokens go through `tokenRequest`, and since the tokens
 * can lie at different depths of the reply, `tokensIn` in the records is what finds them. The
 * others are plain commands, apart from the list of associations, whose ids the Marvo calls take
 * as `association_id`. What they all share is `beforeSignIn`, which marks a request as one made
 * without a session.
 */
import { type Fields, type Path, path } from '../encoding';
import type { TimeLimit } from '../fetchText';
import { bareRequest, command, request } from '../request';
import { listOf } from '../shape';
import { type AssociationEntry, associationShape, type Registration, type TokenReply } from './records';

export const BREKKO_ID_REDIRECT = 'http://BREKKOID_LOGIN_OK';

const beforeSignIn = (params?: Fields) => ({ params, unauthorized: true, headers: { Accept: 'application/json' } });

/**
 * The shape asks for no more than a record, because a sign-in and a registration put their tokens
 * in different places. A reply without any `access_token` therefore fits too, and `tokensIn` gives
 * undefined for it.
 */
const tokenRequest = (type: string, at: Path, params: Fields, limit?: TimeLimit) =>
  bareRequest<TokenReply>(type, 'post', at, { ...beforeSignIn(params), shape: 'record', limit });

export const AuthService = {
  login: (username: string, password: string) =>
    tokenRequest('AUTH_LOGIN', path`v3/oauth/token`, { grant_type: 'password', username, password }),

  loginMarvo: (username: string, password: string, association_id: number | undefined) =>
    tokenRequest('AUTH_LOGIN', path`v3/oauth/marvosignin`, { username, password, association_id }),

  loginFacebook: (access_token: string, expires: number) =>
    tokenRequest('AUTH_LOGIN', path`v3/facebooklogin`, { grant_type: 'password', access_token, expires }),

  loginApple: (identity_token: string) => tokenRequest('AUTH_LOGIN', path`v3/oauth/applesignin`, { identity_token }),

  // OAuth wants the same `redirect_uri` here as the one the code was requested with, so the page
  // that opens the sign-in must use this constant as well.
  loginAuthCode: (code: string) =>
    tokenRequest('AUTH_LOGIN', path`v3/oauth/token`, {
      grant_type: 'authorization_code',
      code,
      redirect_uri: BREKKO_ID_REDIRECT,
    }),

  // The one call here that sets a time limit of its own.
  refresh: (refresh_token: string) =>
    tokenRequest('AUTH_REFRESH', path`v3/oauth/token`, { grant_type: 'refresh_token', refresh_token }, 'renewal'),

  // The key decides, not its value: with a `password` key the email doubles as the username, while
  // Facebook and Apple registrations ask the service to fill one in.
  register: (details: Registration) =>
    tokenRequest(
      'AUTH_REGISTER',
      path`v3/user/register`,
      'password' in details ? { username: details.email, ...details } : { ...details, autofill_username: true },
    ),

  signupCode: (code: string, association_id: number) =>
    command('AUTH_SIGNUP_CODE', 'post', path`v3/marvo/user/code`, beforeSignIn({ code, association_id })),

  forgotPassword: (email: string) =>
    command('AUTH_FORGOT_PASSWORD', 'post', path`v3/user/requestnewpassword`, beforeSignIn({ email })),

  forgotPasswordMarvo: (email: string, association_id: number | undefined) =>
    command(
      'AUTH_FORGOT_PASSWORD',
      'post',
      path`v3/marvo/user/requestnewpassword`,
      beforeSignIn({ email, association_id }),
    ),

  getMarvoAssociations: () =>
    request<{ associations: AssociationEntry[] }>('GET_MARVO_ASSOCIATIONS', 'get', path`v3/marvo/associations`, {
      ...beforeSignIn(),
      shape: { associations: listOf(associationShape) },
    }),
};

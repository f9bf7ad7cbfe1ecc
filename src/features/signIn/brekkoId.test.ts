/*
 * Checks how the addresses that end a Brekko ID page are read. Signing in accepts them in
 * capitals, linking does not, and a broken escape yields an empty error instead of an exception.
 */
import { connectEnding, signInEnding } from './brekkoId';

test.each([
  ['HTTP://BREKKOID_LOGIN_OK/?code=aB1&status=created', { code: 'aB1', created: true }],
  ['http://brekkoid_login_ok?code=aB1', { code: 'aB1', created: false }],
  ['http://brekkoid_login_ok?code=%E0%A4%A', { error: '' }],
  ['http://brekkoid_login_failed?error=No%20luck&x=1', { error: 'No luck' }],
  ['http://brekkoid_login_failed', { error: '' }],
  ['https://example.com/?next=http://brekkoid_login_ok?code=1', undefined],
])('a sign-in that goes to %s ends as %j', (address, ending) => expect(signInEnding(address)).toEqual(ending));

// The error of a link runs to the end of the address, "&" included, whereas that of a sign-in
// stops at the first one.
test.each([
  ['http://brekkoid_auth_ok/', { connected: true, error: '' }],
  ['HTTP://BREKKOID_AUTH_OK/', undefined],
  ['http://brekkoid_auth_failed?error=Taken%20&%20locked', { connected: false, error: 'Taken & locked' }],
  ['http://brekkoid_auth_failed?error=%E0%A4%A', { connected: false, error: '' }],
])('a link that goes to %s ends as %j', (address, ending) => expect(connectEnding(address)).toEqual(ending));

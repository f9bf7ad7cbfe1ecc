import * as Apple from 'expo-apple-authentication';

export interface AppleIdentity {
  token: string;
  /** Apple tells the name once, at the first sign-in, and only if the member allows it. */
  givenName?: string;
  familyName?: string;
}

/** Null when the member cancels or the request fails. */
export async function requestAppleIdentity(scopes: ('email' | 'fullName')[]): Promise<AppleIdentity | null> {
  const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
  const requestedScopes = scopes.map((scope) => (scope === 'email' ? EMAIL : FULL_NAME));
  const credential = await Apple.signInAsync({ requestedScopes }).catch(() => null);
  if (!credential?.identityToken) return null;
  const { givenName, familyName } = credential.fullName ?? {};
  return { token: credential.identityToken, givenName: givenName ?? undefined, familyName: familyName ?? undefined };
}

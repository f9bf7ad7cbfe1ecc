import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AccessToken, GraphRequest, GraphRequestManager, LoginManager, Settings } from 'react-native-fbsdk-next';

export interface FacebookAccount {
  id: string;
  /** Empty when the member does not share one. */
  email: string;
  token: string;
  /** Milliseconds since the epoch. */
  expires: number;
}

const readProfile = (fields: string) =>
  new Promise<Record<string, unknown> | undefined>((resolve) => {
    const request = new GraphRequest(`/me?fields=${fields}`, undefined, (error, profile) =>
      resolve(error ? undefined : profile),
    );
    new GraphRequestManager().addRequest(request).start();
  });

async function logIn(fields: string): Promise<FacebookAccount | null> {
  try {
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    const access = isCancelled ? null : await AccessToken.getCurrentAccessToken();
    const profile = access && (await readProfile(fields));
    if (!access || !profile) return null;
    return {
      id: String(profile.id),
      email: String(profile.email ?? ''),
      token: access.accessToken,
      expires: access.expirationTime,
    };
  } finally {
    // Left on the phone, the token would outlive the member's sign-out. For the service it stays good.
    LoginManager.logOut();
  }
}

/**
 * Null when the member cancels or a step fails. "unavailable" in a build without a Facebook app, and on iPhones for
 * members who won't be tracked: there the library then gives a token that reads no profile.
 */
export async function requestFacebookAccount(
  appId: string,
  fields: string,
): Promise<FacebookAccount | 'unavailable' | null> {
  if (!appId) return 'unavailable';
  try {
    if (!(await requestTrackingPermissionsAsync()).granted) return 'unavailable';
    // Started only now, so that Facebook hears nothing of members who never press its button.
    Settings.initializeSDK();
    return await logIn(fields);
  } catch {
    return null;
  }
}

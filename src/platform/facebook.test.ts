/*
 * Runs requestFacebookAccount against a fake phone whose state sits in mockPhone. Each row changes
 * one condition, then checks the account returned, how often the SDK was started, and that no
 * token is left. The first two rows must end before the SDK starts, hence their 0.
 */
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { requestFacebookAccount } from './facebook';

type Answer = (error: object | null, profile?: object) => void;

const mockPhone = { starts: 0, isCancelled: true, profile: null as object | null, token: '' };

jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: jest.fn() }));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK: () => mockPhone.starts++ },
  LoginManager: {
    async logInWithPermissions() {
      // A token appears only after a login that was not cancelled, so the empty token at the end
      // proves that logOut ran.
      if (!mockPhone.isCancelled) mockPhone.token = 'secret';
      return mockPhone;
    },
    logOut() {
      mockPhone.token = '';
    },
  },
  AccessToken: { getCurrentAccessToken: async () => ({ accessToken: mockPhone.token, expirationTime: 9 }) },
  GraphRequest: function GraphRequest(this: object, _path: string, _config: undefined, answer: Answer) {
    Object.assign(this, { answer });
  },
  GraphRequestManager: class {
    addRequest({ answer }: { answer: Answer }) {
      // By then the token must still be there.
      const send = () => (mockPhone.token && mockPhone.profile ? answer(null, mockPhone.profile) : answer({}));
      // The answer comes a timer later. A logOut that did not wait for the profile would empty the
      // token first, and the last row would get null.
      return { start: () => setTimeout(send) };
    }
  },
}));

test.each([
  ['in a build without its app', { appId: '' }, 'unavailable', 0],
  ['for a member who refuses to be tracked', { granted: false }, 'unavailable', 0],
  ['for one who cancels', { isCancelled: true }, null, 1],
  ['for one whose profile fails', { profile: null }, null, 1],
  ['for one who goes through with it', {}, { id: '7', email: '', token: 'secret', expires: 9 }, 1],
])('Facebook %s leaves no token on the phone', async (_, course, account, starts) => {
  // appId and granted steer the call itself; what is left of the row, such as isCancelled,
  // overwrites the fake phone's state.
  const { appId, granted, ...answers } = { appId: '5551', granted: true, ...course };
  Object.assign(mockPhone, { starts: 0, isCancelled: false, profile: { id: 7 } }, answers);
  jest.mocked(requestTrackingPermissionsAsync).mockResolvedValue({ granted } as never);
  expect(await requestFacebookAccount(appId, 'name')).toEqual(account);
  expect(mockPhone).toMatchObject({ starts, token: '' });
});

import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { requestFacebookAccount } from './facebook';

const mockStart = jest.fn();

jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: jest.fn() }));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK: () => mockStart() },
  LoginManager: { logInWithPermissions: async () => ({ isCancelled: true }) },
}));

test.each([
  ['in a build without its app', '', true, 'unavailable', 0],
  ['for a member who refuses to be tracked', '5551', false, 'unavailable', 0],
  ['for one who cancels', '5551', true, null, 1],
])('Facebook %s', async (_, appId, granted, account, starts) => {
  jest.mocked(requestTrackingPermissionsAsync).mockResolvedValue({ granted } as never);
  expect(await requestFacebookAccount(appId, 'name')).toBe(account);
  expect(mockStart).toHaveBeenCalledTimes(starts);
});

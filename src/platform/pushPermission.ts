import * as Application from 'expo-application';
import type { NotificationPermissionsStatus } from 'expo-notifications';
import { Platform } from 'react-native';
import { pushLibrary } from './pushLibrary';

/** What iOS lets the app do, or nothing when it does not tell. */
async function iosPermissions(): Promise<NotificationPermissionsStatus['ios']> {
  try {
    const { getPermissionsAsync } = await pushLibrary();
    return (await getPermissionsAsync()).ios;
  } catch {
    return undefined;
  }
}

/** Whether iOS lets the app show an alert, play a sound or set a badge. True when it does not tell. */
export async function hasPushPermission(): Promise<boolean> {
  const ios = await iosPermissions();
  return !ios || !!(ios.allowsAlert || ios.allowsSound || ios.allowsBadge);
}

/** Whether iOS keeps the app's notifications out of its notification centre, and the member has yet to be asked. */
export async function pushReminder(): Promise<{ isOff: boolean; canAsk: boolean }> {
  const ios = await iosPermissions();
  const NOT_DETERMINED = 0;
  return { isOff: ios?.allowsDisplayInNotificationCenter === false, canAsk: ios?.status === NOT_DETERMINED };
}

export async function requestPushPermission(): Promise<void> {
  const { requestPermissionsAsync, setNotificationChannelAsync, AndroidImportance } = await pushLibrary();
  // Android asks only once there is a channel. It shows the name in its settings.
  if (Platform.OS === 'android') {
    const name = Application.applicationName ?? 'Notifications';
    await setNotificationChannelAsync('default', { name, importance: AndroidImportance.HIGH });
  }
  await requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } }).catch(() => {});
}

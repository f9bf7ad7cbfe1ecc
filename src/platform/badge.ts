import { Platform } from 'react-native';
import { pushLibrary } from './pushLibrary';

let shown = 0;

/** Sets the number on the app's icon; 0 removes it. */
export async function setBadgeCount(count: number): Promise<void> {
  // On Android 0 also takes away all notifications, and a start has counted nothing yet.
  if (Platform.OS === 'android' && count === shown) return;
  shown = count;
  const { setBadgeCountAsync } = await pushLibrary();
  // Refused without the member's permission, and by launchers that have no badges.
  await setBadgeCountAsync(count).catch(() => {});
}

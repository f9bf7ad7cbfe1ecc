import { Platform } from 'react-native';
import { reportError } from './reports';

const MAX_BYTES = 200 * 1024 * 1024;

/** For a start: once there is a player, it is too late. Only Android's players use the cache. */
export async function boundVideoCache(): Promise<void> {
  if (Platform.OS !== 'android') return;
  const { setVideoCacheSizeAsync } = await import('expo-video');
  await setVideoCacheSizeAsync(MAX_BYTES).catch((error) => reportError('Could not bound the cache of videos', error));
}

export async function clearVideoCache(): Promise<void> {
  if (Platform.OS === 'android') await (await import('expo-video')).clearVideoCacheAsync();
}

import { Image } from 'expo-image';
import { clearVideoCache } from './videoCache';

/** Where the photo picker and the photo editor leave their copies. */
const PHOTO_FOLDERS = ['ImagePicker', 'ImageManipulator'];

/** Removes cached pictures and videos, and copies of the photos that were picked. */
export async function eraseMemberFiles(): Promise<void> {
  const { Directory, Paths } = await import('expo-file-system');
  for (const name of PHOTO_FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache(), clearVideoCache()]);
}

import { Image } from 'expo-image';
import { clearVideoCache } from './videoCache';

/** Where the documents that were read are kept. */
export const DOCUMENT_FOLDER = 'Documents';

/** Also where the photo picker and the photo editor leave their copies. */
const FOLDERS = ['ImagePicker', 'ImageManipulator', DOCUMENT_FOLDER];

/** Removes cached pictures, videos and documents, and copies of the photos that were picked. */
export async function eraseMemberFiles(): Promise<void> {
  const { Directory, Paths } = await import('expo-file-system');
  for (const name of FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache(), clearVideoCache()]);
}

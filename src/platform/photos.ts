import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { type PhotoWish, photoFit, type Size } from '@/lib/photoFit';

const MENU_LEAVES_MS = 600;
/** Some phones take pictures that would not fit into the app's memory. */
const READABLE = { maxWidth: 4096, maxHeight: 4096 };

export type PhotoSource = 'camera' | 'library';

export interface Photo extends Size {
  /** The bytes of a JPEG, as base64. */
  data: string;
}

async function erase(uri: string): Promise<void> {
  const { File } = await import('expo-file-system');
  new File(uri).delete();
}

/** Lets the member take or choose a photo. Null when they cancel; rejects when it cannot be had or read. */
export async function pickPhoto(source: PhotoSource, wish: PhotoWish): Promise<Photo | null> {
  // iOS cannot present the picker from a screen that is leaving, as the menu that asks for it is.
  if (Platform.OS === 'ios') await new Promise((resolve) => setTimeout(resolve, MENU_LEAVES_MS));
  // After a refusal the camera itself rejects, with the system's own words.
  if (source === 'camera') await ImagePicker.requestCameraPermissionsAsync();
  const launch = source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: 'images',
    allowsEditing: wish.crop ?? false,
    aspect: wish.width && wish.height ? [wish.width, wish.height] : undefined,
  });
  const picked = assets?.[0];
  if (!picked) return null;

  // Measured after loading: the picker may report the sides of a turned photo the wrong way round.
  const upright = await ImageManipulator.manipulate(picked.uri, READABLE).renderAsync();
  const { area, size } = photoFit(upright, wish);
  const fitted = await ImageManipulator.manipulate(upright).crop(area).resize(size).renderAsync();
  const { base64, uri } = await fitted.saveAsync({ format: SaveFormat.JPEG, compress: 0.8, base64: true });
  // Both are copies of the app's own, of up to 10 MB, and nobody else removes them.
  for (const copy of [picked.uri, uri]) erase(copy).catch(() => {});
  if (!base64) throw new Error('The picture could not be saved.');
  return { data: base64, ...size };
}

import { StyleSheet } from 'react-native';
import { isImageName } from '@/config/style';
import { RemotePicture } from '../images/RemotePicture';
import { Picture } from '../Picture';

/** Covers its parent with one of the edition's pictures, by name, or with the picture at an address. */
export function HeaderPicture({ source }: { source: string }) {
  return isImageName(source) ? (
    <Picture name={source} fill />
  ) : (
    <RemotePicture uri={source} style={StyleSheet.absoluteFill} />
  );
}

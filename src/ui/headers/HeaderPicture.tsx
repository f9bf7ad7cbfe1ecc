import { StyleSheet } from 'react-native';
import { type ImageName, isImageName } from '@/config/style';
import { RemotePicture } from '../images/RemotePicture';
import { Picture } from '../Picture';

interface Props {
  source: string;
  /** Shows until the picture at an address has loaded, and for good when it fails. */
  standIn?: ImageName;
}

/** Covers its parent with one of the edition's pictures, by name, or with the picture at an address. */
export function HeaderPicture({ source, standIn }: Props) {
  if (isImageName(source)) return <Picture name={source} fill />;
  return (
    <RemotePicture uri={source} style={StyleSheet.absoluteFill}>
      {standIn ? <Picture name={standIn} fill /> : null}
    </RemotePicture>
  );
}

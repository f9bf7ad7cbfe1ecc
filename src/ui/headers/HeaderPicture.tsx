import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type ImageName, isImageName } from '@/config/style';
import { RemotePicture } from '../images/RemotePicture';
import { Picture } from '../Picture';

interface Props {
  source: string;
  /** Shows until the picture at an address has loaded. Without one, a pattern shows once it has failed. */
  standIn?: ImageName;
}

/** Covers its parent with one of the edition's pictures, by name, or with the picture at an address. */
export function HeaderPicture({ source, standIn }: Props) {
  const [failed, setFailed] = useState<string>();
  if (isImageName(source)) return <Picture name={source} fill />;
  return (
    <RemotePicture uri={source} onFail={() => setFailed(source)} style={StyleSheet.absoluteFill}>
      {standIn || failed === source ? <Picture name={standIn ?? 'class_background'} fill /> : null}
    </RemotePicture>
  );
}

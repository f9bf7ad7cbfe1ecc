/*
 * Shows a message with a single OK button and, if the parameters name an image, that picture
 * inside it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';

export function InfoLightbox({ route }: ScreenProps<'info_lightbox'>) {
  const { header, text, image, action } = route.params.data;
  // 3:2 shapes the picture until its real size is reported: 800 by 400 then gives 2. A zero side
  // is skipped, because the division would yield 0, Infinity or NaN.
  const [aspectRatio, setAspectRatio] = useState(3 / 2);
  return (
    <MessageLightbox header={header} text={text} buttons={[{ text: strings('ok'), action }]}>
      {image ? (
        <RemotePicture
          uri={image}
          fit="contain"
          onSize={({ width, height }) => width > 0 && height > 0 && setAspectRatio(width / height)}
          style={[styles.picture, { aspectRatio }]}
        />
      ) : null}
    </MessageLightbox>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', maxHeight: 300, borderRadius: 12 } });

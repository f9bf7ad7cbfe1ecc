import { Image } from 'expo-image';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { strings } from '@/i18n/strings';
import { isWebAddress } from '@/lib/addresses';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '../buttons/Touchable';

/** A picture across the text's width, at most as high as it is wide. A tap shows it large. */
export function MarkdownPicture({ address, description }: { address: string; description: string }) {
  const { width, height } = useWindowDimensions();
  const [aspectRatio, setAspectRatio] = useState(1);
  const [failed, setFailed] = useState(false);
  if (failed || !isWebAddress(address)) return null;

  return (
    <Touchable
      label={description || strings('kit.picture')}
      pressedOpacity={0.8}
      onPress={() => ReactNavigationActions.image_lightbox({ imageSource: address, width, height })}
    >
      <Image
        source={{ uri: address }}
        accessibilityLabel=""
        contentFit="contain"
        style={{ width: '100%', aspectRatio, borderRadius: 8 }}
        onLoad={({ source }) => setAspectRatio(Math.max(1, source.width / source.height || 1))}
        onError={() => setFailed(true)}
      />
    </Touchable>
  );
}

/*
 * Shows a picture from the web in a box that takes on its shape once it has loaded, and waits
 * unseen for another try when loading fails.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { isWebAddress } from '@/lib/addresses';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { CachedImage } from '@/platform/CachedImage';
import { Touchable } from '../buttons/Touchable';
import { RetryOnReturn } from '../lists/useRetryOnReturn';

/** A picture across the text's width, at most as high as it is wide. A tap shows it large. */
export function MarkdownPicture({ address, description }: { address: string; description: string }) {
  const { width, height } = useWindowDimensions();
  // Holds a likely room open until the picture's own size is known.
  const [aspectRatio, setAspectRatio] = useState(4 / 3);
  const [failed, setFailed] = useState(false);
  if (!isWebAddress(address)) return null;
  // Clearing the flag mounts the image anew, which starts its load again.
  if (failed) return <RetryOnReturn retry={() => setFailed(false)} />;

  // A picture of 1200 by 800 gets the ratio 1.5. One of 600 by 900 would get 0.67 and is held at
  // 1, a square that it is fitted into whole.
  return (
    <Touchable
      label={description || strings('kit.picture')}
      pressedOpacity={0.8}
      onPress={() => ReactNavigationActions.image_lightbox({ imageSource: address, width, height })}
    >
      <View style={{ width: '100%', aspectRatio, borderRadius: 8, overflow: 'hidden' }}>
        <CachedImage
          uri={address}
          fit="contain"
          onLoad={({ width, height }) => setAspectRatio(Math.max(1, width / height || 1))}
          onError={() => setFailed(true)}
        />
      </View>
    </Touchable>
  );
}

import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Image as PlainImage, Platform, StyleSheet } from 'react-native';
import { mediaAddress } from './mediaAddress';

export interface CachedImageProps {
  uri: string;
  fit: 'cover' | 'contain';
  /** Paints a pictogram in one colour. */
  tint?: string;
  /** Lets `captureView` take it. */
  capturable?: boolean;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

// An iPhone would keep all pictures that were seen in memory, and so end the app as soon as it is left.
if (Platform.OS === 'ios') Image.configureCache({ maxMemoryCost: 100 * 1024 * 1024 });

/** A picture from an address. It fills its parent, which gives it its size and its name. */
export function CachedImage({ uri, fit, tint, capturable, onLoad, onError }: CachedImageProps): ReactNode {
  // A service may send anything, and what is no text would take the whole screen down.
  if (typeof uri !== 'string') return null;
  if (capturable && Platform.OS === 'android') {
    // The other kind stands in the memory of the graphics chip, where it can't be copied from.
    return (
      <PlainImage
        source={{ uri: mediaAddress(uri) }}
        alt=""
        resizeMode={fit}
        onError={() => onError?.()}
        style={StyleSheet.absoluteFill}
      />
    );
  }
  return (
    <Image
      source={{ uri: mediaAddress(uri) }}
      accessibilityLabel=""
      recyclingKey={uri}
      contentFit={fit}
      cachePolicy="memory-disk"
      tintColor={tint}
      onLoad={({ source }) => onLoad?.(source)}
      onError={() => onError?.()}
      style={StyleSheet.absoluteFill}
    />
  );
}

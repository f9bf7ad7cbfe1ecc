import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { mediaAddress } from './mediaAddress';

export interface CachedImageProps {
  uri: string;
  fit: 'cover' | 'contain';
  /** Paints a pictogram in one colour. */
  tint?: string;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

/** A picture from an address. It fills its parent, which gives it its size and its name. */
export function CachedImage({ uri, fit, tint, onLoad, onError }: CachedImageProps): ReactNode {
  // A service may send anything, and what is no text would take the whole screen down.
  if (typeof uri !== 'string') return null;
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

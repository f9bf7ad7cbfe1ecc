import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CachedImage } from '@/platform/CachedImage';
import { RetryOnReturn } from '../lists/useRetryOnReturn';

interface Props {
  uri: string | null | undefined;
  /** Without one the picture is decoration. */
  label?: string;
  fit?: 'cover' | 'contain';
  /** Paints a pictogram in one colour. */
  tint?: string;
  /** Lets `captureView` take it. */
  capturable?: boolean;
  /** Tells the picture's own size, once it has loaded. */
  onSize?: (size: { width: number; height: number }) => void;
  onFail?: () => void;
  /** Gives the size and the corners. */
  style?: StyleProp<ViewStyle>;
  /** Stands in until the picture has loaded, and in place of a missing one. */
  children?: ReactNode;
}

/** A cached picture from an address. One that fails is tried again at the member's next look. */
export function RemotePicture({ uri, label, fit = 'cover', tint, capturable, onSize, onFail, style, children }: Props) {
  const [loadedUri, setLoadedUri] = useState<string>();
  const [failedUri, setFailedUri] = useState<string>();
  const access = label ? ({ accessible: true, role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true };
  return (
    <View {...access} style={[styles.frame, style]}>
      {uri && uri === loadedUri ? null : children}
      {uri && uri === failedUri ? <RetryOnReturn retry={() => setFailedUri(undefined)} /> : null}
      {uri && uri !== failedUri ? (
        <CachedImage
          uri={uri}
          fit={fit}
          tint={tint}
          capturable={capturable}
          onLoad={(size) => {
            if (children) setLoadedUri(uri);
            onSize?.(size);
          }}
          onError={() => {
            setFailedUri(uri);
            onFail?.();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});

import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CachedImage } from '@/platform/CachedImage';

interface Props {
  uri: string | null | undefined;
  /** Without one the picture is decoration. */
  label?: string;
  fit?: 'cover' | 'contain';
  /** Paints a pictogram in one colour. */
  tint?: string;
  /** Tells the picture's own size, once it has loaded. */
  onSize?: (size: { width: number; height: number }) => void;
  /** Gives the size and the corners. */
  style?: StyleProp<ViewStyle>;
  /** Stands in until the picture has loaded, and for good when it is missing or fails. */
  children?: ReactNode;
}

/** A cached picture from an address. */
export function RemotePicture({ uri, label, fit = 'cover', tint, onSize, style, children }: Props) {
  const [loadedUri, setLoadedUri] = useState<string>();
  const access = label ? ({ accessible: true, role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true };
  return (
    <View {...access} style={[styles.frame, style]}>
      {uri && uri === loadedUri ? null : children}
      {uri ? (
        <CachedImage
          uri={uri}
          fit={fit}
          tint={tint}
          onLoad={(size) => {
            if (children) setLoadedUri(uri);
            onSize?.(size);
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});

import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { type Avatar, layers } from '../../avatar';

const SIZE = 250;

/** The chosen parts, one over the other. `square` is the picture to keep; its ground goes on faintly to both sides. */
export function AvatarPicture({ avatar, square }: { avatar: Avatar; square: Ref<View> }) {
  return (
    <View style={styles.area}>
      <RemotePicture uri={avatar.background} style={[StyleSheet.absoluteFill, styles.beside]} />
      <View ref={square} collapsable={false} style={styles.square}>
        {layers.map((name) =>
          avatar[name] ? (
            <RemotePicture
              key={name}
              uri={avatar[name]}
              fit={name === 'background' ? 'cover' : 'contain'}
              capturable
              style={StyleSheet.absoluteFill}
            />
          ) : null,
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { height: SIZE, alignItems: 'center', overflow: 'hidden' },
  beside: { opacity: 0.4 },
  square: { width: SIZE, height: SIZE },
});

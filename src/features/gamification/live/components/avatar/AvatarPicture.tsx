/*
 * Stacks the avatar's chosen parts in a square and sets a mirrored background on either side.
 * Parts are drawn in the order of layers, so later ones cover earlier ones, and a part that is not
 * chosen is skipped. Only the middle square carries the ref.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { type Avatar, layers } from '../../avatar';

const SIZE = 250;

/** The chosen parts, one over the other. `square` is the picture to keep; its ground goes on to both sides. */
export function AvatarPicture({ avatar, square }: { avatar: Avatar; square: Ref<View> }) {
  // One element, used twice. Being flipped, each copy meets the square with the same edge of the
  // picture, so the ground runs on without a jump.
  const beside = <RemotePicture uri={avatar.background} style={[styles.square, styles.mirrored]} />;
  return (
    <View style={styles.area}>
      {beside}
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
      {beside}
    </View>
  );
}

/**
 * Three squares take 750 in width. On a narrower screen the row stays centred and the surplus is
 * cut off at both ends.
 */
const styles = StyleSheet.create({
  area: { height: SIZE, flexDirection: 'row', justifyContent: 'center', overflow: 'hidden' },
  square: { width: SIZE, height: SIZE },
  mirrored: { transform: [{ scaleX: -1 }] },
});

/*
 * Shows one picture of a photo entry with a button over it. Whether the picture is to go is for
 * the owner to say through marked: an unmarked one has a cross for removing it, a marked one is
 * reduced to a strip with a button to restore it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '@/ui/buttons/IconButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { RemotePicture } from '@/ui/images/RemotePicture';

interface Props {
  uri: string;
  /** Its place among all the pictures, from 1. */
  number: number;
  /** A stored picture that is to go stays as a faint strip until the save, and can be restored. */
  marked?: boolean;
  /**
   * Called for removing and for restoring alike, so the owner has to tell from its own state which
   * of them is meant.
   */
  onToggle: () => void;
}

export function NotationPicture({ uri, number, marked, onToggle }: Props) {
  // Starts as 4:3 and takes the real shape once the size is known; 900 by 1200 gives 0.75. A width
  // or height of 0 is ignored, as it would give no usable ratio.
  const [aspectRatio, setAspectRatio] = useState(4 / 3);
  return (
    <View style={styles.frame}>
      <RemotePicture
        uri={uri}
        label={`${strings('kit.picture')} ${number}`}
        onSize={({ width, height }) => width > 0 && height > 0 && setAspectRatio(width / height)}
        style={[styles.picture, marked ? styles.marked : { aspectRatio }]}
      />
      {marked ? (
        <OutlineButton
          text={strings('restore')}
          size="medium"
          color={brand.colors.text.dark}
          onPress={onToggle}
          style={styles.restore}
        />
      ) : (
        <IconButton
          icon="cross"
          label={strings('kit.remove_picture', { number })}
          size={18}
          hitSlop={8}
          onPress={onToggle}
          style={styles.remove}
        />
      )}
    </View>
  );
}

/**
 * The fixed height of a marked picture stands in for the aspect ratio, which the component leaves
 * out then but keeps in state for a restore.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', borderRadius: brand.radius, backgroundColor: brand.colors.grey_background },
  marked: { height: 80, opacity: 0.2 },
  restore: { position: 'absolute' },
  remove: {
    ...brand.styles.shadow,
    position: 'absolute',
    top: 8,
    right: 8,
    width: 34,
    height: 34,
    borderRadius: 17,
    backgroundColor: 'white',
  },
});

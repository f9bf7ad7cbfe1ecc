/*
 * Shows a chosen photo in a strip, with a button on its corner to take it away.
 */
import { Animated, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '../buttons/IconButton';
import { RemotePicture } from '../images/RemotePicture';
import { useToggleProgress } from '../motion/useToggleProgress';

interface Props {
  /** A JPEG as base64. */
  image: string;
  /**
   * Nothing is removed here: the strip stays until its owner stops drawing it, and then goes
   * without fading.
   */
  onRemove: () => void;
}

/** The photo that the next message takes along. */
export function PreviewImage({ image, onRemove }: Props) {
  // Starts when the strip mounts, so another photo in the same strip does not fade in again.
  const opacity = useToggleProgress(true, 800);
  return (
    <Animated.View style={[styles.strip, { opacity }]}>
      <RemotePicture uri={`data:image/jpeg;base64,${image}`} label={strings('kit.picture')} style={styles.picture} />
      <IconButton
        label={strings('kit.remove_picture', { number: 1 })}
        icon="cross"
        size={16}
        color={brand.colors.white}
        onPress={onRemove}
        hitSlop={8}
        style={styles.remove}
      />
    </Animated.View>
  );
}

/**
 * The button follows the picture in the row and is pulled back by 36. Being 28 wide, it ends 8
 * inside the right edge, as far as it is from the top.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  picture: { width: 200, height: 145, borderRadius: 14 },
  remove: {
    width: 28,
    height: 28,
    marginLeft: -36,
    marginTop: 8,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});

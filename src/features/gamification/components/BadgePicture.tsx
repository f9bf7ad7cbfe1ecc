import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';

interface Props {
  icon: string | null | undefined;
  size: number;
  isEarned: boolean;
}

/** Of a badge that is not yet earned. */
export const unearned = { opacity: 0.45 };

/** The picture of an achievement, if it has one. It is pale until it is earned, and then has a tick. */
export function BadgePicture({ icon, size, isEarned }: Props) {
  if (!icon) return null;
  return (
    <View>
      <RemotePicture uri={icon} fit="contain" style={[{ width: size, height: size }, !isEarned && unearned]} />
      {isEarned ? (
        <View style={styles.earned}>
          <Picture name="checkmark" size={18} color={brand.colors.green} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  earned: {
    ...brand.styles.shadow,
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: brand.colors.white,
  },
});

import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { StreakBadge, type StreakIcon } from './StreakBadge';

interface Props {
  icon?: StreakIcon;
  /** Of what stands in for the picture. */
  color?: string;
}

/** The member's own picture in a bar, with the count of their main streak. */
export function ZezoProfileImage({ icon = 'streak', color }: Props) {
  const image = useAppSelector((state) => selectUser(state).image);
  const streak = useAppSelector((state) => state.home.zezoMainStreak?.streak);

  return (
    <View>
      <RemotePicture uri={image} style={[styles.picture, !image && styles.missing]}>
        <Picture name="my_profile" size={28} color={color} />
      </RemotePicture>
      <StreakBadge streak={streak} icon={icon} size="small" />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 36, height: 36, borderRadius: 18 },
  // The icon is narrower, and begins where the title below does.
  missing: { alignItems: 'flex-start' },
});

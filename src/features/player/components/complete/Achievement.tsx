/*
 * Shows an achievement that was granted for a workout: its badge, title and message, with the
 * coach below if there is one.
 */
import { StyleSheet, View } from 'react-native';
import type { CoachInfo, GrantedAchievement } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { Avatar } from '@/ui/images/Avatar';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  achievement: GrantedAchievement;
  /**
   * Null or undefined leaves out the whole coach block, picture included.
   */
  coach?: CoachInfo | null;
  /**
   * Drawn only if it begins with 'https'. An empty string, a relative path or a plain 'http:'
   * address leaves the coach's name standing without a picture.
   */
  coachImage?: string;
}

export function Achievement({ achievement, coach, coachImage }: Props) {
  return (
    <>
      <RemotePicture uri={achievement.badge} fit="contain" style={styles.badge}>
        <Picture name="star_big" size={100} />
      </RemotePicture>
      <Text role="heading" variant="h1" align="center">
        {achievement.title}
      </Text>
      <Text variant="large_body" align="center" color={brand.colors.light_text}>
        {achievement.message}
      </Text>
      {coach ? (
        <View style={styles.coach}>
          {coachImage?.startsWith('https') ? <Avatar uri={coachImage} name={coach.name} size={50} /> : null}
          <Text variant="large_body" align="center">
            {coach.name}
          </Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  badge: { width: 100, height: 100, marginBottom: 12 },
  coach: { alignItems: 'center', gap: 8, marginTop: 16 },
});

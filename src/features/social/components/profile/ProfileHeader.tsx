/*
 * Draws the top of a profile: picture with badges, name, follow button, streak bar and a chart of
 * weeks. The user comes from the parent, while the weekly figures are read from the store by user
 * id, so the header can appear before they do. Parts without data are left out rather than shown
 * empty. `leave` is only passed through to the follow button.
 */
import { StyleSheet, View } from 'react-native';
import type { ProfileUser } from '@/api/social/records';
import { OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { ProfileStreakBadge, ProfileStreakBar } from '@/features/gamification/parts';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { WeekBars } from '@/ui/charts/WeekBars';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import { FollowButton } from './FollowButton';

export function ProfileHeader({ user, leave }: { user: ProfileUser; leave: () => void }) {
  // A member cannot follow themselves, so the follow button is hidden on their own profile.
  const isOwn = useAppSelector((state) => selectUser(state).id === user.id);
  // Undefined as long as the store holds no figures for this user, and the chart is then left out.
  const stats = useAppSelector((state) => state.friend.stats[user.id]);
  // Without a rank, or with a rank of 0, no rank badge is drawn. The streak badge is told through
  // `left` whether there is one.
  const rank = user.padelrank?.rank;

  return (
    <View style={styles.header}>
      <View>
        <Avatar uri={user.image} name={displayName(user)} size={80} />
        <ProfileStreakBadge userId={user.id} left={!!rank} />
        {rank ? (
          <View accessible role="img" aria-label={strings('feed.rank', { rank })} style={styles.rank}>
            <Picture name="rank_profile" size={34} style={StyleSheet.absoluteFill} />
            <ScalingText variant="h8" color={brand.colors.white}>
              {rank}
            </ScalingText>
          </View>
        ) : null}
      </View>
      <Text role="heading" variant="h2" align="center">
        {displayName(user)}
      </Text>
      {isOwn ? null : <FollowButton user={user} leave={leave} />}
      <ProfileStreakBar userId={user.id} />
      {stats?.weeks && !isWL(OSTAVO) ? (
        <View style={styles.chart}>
          <WeekBars {...stats} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The 34 by 34 box of `rank` matches the size of the picture that fills it, so the two must change
 * together. The offsets of -4 let it stick out over the lower right corner of the avatar.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: 12,
    marginBottom: 15,
    paddingHorizontal: 16,
    paddingBottom: 20,
    backgroundColor: brand.colors.container_background,
  },
  chart: { alignSelf: 'stretch', marginTop: 8 },
  rank: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

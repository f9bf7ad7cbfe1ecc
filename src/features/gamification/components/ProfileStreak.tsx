/*
 * Draws two views of a member's main streak: a badge with the count, and a bar with title, icon
 * and count. Both take the count from useStreakOf, which turns a user's id into the streak's id
 * and count. The title, icon and unit come from a second query for the streaks themselves, and the
 * bar joins the two by id.
 */
import { StyleSheet, View } from 'react-native';
import { GET_USER_ZEZO_STREAK, userStreakShape } from '@/api/gamification/followedStreaks';
import { GET_STREAKS, streaksShape } from '@/api/gamification/streaks';
import { brand } from '@/config/style';
import { useGraphql } from '@/features/common/useGraphql';
import { amountText } from '@/i18n/unitTexts';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { getUnitLabel } from '../streaks';
import { StreakBadge } from './StreakBadge';

/** The count of a member's main streak. */
function useStreakOf(userId: number) {
  // This query goes through another client than the one for the streaks below, so the two names
  // can't be swapped or merged.
  const { result } = useGraphql(GET_USER_ZEZO_STREAK, {
    clientName: 'pelno',
    variables: { userId },
    shape: userStreakShape,
  });
  // Without a result, or without a streak in it, the id is undefined and the count 0, so callers
  // need no loading state.
  const { id, userState } = result?.getUserZezoStreak ?? {};
  return { id, count: userState?.streak ?? 0 };
}

interface Props {
  /** Routes also carry it as a text. */
  userId: number | string;
}

/** Over a member's picture on their profile. */
export function ProfileStreakBadge({ userId, left }: Props & { left?: boolean }) {
  // A route's '42' becomes 42 here, so the query gets a number in both cases.
  return <StreakBadge streak={useStreakOf(Number(userId)).count} size="medium" left={left} />;
}

/** What the main streak on a member's profile is about. */
export function ProfileStreakBar({ userId }: Props) {
  const { id, count } = useStreakOf(Number(userId));
  const { result } = useGraphql(GET_STREAKS, {
    clientName: 'zezo',
    variables: { take: 10, skip: 0 },
    shape: streaksShape,
  });
  const streak = result?.streaks.items.find((other) => other.id === id);
  // Nothing is drawn while either query is unanswered, when the streak isn't among the ten asked
  // for, or when the count is 0.
  if (!streak || count <= 0) return null;

  return (
    <View style={styles.bar}>
      <Picture name="mission_bg_landscape" fill />
      <Text variant="h7" color={brand.colors.white} numberOfLines={2} style={styles.title}>
        {streak.title}
      </Text>
      <RemotePicture uri={streak.icon} fit="contain" style={styles.icon} />
      <Text variant="h7" color={brand.colors.white}>
        {amountText(count, getUnitLabel(streak.contextRule?.unit, count))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...brand.styles.pictureCard,
    alignSelf: 'stretch',
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    overflow: 'hidden',
  },
  title: { flex: 1 },
  icon: { width: 30, height: 30 },
});

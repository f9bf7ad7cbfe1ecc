/*
 * Draws one row of a leaderboard: the number of the place, the picture with a medal behind it for
 * the first three, the name and the score. It holds no state, so memo can skip a row while its row
 * object, index and attribute stay the same. The optIn flag of the row governs the name and the
 * picture together, so neither is shown for somebody who has not joined.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LeaderboardRow } from '@/api/gamification/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { formatDuration } from '@/i18n/times';
import { joinTexts } from '@/lib/text';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';

/**
 * Looked up by the index from 0: 0 gives gold and 2 bronze, while 3 and above give undefined and
 * so no medal.
 */
const medals = ['leaderboard_gold', 'leaderboard_silver', 'leaderboard_bronze'] as const;

interface Props {
  row: LeaderboardRow;
  /** From 0. */
  index: number;
  /** What the leaderboard counts. */
  attribute?: string | null;
}

/** A place on a leaderboard. Who has not joined it has no name. */
export const LeaderboardPlace = memo(function LeaderboardPlace({ row, index, attribute }: Props) {
  const { progress, optIn, user } = row;
  // An empty joined name falls through to the anonymous text too, so the row has a text in either
  // case.
  const name = (optIn && joinTexts([user.firstname, user.lastname], ' ')) || strings('gamification.anonymous');
  const medal = medals[index];
  // A duration of 0 skips formatDuration and stays a plain 0, as do scores of other attributes.
  return (
    <View style={styles.row}>
      <ScalingText variant="h5" align="center" style={styles.place}>
        {index + 1}
      </ScalingText>
      <View style={styles.picture}>
        {medal ? <Picture name={medal} size={64} style={styles.medal} /> : null}
        <Avatar uri={optIn ? user.image : undefined} name={optIn ? name : undefined} size={48} />
      </View>
      <Text variant="h7" numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Text variant="h7" color={brand.colors.highlight}>
        {attribute === 'durationInSeconds' && progress > 0 ? formatDuration(progress) : progress}
      </Text>
    </View>
  );
});

/**
 * The medal is out of the flow, so the 48 wide avatar stays centred in the box of 64 and leaves
 * (64 - 48) / 2 = 8 around it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  place: { minWidth: 32 },
  picture: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  medal: { position: 'absolute' },
  name: { flex: 1 },
});

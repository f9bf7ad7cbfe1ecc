import { StyleSheet } from 'react-native';
import type { ChallengeEntry } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';

/** A challenge among friends, in a list. */
export function ChallengeListItem({ challenge: { id, title, badge } }: { challenge: ChallengeEntry }) {
  return (
    <Card
      label={title}
      onPress={() => ReactNavigationActions.challengeDetails({ challengeId: id })}
      padded={false}
      style={styles.row}
    >
      <RemotePicture uri={badge} fit="contain" style={styles.badge} />
      <ScalingText variant="h5" numberOfLines={2} style={styles.title}>
        {title}
      </ScalingText>
      <Picture name="arrow_right" size={18} color={brand.colors.grey} />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    paddingHorizontal: 12,
  },
  badge: { width: 56, height: 56, borderRadius: 28 },
  // A long word breaks, and leaves the arrow its room.
  title: { flex: 1, minWidth: 0 },
});

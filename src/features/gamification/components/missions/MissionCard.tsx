/*
 * Shows a challenge as a wide card that can be pressed. The state of the path decides its form:
 * one that is available gets the join mark, the others get their progress. The same decision
 * shapes the label, so what is read out agrees with what is seen.
 */
import { StyleSheet, View } from 'react-native';
import type { MissionPathRecord } from '@/api/gamification/missions';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { contentMission, filterOf } from '../../missions';
import { JoinMark } from '../JoinMark';
import { MissionProgress, progressText } from './MissionProgress';

interface Props {
  path: MissionPathRecord;
  onPress: () => void;
}

/** A challenge across the page, with how far the member has come or the way in. */
export function MissionCard({ path, onPress }: Props) {
  // Can be undefined; the card is then still drawn, without title and icon.
  const mission = contentMission(path);
  const canJoin = filterOf(path) === 'available';
  // Puts into words what the join mark or the bar shows, since the label speaks for the whole
  // card.
  const label = joinTexts([mission?.title, canJoin ? strings('gamification.join') : progressText(mission)]);
  return (
    <Card label={label} onPress={onPress} style={styles.card}>
      <RemotePicture uri={mission?.icon} fit="contain" style={styles.icon} />
      <View style={styles.texts}>
        <Text variant="h5" numberOfLines={2}>
          {mission?.title}
        </Text>
        {canJoin ? null : <MissionProgress mission={mission} />}
      </View>
      {canJoin ? <JoinMark /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, paddingRight: 16 },
  icon: { width: 64, height: 64 },
  texts: { flex: 1, gap: 8 },
});

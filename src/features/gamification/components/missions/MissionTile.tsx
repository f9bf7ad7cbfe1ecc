/*
 * Shows a challenge as a narrow tile with icon, title and, if the caller says so, the join mark.
 */
import { StyleSheet } from 'react-native';
import type { MissionPathRecord } from '@/api/gamification/missions';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { ScalingText } from '@/ui/text/ScalingText';
import { contentMission } from '../../missions';
import { JoinMark } from '../JoinMark';

/**
 * Shared with MissionShelf, whose Shelf has to reckon with the same width as the tile is drawn in.
 */
export const TILE_WIDTH = 148;

interface Props {
  path: MissionPathRecord;
  /**
   * Given by the caller and not checked against the path.
   */
  canJoin?: boolean;
  onPress: () => void;
}

/** A challenge among others side by side. */
export function MissionTile({ path, canJoin, onPress }: Props) {
  const mission = contentMission(path);
  return (
    <Card
      label={joinTexts([mission?.title, canJoin && strings('gamification.join')])}
      onPress={onPress}
      style={styles.tile}
    >
      <RemotePicture uri={mission?.icon} fit="contain" style={styles.icon} />
      <ScalingText variant="h7" align="center" numberOfLines={2} style={styles.title}>
        {mission?.title}
      </ScalingText>
      {canJoin ? <JoinMark /> : null}
    </Card>
  );
}

/**
 * The title has room for two lines and takes what height is left, so the join mark sits at the
 * foot of the tile whatever the length of the title.
 */
const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, flex: 1, alignItems: 'center', gap: 8, padding: 12 },
  icon: { width: 88, height: 88 },
  title: { flexGrow: 1, minHeight: 36 },
});

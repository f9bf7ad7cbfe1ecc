/*
 * Lays out challenges under a heading: one alone as a wide MissionCard, several as a Shelf of
 * MissionTile. Presses come back through onOpen with the path concerned.
 */
import { StyleSheet, View } from 'react-native';
import type { MissionPathRecord } from '@/api/gamification/missions';
import { Shelf } from '@/ui/lists/Shelf';
import { SectionHeading } from '../SectionHeading';
import { MissionCard } from './MissionCard';
import { MissionTile, TILE_WIDTH } from './MissionTile';

interface Props {
  title: string;
  paths: readonly MissionPathRecord[];
  /**
   * Reaches the tiles alone; MissionCard works out from the path whether it can be joined.
   */
  canJoin?: boolean;
  onOpen: (path: MissionPathRecord) => void;
  onSeeAll?: () => void;
}

/** Challenges side by side. A single one has the whole width. */
export function MissionShelf({ title, paths, canJoin, onOpen, onSeeAll }: Props) {
  // Just the first path; it is the only one when others is empty.
  const [only, ...others] = paths;
  // With no paths the heading goes too, so callers need not check for an empty list.
  if (!only) return null;
  return (
    <View style={[styles.section, others.length > 0 && styles.shelf]}>
      <SectionHeading title={title} onSeeAll={onSeeAll} />
      {others.length === 0 ? (
        <View style={styles.card}>
          <MissionCard path={only} onPress={() => onOpen(only)} />
        </View>
      ) : (
        <Shelf
          data={paths}
          keyExtractor={({ id }) => id}
          cardWidth={TILE_WIDTH}
          renderCard={(path) => <MissionTile path={path} canJoin={canJoin} onPress={() => onOpen(path)} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  // The room for its shadows is a part of the distance to what follows.
  shelf: { marginBottom: -12 },
  card: { paddingHorizontal: 16 },
});

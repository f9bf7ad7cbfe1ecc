/*
 * Draws the rows that frame a block in the workout list: its title with notes, a marker for each
 * lap, and its end. Each of them places a piece of the side bar inside a view of its own, and the
 * pieces meet across the rows to form one line. The shared indent keeps the contents clear of that
 * line.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import type { BlockItem, LapMarkerItem } from '@/store/player/items';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { BlockNotes } from '../exercise/BlockNotes';
import { BLOCK_INDENT, SideBar } from './RowFrame';

const { highlight, onPrimary, border } = brand.colors;

/**
 * A block whose shown name is empty is numbered instead. The index counts from 0, so the first
 * block reads 1.
 */
export function BlockStart({ item }: { item: BlockItem }) {
  return (
    <View>
      <View style={styles.title}>
        <Text role="heading" variant="h6" color={onPrimary}>
          {shownName(item.title) || `${strings('workout.block')} ${item.index + 1}`}
        </Text>
      </View>
      <View style={styles.inside}>
        <SideBar />
        <BlockNotes rules={item.rules} comment={item.comment} />
      </View>
    </View>
  );
}

/**
 * The index counts from 0 here as well: index 1 of 3 iterations reads "2 / 3". Laps after the
 * first get a top padding of 14 instead of 8, to set them off from the exercises above.
 */
export function LapMarker({ item }: { item: LapMarkerItem }) {
  return (
    <View style={[styles.inside, item.index > 0 && styles.laterLap]}>
      <SideBar />
      <View style={styles.lap}>
        <Picture name="lap_icon" size={14} color={onPrimary} />
        <Text variant="h8" color={onPrimary}>
          {`${strings('workout.lap')} ${item.index + 1} / ${item.data.iterations}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * The side bar is positioned absolutely and adds no height, so the tail's 6 points are what it
 * fills. `ends` rounds it off and stops it at the tail's edge.
 */
export function BlockEnd() {
  return (
    <View>
      <View style={styles.tail}>
        <SideBar ends />
      </View>
      <View style={styles.divider} />
    </View>
  );
}

/**
 * `as const` keeps 'flex-start' a literal type, which the style sheet needs when this is spread
 * into it.
 */
const pill = { alignSelf: 'flex-start', backgroundColor: highlight, borderRadius: brand.pillRadius } as const;

const styles = StyleSheet.create({
  // The square corner is where the side bar grows out of it.
  title: {
    ...pill,
    marginTop: 12,
    marginHorizontal: 10,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 0,
  },
  inside: { gap: 6, paddingTop: 8, paddingBottom: 5, paddingLeft: BLOCK_INDENT + 8, paddingRight: 16 },
  laterLap: { paddingTop: 14 },
  lap: { ...pill, flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4, paddingHorizontal: 10 },
  tail: { height: 6 },
  divider: { height: 1, marginVertical: 10, marginHorizontal: 16, backgroundColor: border },
});

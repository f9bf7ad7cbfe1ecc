/*
 * Lays out illustrations and icons in one wrapped grid, group after group in the order of the
 * list. A group sets the height of its pictures and may set a ground behind them, while the width
 * is the same for every cell.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { brand, type ImageName, isImageName } from '@/config/style';
import { icons } from '@/resources/__base/icons';
import { illustrationNames } from '@/resources/__base/illustrations';
import { Picture } from '@/ui/Picture';

const { colors, fonts } = brand;

/**
 * Only the brand pictures get a dark ground; the others show the page behind them. Object.keys
 * gives plain strings, so isImageName both filters the icons and narrows their type.
 */
const groups: { names: readonly ImageName[]; height: number; ground?: string }[] = [
  { names: illustrationNames.brand, height: 60, ground: colors.dark_background },
  { names: illustrationNames.scene, height: 80 },
  { names: illustrationNames.backdrop, height: 60 },
  { names: illustrationNames.reward, height: 56 },
  { names: illustrationNames.face, height: 40 },
  { names: illustrationNames.badge, height: 40 },
  { names: illustrationNames.mission, height: 28 },
  { names: Object.keys(icons).filter(isImageName), height: 24 },
];

/** Every picture of the edition under its name, for whoever looks for one or wants to replace one. */
export function PicturesPage() {
  // All groups end up in one list with the name as key, so a name may stand in one group only. The
  // zero-width space lets a long name such as home_empty break after its underscore.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.grid} tabIndex={0}>
      {groups.flatMap(({ names, height, ground }) =>
        names.map((name) => (
          <View key={name} style={styles.cell}>
            <Picture name={name} width="100%" height={height} style={{ backgroundColor: ground }} />
            <Text style={styles.name}>{name.replaceAll('_', '_\u200B')}</Text>
          </View>
        )),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.container_background },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, paddingVertical: 12 },
  cell: { width: 90, gap: 2 },
  name: { ...fonts.smallLabel, fontSize: 9, color: colors.light_text, textAlign: 'center' },
});

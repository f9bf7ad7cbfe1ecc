/*
 * Draws the two kinds of row in which a member arranges statistics cards: a shown card with a
 * minus disc, a handle and a menu of moves, and a hidden one with a plus disc and its name. Both
 * sit in the same row layout and take their name from the same lookup, so a card reads alike in
 * either list. The rows change no list themselves: hiding, showing and moving are callbacks from
 * the parent, and only whether the menu is open is kept here.
 */
import GripVertical from 'lucide-react-native/icons/grip-vertical';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { findString, strings } from '@/i18n/strings';
import type { StatisticKey } from '@/resources/__base/config';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/images/Icon';
import { DraggableRow } from '@/ui/lists/DraggableRow';
import { Picture } from '@/ui/Picture';
import { BottomMenu, type MenuItem } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';

/** A list may name cards that this app does not know. They keep their key as a name. */
function getStatisticsName(key: StatisticKey): string {
  switch (key) {
    case 'weight_lifted&distance':
      return `${strings('statistics.weight')} & ${strings('statistics.distance')}`;
    // The text key is not the card's own key here, so the default branch would ask for
    // `statistics.measurements` instead.
    case 'measurements':
      return strings('statistics.measurement');
    case 'tests':
      return strings('statistics.latest_tests');
    default:
      // The card `steps` looks up `statistics.steps`. Only null or undefined falls back to the raw
      // key; an empty text would be kept.
      return findString(`statistics.${key}`) ?? key;
  }
}

interface RowProps {
  sign: 'minus' | 'plus';
  /** Of the button that takes the card away or brings it back. */
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The children stand beside the button, not in it, so touching the name does not trigger
 * `onPress`. The hitSlop of 10 on each side brings the disc of 24 to a touch area of 44.
 */
function Row({ sign, label, onPress, children }: RowProps) {
  const { error, primary, white } = brand.colors;
  return (
    <View style={styles.row}>
      <Touchable label={label} hitSlop={10} onPress={onPress}>
        <View style={[styles.disc, { backgroundColor: sign === 'minus' ? error : primary }]}>
          <Picture name={sign} size={16} color={white} />
        </View>
      </Touchable>
      {children}
    </View>
  );
}

interface ShownProps {
  statistic: StatisticKey;
  /** In place of the drag, for who can't. */
  moves: readonly MenuItem[];
  onHide: () => void;
}

export function ShownCard({ statistic, moves, onHide }: ShownProps) {
  // Each row has its own menu state. The menu gets the same `moves` as the draggable row, so both
  // offer the same steps.
  const [menuOpen, setMenuOpen] = useState(false);
  const name = getStatisticsName(statistic);
  return (
    <Row sign="minus" label={strings('statistics.hide_card', { name })} onPress={onHide}>
      <DraggableRow label={name} moves={moves} onPress={() => setMenuOpen(true)}>
        <View style={styles.handle}>
          <Text style={styles.name}>{name}</Text>
          <Icon icon={GripVertical} size={20} color={brand.colors.grey} />
        </View>
      </DraggableRow>
      <BottomMenu menu={moves} display={menuOpen} onCloseCB={() => setMenuOpen(false)} />
    </Row>
  );
}

export function HiddenCard({ statistic, onShow }: { statistic: StatisticKey; onShow: () => void }) {
  const name = getStatisticsName(statistic);
  return (
    <Row sign="plus" label={strings('statistics.show_card', { name })} onPress={onShow}>
      <Text style={styles.name}>{name}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  disc: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  handle: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});

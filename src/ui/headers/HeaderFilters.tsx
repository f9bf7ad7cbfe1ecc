/*
 * Draws a sideways scrolling bar: first a button that calls `setDisplayFilterModal`, then one
 * checkbox chip for each filter. It keeps no state, so a press only reports to the caller, and
 * chips and count change once new props arrive.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { chipStyles } from '../buttons/Chip';
import { Icon } from '../images/Icon';
import { ScalingText } from '../text/ScalingText';
import { HeaderTouchable } from './HeaderTouchable';

export const FILTER_BAR_HEIGHT = 48;

export interface HeaderFiltersProps<Id> {
  /**
   * The ids serve as React keys too, so no two filters may share one.
   */
  filters?: readonly { id: Id; title: string }[];
  /**
   * Matched with `includes`, which converts nothing: an active '3' doesn't fill the chip with id
   * 3.
   */
  activeFilters?: readonly Id[];
  /** Called with the id of the filter that was pressed. */
  setActiveFilters?: (id: Id) => void;
  setDisplayFilterModal?: () => void;
  /** How many filters are in use. */
  nbrOfFilters?: number;
}

/**
 * Must follow the same condition as `chipStyles.filled`, or the ink no longer suits the chip's
 * ground.
 */
const inkOf = (active: boolean) => (active ? '#fff' : brand.colors.text.dark);

export function HeaderFilters<Id extends string | number>(props: HeaderFiltersProps<Id>) {
  const { filters = [], activeFilters = [], nbrOfFilters = 0 } = props;
  // Taken from the count alone, not from `activeFilters`, so the caller has to keep the two in
  // step. With 3, the button is 65 wide, filled, and shows and announces the number; with 0, it is
  // 55 wide and shows the icon only.
  const inUse = nbrOfFilters > 0;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      <HeaderTouchable
        label={inUse ? `${strings('kit.filters')}, ${nbrOfFilters}` : strings('kit.filters')}
        onPress={props.setDisplayFilterModal}
        hitSlop={4}
        style={[chipStyles.chip, styles.chip, { width: inUse ? 65 : 55 }, inUse && chipStyles.filled]}
      >
        <Icon icon="filter" size={18} color={inkOf(inUse)} />
        {inUse ? (
          <ScalingText variant="h8" color="#fff">
            {nbrOfFilters}
          </ScalingText>
        ) : null}
      </HeaderTouchable>
      {filters.map(({ id, title }) => (
        <HeaderTouchable
          key={id}
          role="checkbox"
          label={title}
          aria-checked={activeFilters.includes(id)}
          onPress={() => props.setActiveFilters?.(id)}
          hitSlop={4}
          style={[chipStyles.chip, styles.chip, styles.share, activeFilters.includes(id) && chipStyles.filled]}
        >
          <ScalingText variant="button" numberOfLines={1} color={inkOf(activeFilters.includes(id))}>
            {title}
          </ScalingText>
        </HeaderTouchable>
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows and shrinks by default, so the bar sets both to 0 to hold its fixed height.
 */
const styles = StyleSheet.create({
  // Chips share the width, and run over it when their titles need more.
  chips: { flexGrow: 1, alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  bar: {
    height: FILTER_BAR_HEIGHT,
    flexGrow: 0,
    flexShrink: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#eee',
    backgroundColor: '#FFF',
  },
  chip: { gap: 6, paddingHorizontal: 10 },
  share: { flexGrow: 1 },
});

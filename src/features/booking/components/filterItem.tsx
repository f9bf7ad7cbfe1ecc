/*
 * Builds the filter button for a navigation bar: an icon with a badge, a label and the action that
 * opens the filter. The count appears twice, as a number in the badge and as words in the label.
 * At 0 the badge is left out, and the label's amount gets null instead of 0.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import type { NavItem } from '@/ui/bars/NavBarItem';
import { Icon } from '@/ui/images/Icon';
import { Text } from '@/ui/text/Text';

function FilterIcon({ count }: { count: number }) {
  return (
    <View>
      <Icon icon="filter" size={26} />
      {count > 0 ? (
        <View style={styles.badge}>
          <Text variant="h8" color="white">
            {count}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/** The way from a list of classes to its filter, with how many kinds of filter are in use. */
export const filterItem = (count: number, open: () => void): NavItem => ({
  alignment: 'right',
  label: joinTexts([strings('vdl.booking.filter_title'), amountText(count || null)]),
  action: open,
  // The count is fixed when the item is made, so a changed count needs a new item.
  component: () => <FilterIcon count={count} />,
});

/**
 * A radius of half the height makes one digit a circle. Since 18 is just the least width, more
 * digits stretch it sideways.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -7,
    right: -9,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: brand.colors.highlight,
  },
});

/*
 * Shows the current shop's title as a button and opens a bottom menu with the shops held in the
 * store. Choosing one dispatches `selectUserShop` with its id; the title itself follows the `shop`
 * property, so it changes once the parent passes another shop. The only local state is whether the
 * menu is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUserShop } from '@/store/shop/channels/actions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { BottomMenu } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';

/**
 * Used for both the title and the menu entries, so a shop reads the same in each.
 */
const titleOf = ({ name }: ShopRecord) => strings('shop.training_of', { name });

/** The title of a store with several shops, which switches between them. */
export function ShopSwitch({ shop }: { shop: ShopRecord }) {
  const dispatch = useAppDispatch();
  const shops = useAppSelector((state) => state.shop.shops);
  const [isOpen, setIsOpen] = useState(false);
  // The label adds the purpose of the button to the shop's name, since the arrow alone tells a
  // screen reader nothing.
  return (
    <>
      <Touchable
        label={`${titleOf(shop)}, ${strings('shop.training_selection')}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={styles.title}
      >
        <Text variant="h2" numberOfLines={2} style={styles.name}>
          {titleOf(shop)}
        </Text>
        <Picture name="down_arrow" size={20} color={brand.colors.primary} />
      </Touchable>
      <BottomMenu
        title={strings('shop.training_selection')}
        menu={shops.map((one) => ({ title: titleOf(one), action: () => dispatch(selectUserShop(one.id)) }))}
        display={isOpen}
        displayCancel={false}
        onCloseCB={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});

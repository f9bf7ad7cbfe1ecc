/*
 * Shows a button that opens a bottom sheet with the member's shops, from which one is selected,
 * removed or, where the storefront is enabled, another is looked for. The list and the selected id
 * are read from the store, and changes go back as dispatched actions, so the only state held here
 * is whether the sheet is open. Selecting and adding close the sheet, while removing leaves it
 * open.
 */
import { useState } from 'react';
import { Animated, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { removeShop, selectUserShop } from '@/store/shop/channels/actions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';
import { Picture } from '@/ui/Picture';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
import { ShopMenuItem } from './ShopMenuItem';

/** Switches the store tab between the member's channels. */
export function ShopMenu() {
  const dispatch = useAppDispatch();
  // The list may take half the window, so 400 of 800 points, and scrolls beyond that. The hook
  // renders again when the window changes, for instance on rotation.
  const { height } = useWindowDimensions();
  const shops = useAppSelector(({ shop }) => shop.userShops);
  const selected = useAppSelector(({ shop }) => shop.selectedUserShopId);
  const [visible, setVisible] = useState(false);
  // Maps progress to the arrow's angle: 0 points down, 0.5 is 90 degrees and 1 points up.
  const turn = useToggleProgress(visible, 250).interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  // One submit serves all rows, and the id comes with the call.
  const remove = useSubmit((id: number) => dispatch(removeShop(id)));
  const close = () => setVisible(false);

  // A press on the shop that is already selected only closes the sheet, without a dispatch.
  function choose({ id }: ShopRecord) {
    if (id !== selected) dispatch(selectUserShop(id));
    close();
  }

  // The sheet is closed before the navigation, as `visible` would otherwise stay true for as long
  // as this component is mounted.
  function addChannel() {
    close();
    ReactNavigationActions.featured({ hideBack: false });
  }

  return (
    <>
      <Touchable
        label={strings('shop.menu_button_title')}
        aria-expanded={visible}
        hitSlop={6}
        onPress={() => setVisible(!visible)}
        style={styles.button}
      >
        <Text variant="h7">{strings('shop.menu_button_title')}</Text>
        <Animated.View style={{ transform: [{ rotate: turn }] }}>
          <Picture name="down_arrow" size={14} />
        </Animated.View>
      </Touchable>
      <BottomSheet visible={visible} onClose={close} title={strings('shop.menu_content_title')}>
        <FlatList
          data={shops}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <ShopMenuItem
              shop={item}
              selected={item.id === selected}
              onSelectItem={() => choose(item)}
              onRemoveItem={() => remove.run(item.id)}
            />
          )}
          style={{ maxHeight: height * 0.5 }}
        />
        {config.enableStoreFront ? (
          <View style={styles.foot}>
            <GradientButton
              size="large"
              colorPreset="primary"
              icon="plus"
              text={strings('shop.add_channel')}
              onPress={addChannel}
            />
          </View>
        ) : null}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: brand.pillRadius,
    backgroundColor: brand.colors.white,
  },
  foot: { padding: 16 },
});

/*
 * Shows the shops in a horizontal row and marks the selected one. Both the list and the selection
 * are read from the store: loading and pressing merely dispatch actions, and the row redraws when
 * the store changes.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadShops, selectUserShop } from '@/store/shop/channels/actions';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';

const { primary, white } = brand.colors;

/** All shops as round pictures, of which a tap selects one. */
export function ShopChannelSelector() {
  const dispatch = useAppDispatch();
  const shops = useAppSelector(({ shop }) => shop.shops);
  // If this id matches none of the shops, no radio is checked.
  const selected = useAppSelector(({ shop }) => shop.selectedUserShopId);
  // The result is not used here, so shops already in the store are drawn without waiting for it.
  useLoad(() => dispatch(loadShops()));
  // The content grows to at least the full width and is centred, so a few shops stand in the
  // middle while many scroll.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View role="radiogroup" style={styles.row}>
        {shops.map(({ id, name, header }) => (
          <Touchable
            key={id}
            role="radio"
            label={name}
            aria-checked={id === selected}
            onPress={() => dispatch(selectUserShop(id))}
            style={styles.shop}
          >
            <RemotePicture uri={header} style={[styles.picture, { borderColor: id === selected ? primary : white }]} />
            <Text variant={id === selected ? 'h8' : 'smallBody'} align="center" numberOfLines={2}>
              {name}
            </Text>
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The border is 2 wide whether selected or not and only its colour changes, so selecting a shop
 * does not shift its picture.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 20, paddingHorizontal: 16, paddingVertical: 8 },
  shop: { maxWidth: 120, minHeight: 84, alignItems: 'center', gap: 4 },
  picture: { width: 50, height: 50, borderWidth: 2, borderRadius: 25 },
});

/*
 * Draws one row of the shop menu: a radio-like area that selects the shop and, where removal is
 * allowed, a bin button beside it. It holds no state and reports both presses through callbacks.
 * The two touch areas are siblings, so a press on the bin does not also select the shop.
 */
import { StyleSheet, View } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '@/ui/buttons/IconButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';

interface Props {
  shop: ShopRecord;
  selected: boolean;
  onSelectItem: () => void;
  onRemoveItem: () => void;
}

/** One of the member's channels. An edition without a storefront could not bring back its own shop, so that one stays. */
export function ShopMenuItem({ shop, selected, onSelectItem, onRemoveItem }: Props) {
  const { id, name, icon, background_gradient } = shop;
  // Both ids are turned into strings because a strict comparison of the number 7 with the string
  // '7' would never match. Without a storefront, a configured `shopId` of '7' hides the bin for
  // shop 7 and leaves it for shop 8.
  const canRemove = config.enableStoreFront || String(id) !== String(config.shopId);
  return (
    <View style={styles.row}>
      <Touchable role="radio" label={name} aria-checked={selected} onPress={onSelectItem} style={styles.shop}>
        <View style={[styles.disc, { backgroundColor: background_gradient?.top_color }]}>
          {icon ? <RemotePicture uri={icon} fit="contain" style={styles.icon} /> : null}
        </View>
        <Text variant={selected ? 'h5' : 'large_body'} numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Touchable>
      {canRemove ? (
        <IconButton
          label={strings('kit.remove', { name })}
          icon="bin"
          size={18}
          color={brand.colors.light_text}
          onPress={onRemoveItem}
          style={styles.remove}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 4 },
  shop: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  icon: { width: 20, height: 20 },
  name: { flex: 1 },
  remove: { width: 44, height: 44 },
});

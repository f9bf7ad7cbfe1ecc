/*
 * Shows a shop's icon on a coloured disc with its name beside it, on one line over a picture.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';

interface Props {
  /**
   * Products may lack a shop, so the caller has to check for one first.
   */
  shop: NonNullable<ProductRecord['shop']>;
  style?: StyleProp<ViewStyle>;
}

/** The channel that a product comes from. */
export function ShopTag({ shop, style }: Props) {
  // Without a gradient the colour is undefined and the disc has no ground. Without an icon the
  // disc is left out altogether.
  const ground = { backgroundColor: shop.background_gradient?.top_color };
  return (
    <View style={[styles.row, style]}>
      {shop.icon ? (
        <View style={[styles.disc, ground]}>
          <RemotePicture uri={shop.icon} fit="contain" style={styles.icon} />
        </View>
      ) : null}
      <Text variant="tabText" onPicture numberOfLines={1} style={styles.name}>
        {shop.name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  disc: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  icon: { width: 15, height: 15 },
  name: { flexShrink: 1 },
});

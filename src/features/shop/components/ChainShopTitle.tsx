/*
 * Draws a row with a favourites button, the app's name and, for some shops, a button to online
 * personal training.
 */
import { StyleSheet, View } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';

/** The collapsed bar of a chain's own shop, which keeps the ways on of the open header. */
export function ChainShopTitle({ shop }: { shop: ShopRecord }) {
  // The name comes from the configuration and not from the shop record. The record decides only
  // whether the PT button appears, which takes 'ptonline' among its product types.
  return (
    <View style={styles.row}>
      <IconButton
        label={strings('favorites.title')}
        icon="star"
        color={brand.colors.white}
        onPress={() => ReactNavigationActions.favorites()}
      />
      <Text variant="header" color={brand.colors.white}>
        {config.appName}
      </Text>
      {shop.product_types.includes('ptonline') ? (
        <TextButton text="PT" showArrow={false} onPress={() => ReactNavigationActions.ptOnline()} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 16 } });

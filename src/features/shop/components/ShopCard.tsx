import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { ShadedTexts } from '@/ui/images/ShadedTexts';
import { Text } from '@/ui/text/Text';
import { TintedCard } from './TintedCard';

interface Props {
  shop: ShopRecord;
  style?: StyleProp<ViewStyle>;
}

/** A channel, which a tap opens. */
export function ShopCard({ shop, style }: Props) {
  const { id, name, tagline, icon, header, background_gradient } = shop;
  return (
    <TintedCard
      label={joinTexts([name, tagline])}
      picture={header}
      onPress={() => ReactNavigationActions.shop({ id })}
      style={[styles.card, style]}
    >
      <ShadedTexts style={styles.texts}>
        <View style={styles.row}>
          {icon ? (
            <View style={[styles.disc, { backgroundColor: background_gradient?.top_color }]}>
              <RemotePicture uri={icon} fit="contain" style={styles.icon} />
            </View>
          ) : null}
          <Text variant="header" onPicture numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
        {tagline ? (
          <Text onPicture numberOfLines={3}>
            {tagline}
          </Text>
        ) : null}
      </ShadedTexts>
    </TintedCard>
  );
}

const styles = StyleSheet.create({
  card: { height: 220 },
  texts: { gap: 4, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  icon: { width: 21, height: 21 },
  name: { flexShrink: 1 },
});

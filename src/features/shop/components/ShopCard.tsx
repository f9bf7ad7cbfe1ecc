import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';
import { TintedCard } from './TintedCard';

interface Props {
  shop: ShopRecord;
  style?: StyleProp<ViewStyle>;
}

const { start, end } = brand.colors.gradients.cardtint;

/** A channel, which a tap opens. */
export function ShopCard({ shop, style }: Props) {
  const { id, name, tagline, icon, header, background_gradient } = shop;
  return (
    <TintedCard
      label={joinTexts([name, tagline])}
      picture={header}
      covered
      onPress={() => ReactNavigationActions.shop({ id })}
      style={[styles.card, style]}
    >
      <LinearGradient colors={[start, end]} style={StyleSheet.absoluteFill} />
      {icon ? (
        <View style={[styles.disc, { backgroundColor: background_gradient?.top_color }]}>
          <RemotePicture uri={icon} fit="contain" style={styles.icon} />
        </View>
      ) : null}
      <Text variant="header" onPicture align="center" numberOfLines={2}>
        {name}
      </Text>
      {tagline ? (
        <Text variant="group" onPicture align="center" numberOfLines={3}>
          {tagline}
        </Text>
      ) : null}
    </TintedCard>
  );
}

const styles = StyleSheet.create({
  card: { height: 180, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 12 },
  disc: { width: 70, height: 70, marginBottom: 4, alignItems: 'center', justifyContent: 'center', borderRadius: 35 },
  icon: { width: 44, height: 44 },
});

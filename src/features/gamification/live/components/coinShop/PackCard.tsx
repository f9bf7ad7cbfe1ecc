/*
 * Draws one pack as a card with its picture, title and price. A pack that is already owned says so
 * in place of the price, is dimmed and cannot be pressed. The picture's aspect is shared with
 * PackDetails, which shows the pack larger.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { type CoinPack, packPictureUrl } from '@/api/shop/CoinShopService';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { countText } from '@/i18n/unitTexts';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';
import { Amount } from './Amount';

/** The pictures' height, for their width. */
export const PACK_ASPECT = 0.685;

interface Props {
  pack: CoinPack;
  width: number;
  onPress: () => void;
}

export function PackCard({ pack, width, onPress }: Props) {
  // Taken from the window, not from the card: a window of 400 gives 100 by 68.5. The maxWidth in
  // the styles then holds the width to the room inside the card.
  const pictureWidth = useWindowDimensions().width / 4;
  const { id, title, value, purchased } = pack;
  // Drawn as text only for an owned pack. Otherwise it is just spoken, as part of the card's
  // label, and Amount draws the price.
  const price = purchased ? strings('zezo.owned') : countText('gamification.x_coins', value);
  return (
    <Touchable
      label={`${title}, ${price}`}
      disabled={purchased}
      onPress={onPress}
      style={[styles.card, { width }, purchased && styles.owned]}
    >
      <RemotePicture
        uri={packPictureUrl(id, 'itemlist')}
        style={[styles.picture, { width: pictureWidth, height: pictureWidth * PACK_ASPECT }]}
      />
      <Text variant="h8" align="center" color={brand.colors.darkCard.text} numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {purchased ? (
        <Text variant="smallBody" color={brand.colors.darkCard.text}>
          {price}
        </Text>
      ) : (
        <Amount picture="coin" amount={value} />
      )}
    </Touchable>
  );
}

/**
 * The shared style is spread first, so that the background set here wins over one it may bring.
 * The title's minHeight keeps room under a short title, which helps the prices of a row to line
 * up.
 */
const styles = StyleSheet.create({
  card: {
    ...brand.styles.shadowedRoundedCard,
    alignItems: 'center',
    gap: 4,
    padding: 8,
    backgroundColor: brand.colors.darkCard.background,
  },
  owned: { opacity: 0.6 },
  picture: { maxWidth: '100%', borderRadius: brand.pictureRadius },
  title: { minHeight: 32 },
});

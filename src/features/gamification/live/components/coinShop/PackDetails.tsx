/*
 * Shows one pack in a popup, with a button to cancel and one to buy. The purchase itself is left
 * to the caller: useSubmit runs onBuy, and only a result of true starts the fade. Both buttons
 * leave through the same fade, and onClosed is handed to it instead of being called here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type CoinPack, packPictureUrl } from '@/api/shop/CoinShopService';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { countText } from '@/i18n/unitTexts';
import { useSubmit } from '@/lib/useSubmit';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';
import { useFade } from '../../useFade';
import { PopupLayer } from '../PopupLayer';
import { PACK_ASPECT } from './PackCard';

interface Props {
  /**
   * Whether it is already owned is not checked here. PackCard is disabled for owned packs, so in
   * the shop they cannot be opened.
   */
  pack: CoinPack;
  /** Resolves to whether the pack was bought. If not, it stays open. */
  onBuy: (pack: CoinPack) => Promise<boolean>;
  onClosed: () => void;
}

export function PackDetails({ pack, onBuy, onClosed }: Props) {
  // Half the window, with the height in the ratio of the small picture: a window of 400 gives 200
  // by 137.
  const width = useWindowDimensions().width / 2;
  const fade = useFade(onClosed);
  // Awaiting onBuy keeps the submit running until the purchase is settled, and its busy flag puts
  // the button in its loading state. After false the popup stays, so the member can try again or
  // cancel.
  const purchase = useSubmit(async () => {
    if (await onBuy(pack)) fade.leave();
  });

  // The layer has to get the same fade that the buttons use, or leaving would not reach it.
  return (
    <PopupLayer label={pack.title} fade={fade}>
      <View style={styles.card}>
        <RemotePicture
          uri={packPictureUrl(pack.id, 'selecteditem')}
          style={[styles.picture, { width, height: width * PACK_ASPECT }]}
        />
        <Text role="heading" variant="h3" align="center">
          {pack.title}
        </Text>
        <Text align="center">{pack.description}</Text>
        <View style={styles.buttons}>
          <OutlineButton
            text={strings('cancel')}
            color={brand.colors.primary}
            size="medium"
            onPress={fade.leave}
            style={styles.button}
          />
          <GradientButton
            text={countText('gamification.x_coins', pack.value)}
            icon="coin"
            colorPreset="primary"
            size="medium"
            loading={purchase.busy}
            onPress={purchase.run}
            style={styles.button}
          />
        </View>
      </View>
    </PopupLayer>
  );
}

/**
 * Two buttons of 48% leave 4% of the row between them.
 */
const styles = StyleSheet.create({
  card: {
    ...brand.styles.shadowedRoundedCard,
    width: '88%',
    maxWidth: 360,
    alignItems: 'center',
    gap: 12,
    padding: 20,
  },
  picture: { borderRadius: brand.pictureRadius },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  button: { width: '48%', minWidth: 0, paddingHorizontal: 4 },
});

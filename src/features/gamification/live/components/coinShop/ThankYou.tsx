/*
 * Thanks the member for a purchase in a popup with a single button. The button and the layer's own
 * close request both run dismiss, which first tells the parent and then starts the fade. In the
 * coin shop the parent answers by loading the shop again.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useFade } from '../../useFade';
import { Glow } from '../Glow';
import { PopupLayer } from '../PopupLayer';

interface Props {
  /** Runs at once, while it still fades. */
  onDismiss: () => void;
  /**
   * Takes the popup away: the coin shop resets the flag that mounted it.
   */
  onClosed: () => void;
}

export function ThankYou({ onDismiss, onClosed }: Props) {
  const fade = useFade(onClosed);
  // Each way out has to come through here. Calling fade.leave alone would close the popup without
  // onDismiss, and the shop would not reload.
  const dismiss = () => {
    onDismiss();
    fade.leave();
  };
  const title = strings('zezo.thank_you_title');

  return (
    <PopupLayer label={title} fade={fade} onRequestClose={dismiss}>
      <View style={styles.card}>
        <Glow name="big_coin_bg_glow" size={180}>
          <Picture name="coin_big" size={90} />
        </Glow>
        <Text role="heading" variant="h3" align="center" style={styles.text}>
          {title}
        </Text>
        <Text align="center" style={styles.text}>
          {strings('zezo.thank_you_text')}
        </Text>
        <GradientButton
          text={strings('zezo.zezo_dismiss_button')}
          colorPreset="primary"
          size="large"
          onPress={dismiss}
          style={styles.button}
        />
      </View>
    </PopupLayer>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.shadowedRoundedCard, width: '80%', maxWidth: 330, alignItems: 'center', gap: 8, padding: 20 },
  text: { maxWidth: 250 },
  button: { marginTop: 12 },
});

/*
 * Celebrates a level, a mission or an objective in one popup, with pictures and texts taken from a
 * table. The kind picks the row of looks; the level and the rewards are added where they are
 * given. Closing, by the button or by the layer's request, runs onPress and then starts the fade,
 * which has been given onClosed.
 */
import { StyleSheet, View } from 'react-native';
import type { Reward } from '@/api/gamification/records';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { numberText } from '@/i18n/unitTexts';
import { ownValue } from '@/lib/records';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import { useFade } from '../../useFade';
import { Glow } from '../Glow';
import { PopupLayer } from '../PopupLayer';

/**
 * A new kind needs a row in looks, which the compiler insists on, and a place in the layers of
 * ZezoLvlUpOverlayView, which it does not.
 */
export type Reached = 'level' | 'mission' | 'objective';

interface Look {
  glow: ImageName;
  picture: ImageName;
  title: TextKey;
  /**
   * Left out for a level, which then shows the heading alone.
   */
  text?: TextKey;
  button: TextKey;
}

/**
 * Holds text keys, not texts. They are looked up at each render, so no language is fixed when the
 * module loads.
 */
const looks: Record<Reached, Look> = {
  level: {
    glow: 'levelup_bg_glow',
    picture: 'level_big',
    title: 'zezo.level_up_title',
    button: 'zezo.zezo_dismiss_button',
  },
  mission: {
    glow: 'big_star_bg_glow',
    picture: 'star_big',
    title: 'zezo.mission_completed_title',
    text: 'zezo.mission_completed_text',
    button: 'zezo.zezo_dismiss_button',
  },
  objective: {
    glow: 'big_objective_bg_glow',
    picture: 'big_objective',
    title: 'zezo.objective_completed_title',
    text: 'zezo.objective_completed_text',
    button: 'yay',
  },
};

/**
 * A currency without an entry still shows its amount, just with no picture in front.
 */
const rewardPictures: Record<string, ImageName> = { xp: 'star', coin: 'coin' };
/** It has no use in the app. */
const UNUSED_CURRENCY = 'skillpoint';

interface Props {
  reached: Reached;
  /**
   * Drawn over the picture. For missions and objectives it is absent and nothing is written there.
   */
  level?: number;
  rewards?: readonly Reward[];
  /**
   * Runs on every way of closing, not just on a press of the button.
   */
  onPress: () => void;
  onClosed: () => void;
}

export function ReachedPopup({ reached, level, rewards = [], onPress, onClosed }: Props) {
  const { glow, picture, title, text, button } = looks[reached];
  const fade = useFade(onClosed);
  // The order matters to the parent: it hears of the dismissal before the fade begins, and of the
  // end through onClosed.
  const close = () => {
    onPress();
    fade.leave();
  };

  return (
    <PopupLayer label={strings(title)} fade={fade} onRequestClose={close}>
      <View style={styles.card}>
        <Glow name={glow} size={180}>
          <Picture name={picture} size={110} />
          <ScalingText variant="header" size={30} color={white} style={styles.level}>
            {level}
          </ScalingText>
        </Glow>
        <Text role="heading" variant="header" size={20} align="center" color={white}>
          {strings(title)}
        </Text>
        {text ? (
          <Text align="center" color={white} style={styles.text}>
            {strings(text)}
          </Text>
        ) : null}
        {rewards.length > 0 ? <Text color={white}>{strings('zezo.you_have_earned')}</Text> : null}
        {rewards
          .filter(({ currency }) => currency !== UNUSED_CURRENCY)
          .map(({ currency, amount }, index) => {
            const image = ownValue(rewardPictures, currency);
            // Keyed by position, because two rewards may have the same currency.
            return (
              <View key={index} style={styles.reward}>
                {image ? <Picture name={image} size={20} /> : null}
                <Text color={white}>{`+${numberText(amount)}`}</Text>
              </View>
            );
          })}
        <GradientButton
          text={strings(button)}
          colorPreset="primary"
          size="large"
          onPress={close}
          style={styles.button}
        />
      </View>
    </PopupLayer>
  );
}

/**
 * Stands below the component that uses it. That works because the component runs only after the
 * whole module has been evaluated; code at the top level above this line could not read it.
 */
const { white } = brand.colors;

/**
 * The level is placed absolutely, so it lies over the picture instead of taking room beside it.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxWidth: 340,
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: brand.radius,
    backgroundColor: '#222222',
  },
  level: { position: 'absolute' },
  text: { maxWidth: 300 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  button: { marginTop: 10 },
});

/*
 * Shows a list of granted achievements in one overlay, each with its badge, title and message, and
 * a single button that closes them all. It draws nothing until useTurn says that its turn has
 * come. It doesn't hide itself: the button, a press beside the card and the overlay's own close
 * request all call onClose, and the caller then has to stop rendering it.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { GrantedAchievement } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Overlay } from '@/platform/Overlay';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useTurn } from '../useTurn';

interface Props {
  /**
   * Each needs its own ref_id, which is the React key. The titles, joined by commas, name the
   * overlay for screen readers.
   */
  achievements: readonly GrantedAchievement[];
  onClose: () => void;
}

export function AchievementsPopup({ achievements, onClose }: Props) {
  const isTurn = useTurn(true);
  if (!isTurn) return null;
  return (
    <Overlay label={achievements.map(({ title }) => title).join(', ')} onRequestClose={onClose}>
      <View style={styles.layer}>
        <View style={styles.card}>
          <ScrollView bounces={false}>
            {achievements.map(({ ref_id, badge, title, message }) => (
              <View key={ref_id} style={styles.achievement}>
                <RemotePicture uri={badge} fit="contain" style={styles.badge}>
                  <Picture name="star_big" size={50} />
                </RemotePicture>
                <Text role="heading" variant="header" align="center">
                  {title}
                </Text>
                <Text align="center">{message}</Text>
              </View>
            ))}
          </ScrollView>
          <GradientButton text={strings('woohoo')} colorPreset="primary" onPress={onClose} style={styles.button} />
        </View>
        {/* After the card, so that the focus starts on its button. */}
        <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      </View>
    </Overlay>
  );
}

/**
 * The card's zIndex keeps it above the Pressable, which comes later in the tree and fills the
 * whole layer: without it, presses on the card or its button would land on that one. With
 * flexShrink a long list scrolls inside the card instead of pushing the button off the screen.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 70 },
  card: {
    ...brand.styles.shadowedRoundedCard,
    zIndex: 1,
    width: 260,
    flexShrink: 1,
    paddingHorizontal: 30,
    paddingVertical: 20,
    // Nothing dims the screen behind it, so it needs more of a shadow than the cards that it lies on.
    boxShadow: '0 12px 48px rgba(0, 0, 0, 0.35)',
  },
  achievement: { alignItems: 'center', gap: 4, marginVertical: 10 },
  badge: { width: 50, height: 50, marginBottom: 6 },
  button: { alignSelf: 'center', marginTop: 10 },
});

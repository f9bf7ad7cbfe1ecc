/*
 * Draws a picture card with its title at the foot; a press opens the questions and answers. The
 * children are stacked in their order: the picture, a gradient that darkens it, then the white
 * title, which has to come last to stay on top.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** The way to the edition's questions and answers. */
export function QuestionsCard() {
  const title = strings('home.faq');
  return (
    <Touchable label={title} pressedOpacity={0.85} onPress={() => ReactNavigationActions.qn_faq()} style={styles.card}>
      <Picture name="ptOnline_background" fill />
      <LinearGradient colors={['#00000022', '#000000BB']} style={StyleSheet.absoluteFill} />
      <Text variant="h3" color="white">
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * `flex-end` puts the title over the darker end of the gradient, where the black rises from about
 * 13% (0x22 of 0xFF) to about 73% (0xBB).
 */
const styles = StyleSheet.create({
  card: {
    ...brand.styles.pictureCard,
    minHeight: 180,
    justifyContent: 'flex-end',
    padding: 16,
    overflow: 'hidden',
  },
});

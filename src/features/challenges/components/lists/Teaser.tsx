/*
 * Shows a centred title, a text and a button that leads to the creation of a challenge through
 * `ReactNavigationActions.addChallenge()`. It takes no props and keeps no state, so whoever
 * renders it decides alone where and when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Text } from '@/ui/text/Text';

/** Invites the member to create a challenge. */
export function Teaser() {
  return (
    <View style={styles.teaser}>
      <Text role="heading" variant="h4" align="center">
        {strings('challenges.teaser_title')}
      </Text>
      <Text align="center" color={brand.colors.light_text} style={styles.text}>
        {strings('challenges.teaser')}
      </Text>
      <GradientButton
        text={strings('challenges.add_challenge.title')}
        size="large"
        colorPreset="primary"
        onPress={() => ReactNavigationActions.addChallenge()}
      />
    </View>
  );
}

/**
 * `maxWidth` narrows the text on wide screens, and `alignItems` keeps that narrower block centred.
 */
const styles = StyleSheet.create({
  teaser: { alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 24 },
  text: { maxWidth: 320, marginBottom: 8, lineHeight: 20 },
});

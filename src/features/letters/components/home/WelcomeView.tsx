/*
 * Shows a start page of two cards: a welcome that leads to the store, and a promotion that leads
 * to one fixed product. It holds no state and takes no props, so the page looks the same for
 * whoever sees it in a given language.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { openStore } from '@/navigation/openStore';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** The free program for those who have none. */
const FIRST_PROGRAM_ID = 13613;

export function WelcomeView() {
  // Both buttons bear this text although they lead to different places, so a change of the wording
  // affects both.
  const start = strings('letters_home.get_started');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Card style={[styles.card, styles.welcome]}>
        <Text role="heading" variant="h3">
          {strings('letters_home.welcome')}
        </Text>
        <Text variant="large_body">{strings('letters_home.welcome_text')}</Text>
        <GradientButton text={start} size="medium" colorPreset="primary" onPress={openStore} />
      </Card>
      <Card padded={false}>
        <View style={styles.picture}>
          <Picture name="ptOnline_background" fill />
        </View>
        <View style={[styles.card, styles.promotion]}>
          <Text variant="large_body">{strings('letters_home.promotion')}</Text>
          <OutlineButton
            text={start}
            size="medium"
            color={brand.colors.primary}
            onPress={() => ReactNavigationActions.product({ id: FIRST_PROGRAM_ID })}
          />
        </View>
      </Card>
    </ScrollView>
  );
}

/**
 * The second card is drawn without padding so that its picture can reach the edges; `promotion`
 * puts 16 back around the text and the button. The picture fills its box, so the fixed height of
 * 140 decides how much of the card it takes.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  card: { alignItems: 'flex-start', gap: 16 },
  picture: { height: 140 },
  promotion: { padding: 16 },
  welcome: { backgroundColor: brand.colors.tint },
});

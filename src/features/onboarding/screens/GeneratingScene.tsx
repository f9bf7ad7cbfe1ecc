/*
 * Shows a waiting screen for five seconds and then calls `openStore`. The wait is a fixed time and
 * follows no request, so nothing here reports progress or failure.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { pause } from '@/api/session';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { openStore } from '@/navigation/openStore';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

const WAIT_MS = 5000;

export function GeneratingScene() {
  // Leaving the screen does not call it off; a sign-out does.
  useEffect(() => void pause(WAIT_MS).then(openStore), []);

  return (
    <Screen background={brand.colors.container_background} style={styles.screen}>
      <Picture name="training_gear" width={220} height={226} style={styles.picture} />
      <Text role="heading" variant="title" align="center">
        {strings('onboarding.generating.heading')}
      </Text>
      <Text align="center">{strings('onboarding.generating.body')}</Text>
      <LoadingState compact />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', gap: 12, paddingHorizontal: 40 },
  picture: { marginTop: '20%', marginBottom: '10%' },
});

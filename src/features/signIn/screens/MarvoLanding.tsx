/*
 * Fills the screen with a gradient of the brand colour, the logo and two choices: members go on to
 * startSceneMarvo, newcomers to signupDigitalMarvo. It keeps no state of its own and leads on
 * through navigation alone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { lightenUnderWhite } from '@/lib/color';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Picture } from '@/ui/Picture';

export function MarvoLanding() {
  const { primary } = brand.colors;
  // The buttons stay 50 from the bottom, or 16 above the system's inset when that is more: an
  // inset of 34 gives 50, one of 48 gives 64.
  const insets = useSafeAreaInsets();
  return (
    <LinearGradient colors={[lightenUnderWhite(primary), primary]} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <Picture name="logotype" label={config.appName} width="70%" height={100} style={styles.logo} />
      <View style={[styles.buttons, { bottom: Math.max(50, insets.bottom + 16) }]}>
        <GradientButton
          size="large"
          colorPreset="primary_text"
          text={strings('start.already_member')}
          onPress={() => ReactNavigationActions.startSceneMarvo()}
        />
        <OutlineButton
          size="large"
          text={strings('start.not_member')}
          onPress={() => ReactNavigationActions.signupDigitalMarvo()}
        />
      </View>
    </LinearGradient>
  );
}

/**
 * The absolute buttons don't count in the centring of the logo. Its bottom margin is measured
 * against the width, so on a screen 400 wide it is 120 and lifts the logo by 60.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { marginBottom: '30%' },
  buttons: { position: 'absolute', left: '15%', right: '15%', gap: 20 },
});

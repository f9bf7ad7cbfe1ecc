/*
 * Draws the opening choice between logging in and signing up, with the logotype above the buttons.
 * The edition decides how many buttons there are and what they say, the brand's signIn settings
 * decide the placing, and the platform decides whether a skip link is shown. The buttons navigate,
 * while the link dispatches loginLater to the store.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { BREKKO, FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { device } from '@/platform/device';
import { useAppDispatch } from '@/store/hooks';
import { loginLater } from '@/store/signIn/actions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Picture } from '@/ui/Picture';
import { Backdrop } from '../components/Backdrop';
import { LinkButton } from '../components/LinkButton';

/**
 * Read once, when the module loads. The default {} lets a brand leave out logotype without
 * breaking the reads of onTop and picture below.
 */
const { atFoot, logotype = {} } = brand.signIn;

export function StartScene() {
  const dispatch = useAppDispatch();
  // Both texts are needed up here because BREKKO joins them on one button, "log in / sign up", and
  // so draws no second one. FENDRA has no second button either, but its first shows the login text
  // alone.
  const logIn = strings('start.log_in_button');
  const signUp = strings('start.sign_up_button');

  return (
    <Backdrop picture="splash_bg">
      <View style={[styles.logoArea, logotype.onTop && styles.logoOnTop]}>
        <Picture
          name={logotype.picture ?? 'logotype'}
          label={config.appName}
          width="70%"
          height={logotype.onTop ? '10%' : '100%'}
        />
      </View>
      <View style={[styles.buttons, atFoot && styles.spanning]}>
        <GradientButton
          size="large"
          colorPreset="primary"
          text={isWL(BREKKO) ? `${logIn} / ${signUp}` : logIn}
          onPress={() => ReactNavigationActions.login()}
        />
        {isWL(FENDRA) || isWL(BREKKO) ? null : (
          <OutlineButton size="large" text={signUp} onPress={() => ReactNavigationActions.signup()} />
        )}
      </View>
      <View style={styles.foot}>
        {device.os === 'ios' ? (
          <LinkButton text={strings('start.skip_button')} onPress={() => dispatch(loginLater())} />
        ) : null}
      </View>
    </Backdrop>
  );
}

/**
 * The logo area takes all the height that is left, which pushes the buttons down. The foot keeps
 * its 50 points even without a skip link, so that the buttons do not sink to the edge on other
 * platforms.
 */
const styles = StyleSheet.create({
  logoArea: { flex: 1, alignItems: 'center' },
  logoOnTop: { paddingTop: 48 },
  // At least 70 % wide, and wider for a long text.
  buttons: { minWidth: '70%', maxWidth: '90%', alignSelf: 'center', gap: 14 },
  spanning: { width: '90%' },
  foot: { minHeight: 50 },
});

/*
 * Offers sign-in or sign-up through an Apple or a Facebook account, with a divider that leads on
 * to the e-mail fields. The purpose picks one entry of a table, which holds the store actions, the
 * profile fields to ask for and the texts. A press first checks the consent handed in by the
 * screen, and without it shows an alert instead. Facebook then takes one step more than Apple: the
 * account is fetched here before the store action gets it.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { settings } from '@/config/settings';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { AppleButton } from '@/platform/AppleButton';
import { type FacebookAccount, requestFacebookAccount } from '@/platform/facebook';
import { showMessage } from '@/store/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { loginWithApple, loginWithFacebook } from '@/store/signIn/signIn';
import { registerWithApple, registerWithFacebook } from '@/store/signIn/signUp';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Hairline } from '@/ui/layout/Hairline';
import { Text } from '@/ui/text/Text';
import { type Purpose, showConsentAlert } from '../consent';

/**
 * Both entries must have the same keys, as the component takes them apart without knowing which
 * one it got. The const assertion keeps the text keys as literals rather than plain strings.
 */
const purposes = {
  signIn: {
    withApple: loginWithApple,
    // Signing in needs just the token and its expiry; signing up hands over the e-mail and the id
    // as well.
    withFacebook: ({ token, expires }: FacebookAccount) => loginWithFacebook(token, expires),
    offersFacebook: config.legacyFacebookLogin,
    profileFields: 'name,email',
    facebookText: 'start.login_with_facebook',
    orText: 'start.or_login_with_email',
  },
  signUp: {
    withApple: registerWithApple,
    withFacebook: ({ email, id, token, expires }: FacebookAccount) => registerWithFacebook(email, id, token, expires),
    offersFacebook: config.legacyFacebookSignup,
    profileFields: 'first_name,name,email',
    facebookText: 'start.signup_with_facebook',
    orText: 'start.or_signup_with_email',
  },
} as const;

/** Apple and Facebook, where the device and the edition have them. */
export function SocialButtons({ purpose, consent }: { purpose: Purpose; consent: boolean }) {
  const dispatch = useAppDispatch();
  const { withApple, withFacebook, offersFacebook, profileFields, facebookText, orText } = purposes[purpose];

  const apple = () => (consent ? dispatch(withApple()) : showConsentAlert(purpose));
  const facebook = async () => {
    // Checked before the Facebook request, so no account is fetched while consent is missing.
    if (!consent) return showConsentAlert(purpose);
    // Three outcomes: 'unavailable' brings a message, an account goes to the store, and an empty
    // result ends the press without a word.
    const account = await requestFacebookAccount(settings.facebookAppId, profileFields);
    if (account === 'unavailable') showMessage(strings('start.errors.title'), strings('signIn.no_facebook'));
    else if (account) dispatch(withFacebook(account));
  };

  // The divider belongs to the Facebook button and goes with it, so an edition that offers Apple
  // alone shows no divider.
  return (
    <>
      {isWL(FENDRA) ? null : (
        <AppleButton type={purpose} cornerRadius={brand.signIn.radius} onPress={apple} style={styles.apple} />
      )}
      {offersFacebook ? (
        <>
          <GradientButton
            size="large"
            text={strings(facebookText)}
            colors={[brand.colors.facebook, brand.colors.facebook]}
            textStyle={styles.facebookText}
            style={styles.facebook}
            onPress={facebook}
          />
          <View style={styles.or}>
            <Hairline style={styles.line} />
            <Text color="white" align="center" style={styles.orText}>
              {strings(orText)}
            </Text>
            <Hairline style={styles.line} />
          </View>
        </>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  apple: { width: '100%', height: 52, marginBottom: 20 },
  facebook: { paddingHorizontal: 12, borderRadius: brand.signIn.radius },
  facebookText: { fontSize: 14, color: 'white' },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 28 },
  orText: { flexShrink: 1 },
  line: { flex: 1, opacity: 0.5 },
});

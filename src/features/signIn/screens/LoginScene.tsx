/*
 * Signs a member in by e-mail and password, or through the social buttons, on a backdrop. The
 * screen owns the form and the consent state, while useAttempt supplies the last address, the busy
 * flag and the start of the login. The button and the fields' onDone both call logIn, which checks
 * consent before it submits the form. Edition settings decide on the logo, the info text, the
 * consent row and the place of the button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { config } from '@/config/config';
import { FENDRA, OSTAVO, QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { login } from '@/store/signIn/signIn';
import { useForm } from '@/ui/form/useForm';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { BackdropForm, backdropFields } from '../components/BackdropForm';
import { ConsentRow } from '../components/ConsentRow';
import { CredentialFields } from '../components/CredentialFields';
import { LinkButton } from '../components/LinkButton';
import { SocialButtons } from '../components/SocialButtons';
import { SubmitButton } from '../components/SubmitButton';
import { showConsentAlert } from '../consent';
import { emailRequired, passwordRequired } from '../rules';
import { useAttempt } from '../useAttempt';

// The first field also takes a user name, and an old password may be a short one.
const rules = { email: [emailRequired], password: [passwordRequired] };

/** These editions have no start screen before this one: there is no way back, and nothing has shown the logo yet. */
const opensTheApp = isWL(OSTAVO) || isWL(QN);

export function LoginScene() {
  const attempt = useAttempt();
  const form = useForm({ email: attempt.lastEmail, password: '' }, rules);
  // Editions that don't ask for consent start with it given; otherwise each press would end in the
  // alert, with no row on the screen to give it.
  const [consent, setConsent] = useState(!config.signinConsent);

  // Consent isn't part of form.valid, so the button stays usable without it and the press can
  // explain what is missing.
  const logIn = () => {
    if (consent) form.submit(({ email, password }) => attempt.start(login(email, password)));
    else showConsentAlert('signIn');
  };
  // Built once and placed in one of two spots: above the forgotten-password link when atFoot is
  // set, below it otherwise.
  const button = <SubmitButton action="log_in" busy={attempt.busy} enabled={form.valid} onPress={logIn} />;

  return (
    <BackdropForm title={isWL(FENDRA) ? undefined : strings('start.log_in_title')} hideBack={opensTheApp}>
      {opensTheApp || brand.signIn.atFoot ? (
        <Picture
          name="logotype"
          label={config.appName}
          width="70%"
          height={64}
          style={[styles.logo, brand.signIn.atFoot && styles.inFreeRoom]}
        />
      ) : null}
      {isWL(FENDRA) ? (
        <Text variant="subTitle" size={16} color="white" align="center" style={styles.info}>
          {strings('start.member_info')}
        </Text>
      ) : null}
      <SocialButtons purpose="signIn" consent={consent} />
      <CredentialFields
        email={form.field('email')}
        password={form.field('password')}
        look={backdropFields}
        onDone={logIn}
      />
      {config.signinConsent ? <ConsentRow given={consent} onChange={setConsent} /> : null}
      {brand.signIn.atFoot ? button : null}
      <LinkButton
        text={strings('start.forgot_password_button')}
        onPress={() => ReactNavigationActions.forgotPassword()}
      />
      {brand.signIn.atFoot ? null : button}
    </BackdropForm>
  );
}

/**
 * With atFoot, inFreeRoom comes last in the style list and its auto bottom margin replaces the 40,
 * so the logo sits in the middle of the spare height.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginBottom: 40 },
  inFreeRoom: { marginTop: 'auto', marginBottom: 'auto' },
  info: { marginBottom: 20, padding: 16, lineHeight: 24 },
});

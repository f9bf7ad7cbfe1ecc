/*
 * Creates an account by e-mail and password, or through the social buttons, on a backdrop. The
 * form holds the credentials and their confirmation, consent sits beside it as state, and signUp
 * needs both before it starts the register action through useAttempt. A note on the platform
 * closes the screen, except in the listed editions.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { BREKKO, type Brand, FENDRA, KOVANTA, MARVO, TORVANE, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { register } from '@/store/signIn/signUp';
import { useForm } from '@/ui/form/useForm';
import { PoweredBy } from '@/ui/images/PoweredBy';
import { Text } from '@/ui/text/Text';
import { BackdropForm, backdropFields } from '../components/BackdropForm';
import { ConsentRow } from '../components/ConsentRow';
import { CredentialFields } from '../components/CredentialFields';
import { SocialButtons } from '../components/SocialButtons';
import { SubmitButton } from '../components/SubmitButton';
import { newCredentialRules } from '../rules';
import { useAttempt } from '../useAttempt';

/**
 * Each edition in the list is tested in turn, so one match is enough to hide the note.
 */
const withoutPlatformNote: Brand[] = [FENDRA, MARVO, TORVANE, VOLLARO, KOVANTA];

export function SignupScene() {
  const attempt = useAttempt();
  const form = useForm({ email: attempt.lastEmail, password: '', passwordConfirm: '' }, newCredentialRules);
  const [consent, setConsent] = useState(!isWL(BREKKO));

  // The button is disabled without consent, but the fields' onDone calls this directly, so consent
  // is checked here too, and a missing one ends the attempt quietly.
  const signUp = () => {
    if (consent) form.submit(({ email, password }) => attempt.start(register(email.trim(), password)));
  };

  return (
    <BackdropForm title={strings('start.sign_up_button')}>
      <SocialButtons purpose="signUp" consent={consent} />
      <CredentialFields
        email={form.field('email')}
        password={form.field('password')}
        confirmation={form.field('passwordConfirm')}
        look={backdropFields}
        onDone={signUp}
      />
      {config.signupConsent ? <ConsentRow given={consent} onChange={setConsent} /> : null}
      <SubmitButton action="sign_up" busy={attempt.busy} enabled={form.valid && consent} onPress={signUp} />
      {withoutPlatformNote.some(isWL) ? null : (
        <View style={styles.note}>
          <Text size={12} color="white" align="center">
            {strings('start.terms.pelno_account_info')}
          </Text>
          <PoweredBy size="small" color="white" />
        </View>
      )}
    </BackdropForm>
  );
}

const styles = StyleSheet.create({ note: { gap: 8, marginTop: 20 } });

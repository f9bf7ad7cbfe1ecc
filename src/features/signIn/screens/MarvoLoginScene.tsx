/*
 * Logs a member in to one Marvo association, given as a route parameter. The association picks one
 * of three layouts, which sets the message and the sign-up screen on offer, if there is one. The
 * form's values go with the association to the login action through useAttempt, which also
 * supplies the last address and the busy flag.
 */
import { StyleSheet, View } from 'react-native';
import { DIGITAL_ASSOCIATION_ID } from '@/api/signIn/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { login } from '@/store/signIn/signIn';
import { useForm } from '@/ui/form/useForm';
import { Text } from '@/ui/text/Text';
import { CredentialFields } from '../components/CredentialFields';
import { LinkButton } from '../components/LinkButton';
import { MarvoForm } from '../components/MarvoForm';
import { OtherWay } from '../components/OtherWay';
import { SubmitButton } from '../components/SubmitButton';
import { credentialRules } from '../rules';
import { useAttempt } from '../useAttempt';

/**
 * signUp names a method of ReactNavigationActions, and the const assertion keeps it a literal so
 * that it can index that object. Undefined leaves out the whole sign-up block.
 */
const layouts = {
  digital: { message: 'start.no_member_login', signUp: 'signupDigitalMarvo' },
  ownAccounts: { message: 'start.login_message', signUp: 'signupCodeMarvo' },
  bookingSystem: { message: 'start.login_message_brp', signUp: undefined },
} as const;

export function MarvoLoginScene({ route }: ScreenProps<'loginMarvo'>) {
  const { association } = route.params;
  const digital = association.id === DIGITAL_ASSOCIATION_ID;
  // The id decides first, because SignupDigitalMarvo comes here with an association of nothing but
  // an id. Among the others, type 'pelno' gets ownAccounts and any other type bookingSystem.
  const { message, signUp } = digital
    ? layouts.digital
    : layouts[association.type === 'pelno' ? 'ownAccounts' : 'bookingSystem'];

  const attempt = useAttempt();
  const form = useForm({ email: attempt.lastEmail, password: '' }, credentialRules);
  const logIn = () => {
    const { email, password } = form.values;
    // The button is disabled while the form is invalid, but the fields' onDone comes here too, so
    // validity is checked again.
    if (form.valid) attempt.start(login(digital ? email : email.trim(), password, association));
  };
  // Stands above the forgotten-password link for the digital association and below it for the
  // others.
  const button = <SubmitButton action="log_in" busy={attempt.busy} enabled={form.valid} onPress={logIn} />;

  return (
    <MarvoForm title={strings('start.log_in_title')}>
      <View style={styles.lead}>
        {digital ? null : (
          <Text role="heading" variant="h1" align="center">
            {association.title}
          </Text>
        )}
        <Text size={16} align="center">
          {strings(message)}
        </Text>
      </View>
      <CredentialFields email={form.field('email')} password={form.field('password')} onDone={logIn} />
      {digital ? button : null}
      <LinkButton
        text={strings('start.forgot_password_button')}
        color={brand.colors.text.dark}
        onPress={() => ReactNavigationActions.forgotPasswordMarvo({ association })}
      />
      {digital ? null : button}
      {signUp ? (
        <OtherWay
          question={strings('start.new_member')}
          text={strings('start.new_member_create_account')}
          button={strings('start.sign_up_button')}
          onPress={() => ReactNavigationActions[signUp]({ association })}
        />
      ) : null}
    </MarvoForm>
  );
}

const styles = StyleSheet.create({ lead: { gap: 8, marginBottom: 24 } });

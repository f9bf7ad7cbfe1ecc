/*
 * Shows one of two faces of the same form: the e-mail field with its send button, or a notice with
 * a way back to log in. The calling screen owns the form and its rules; the code here submits it
 * through onSend and follows form.submitting and form.submitted.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import type { Form } from '@/ui/form/useForm';
import { SpokenText } from '@/ui/text/SpokenText';
import { EmailField } from './CredentialFields';
import { SubmitButton } from './SubmitButton';

interface Props {
  form: Form<{ email: string }>;
  /** Given on a backdrop. */
  look?: ComponentProps<typeof EmailField>;
  onSend: (email: string) => Promise<boolean>;
  onLogIn: () => void;
}

/** Asks for the address, and says so once the instructions have been sent there. */
export function PasswordRequest({ form, look, onSend, onLogIn }: Props) {
  // No hook is called in this component, so returning early can't upset the order of hooks.
  if (form.submitted) {
    return (
      <>
        <SpokenText role="alert" variant="h7" align="center" color={look && 'white'} style={styles.sent}>
          {strings('start.reset_password_info')}
        </SpokenText>
        <GradientButton size="large" text={strings('start.log_in_button')} colorPreset="primary" onPress={onLogIn} />
      </>
    );
  }

  const send = () => form.submit(({ email }) => onSend(email));
  // The form's props are spread after the look, so they win where both set the same one.
  return (
    <>
      <EmailField addressOnly={!isWL(FENDRA)} {...look} {...form.field('email')} onSubmitEditing={send} />
      <SubmitButton action="send" busy={form.submitting} enabled={form.valid} onPress={send} />
    </>
  );
}

const styles = StyleSheet.create({ sent: { marginBottom: 50, lineHeight: 22 } });

/*
 * Collects an email and a password typed twice, and hands them to the store's register action
 * together with the association that the route carries. The form checks the fields by
 * newCredentialRules, while useAttempt supplies the last email, the busy flag and a start that
 * ignores a second press during an attempt.
 */
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { register } from '@/store/signIn/signUp';
import { useForm } from '@/ui/form/useForm';
import { CredentialFields } from '../components/CredentialFields';
import { MarvoForm } from '../components/MarvoForm';
import { SubmitButton } from '../components/SubmitButton';
import { newCredentialRules } from '../rules';
import { useAttempt } from '../useAttempt';

/** Follows the member code, which waits in the store. */
export function SignupSceneMarvo({ route }: ScreenProps<'signupMarvo'>) {
  const attempt = useAttempt();
  const form = useForm({ email: attempt.lastEmail, password: '', passwordConfirm: '' }, newCredentialRules);
  // Serves both the fields' onDone and the button. The email is trimmed but the password goes out
  // exactly as typed, and the confirmation never leaves the form.
  const signUp = () =>
    form.submit(({ email, password }) => attempt.start(register(email.trim(), password, route.params.association)));

  return (
    <MarvoForm title={strings('start.sign_up_button')}>
      <CredentialFields
        email={form.field('email')}
        password={form.field('password')}
        confirmation={form.field('passwordConfirm')}
        onDone={signUp}
      />
      <SubmitButton action="sign_up" busy={attempt.busy} enabled={form.valid} onPress={signUp} />
    </MarvoForm>
  );
}

/*
 * Connects the password request to the store, on a backdrop. The field starts with the address
 * kept in the auth state, sending dispatches forgotPassword, and the way back pops to the login
 * screen.
 */
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectAuth } from '@/store/signIn/selectors';
import { forgotPassword } from '@/store/signIn/signUp';
import { emailAddress } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { BackdropForm, backdropFields } from '../components/BackdropForm';
import { PasswordRequest } from '../components/PasswordRequest';
import { emailRequired } from '../rules';

/**
 * FENDRA takes any text here, and PasswordRequest turns addressOnly off for the same edition. The
 * two choices must agree, or the field and its rules would want different things.
 */
const rules = {
  email: isWL(FENDRA) ? [emailRequired] : [emailAddress('home.account.errors.email_valid'), emailRequired],
};

export function ForgotPasswordScene() {
  const dispatch = useAppDispatch();
  const form = useForm({ email: useAppSelector(selectAuth).email }, rules);
  return (
    <BackdropForm title={strings('start.forgot_password_title')}>
      <PasswordRequest
        form={form}
        look={backdropFields}
        onSend={(email) => dispatch(forgotPassword(email))}
        onLogIn={() => ReactNavigationActions.popTo('login')}
      />
    </BackdropForm>
  );
}

import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { selectAuth } from '@/store/auth/selectors';
import { forgotPassword } from '@/store/auth/signUp';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { emailAddress } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { BackdropForm, backdropFields } from '../components/BackdropForm';
import { PasswordRequest } from '../components/PasswordRequest';
import { emailRequired } from '../rules';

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

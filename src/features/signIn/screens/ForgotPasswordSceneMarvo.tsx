/*
 * Requests a new password for an account within one association, which arrives as a route
 * parameter. Its id goes out with the address, and the whole association travels back to the login
 * screen, which needs it to pick its layout.
 */
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectAuth } from '@/store/signIn/selectors';
import { forgotPassword } from '@/store/signIn/signUp';
import { emailAddress } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { MarvoForm } from '../components/MarvoForm';
import { PasswordRequest } from '../components/PasswordRequest';
import { emailRequired } from '../rules';

/**
 * The address rule is told to trim, so blanks at the ends may pass it and are cut off before
 * sending.
 */
const rules = { email: [emailAddress('home.account.errors.email_valid', { trim: true }), emailRequired] };

export function ForgotPasswordSceneMarvo({ route }: ScreenProps<'forgotPasswordMarvo'>) {
  const { association } = route.params;
  const dispatch = useAppDispatch();
  const form = useForm({ email: useAppSelector(selectAuth).email }, rules, { validateAtStart: true });
  return (
    <MarvoForm title={strings('start.forgot_password_title')}>
      <PasswordRequest
        form={form}
        onSend={(email) => dispatch(forgotPassword(email.trim(), association.id))}
        onLogIn={() => ReactNavigationActions.popTo('loginMarvo', { association })}
      />
    </MarvoForm>
  );
}

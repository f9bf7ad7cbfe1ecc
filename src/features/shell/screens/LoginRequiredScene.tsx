import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { logout } from '@/store/signIn/actions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Notice } from '../components/Notice';

export function LoginRequiredScene() {
  const dispatch = useAppDispatch();
  return (
    <Notice icon="my_profile" text={strings('login_required')}>
      {/* Signing out ends the login-later mode, which brings the login flow back. */}
      <GradientButton size="large" text={strings('login')} onPress={() => dispatch(logout())} />
    </Notice>
  );
}

import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { logout } from '@/store/signIn/actions';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';

/** Signing out ends the browsing without an account, which brings the sign-in screens back. */
export function LoginLightbox() {
  const dispatch = useAppDispatch();
  return (
    <MessageLightbox
      text={strings('login_required')}
      buttons={[{ text: strings('login'), action: () => dispatch(logout()) }]}
    />
  );
}

import { useState } from 'react';
import { getAppsupportEmail } from '@/config/locale';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { openLink } from '@/platform/links';
import { Overlay } from '@/platform/Overlay';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { logout } from '@/store/signIn/actions';
import type { RootState } from '@/store/types';
import { userLoading } from '@/store/user/actions';
import { selectPreferences } from '@/store/user/selectors';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { useNow } from '@/ui/useNow';
import { BrekkoIdCard } from '../components/BrekkoIdCard';
import { BrekkoIdConnection } from '../components/BrekkoIdConnection';

/** The record may take a while to tell of a new link. Until then the prompt would keep the member out of the app. */
const PAUSE_MS = 15 * 60 * 1000;

const selectNeedsLink = (state: RootState) =>
  !state.auth.isOnboarding && !isBusy(state, userLoading) && !selectPreferences(state).brekko_id;

/** Lies over every screen, and asks a member with an account of the app's own to link it to a Brekko ID. */
export function BrekkoIdConnectScene() {
  const memberId = useAppSelector(({ auth, home }) => (auth.isLoggedIn ? home.user.id : undefined));
  // The key drops all that is held when the member changes.
  return memberId ? <Prompt key={memberId} /> : null;
}

function Prompt() {
  const dispatch = useAppDispatch();
  const [connecting, setConnecting] = useState(false);
  const [pausedUntil, setPausedUntil] = useState(0);
  const now = useNow();
  const due = useAppSelector(selectNeedsLink) && now > pausedUntil;
  const token = useAppSelector(({ home }) => home.user.preferences?.webview_token ?? '');

  const close = (done: boolean) => {
    setConnecting(false);
    if (done) setPausedUntil(Date.now() + PAUSE_MS);
  };

  if (!connecting && !due) return null;
  const lesser = { size: 'large', color: brand.colors.primary } as const;
  return (
    <Overlay label={strings('brekko_id.web_title')} onRequestClose={() => setConnecting(false)}>
      {connecting ? (
        <BrekkoIdConnection token={token} onClose={close} />
      ) : (
        <BrekkoIdCard
          title={strings('brekko_id.connect_title')}
          text={strings('brekko_id.connect_description')}
          note={strings('brekko_id.connect_italics')}
          button={strings('brekko_id.connect')}
          onPress={() => setConnecting(true)}
        >
          <OutlineButton
            {...lesser}
            text={strings('brekko_id.contact_us')}
            onPress={() => openLink(`mailto:${getAppsupportEmail()}`)}
          />
          <OutlineButton {...lesser} text={strings('home.settings.logout')} onPress={() => dispatch(logout())} />
        </BrekkoIdCard>
      )}
    </Overlay>
  );
}

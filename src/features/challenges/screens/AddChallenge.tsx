import { useState } from 'react';
import { getAccessToken } from '@/api/tokens';
import { settings } from '@/config/settings';
import { currentLocale, strings } from '@/i18n/strings';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { getActiveChallenges } from '@/store/challenges/overview';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUserProfile } from '@/store/user/actions';
import { selectPreferences } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { WebPage } from '@/ui/web/WebPage';

const CREATION = 'challenge/create';

/** Where the page goes once the challenge is there. */
const DONE = 'status_ok';

/** Challenges are created on a web page, which knows the member by either token. */
function creationPage(accessToken: string | null, webViewToken = ''): string {
  const page = `${settings.webUrl}/resources.php/${currentLocale()}/${CREATION}`;
  return accessToken
    ? `${page}?access_token=${encodeURIComponent(accessToken)}`
    : `${page}/user/${encodeURIComponent(webViewToken)}`;
}

export function AddChallenge() {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const webViewToken = useAppSelector((state) => selectPreferences(state).webview_token);
  const { result, failed, onRefresh } = useLoad(async () => {
    // The page itself can't renew a token that has run out. Any request of the app's does, once it gets an answer.
    const hasAnswered = (await dispatch(loadUserProfile())) || (await dispatch(getActiveChallenges()));
    return hasAnswered && { accessToken: await getAccessToken() };
  });
  const [onCreation, setOnCreation] = useState(true);

  function shouldLoad(address: string): boolean {
    setOnCreation(address.includes(CREATION));
    if (!address.includes(DONE)) return true;
    // Back to the list that it was opened from.
    close();
    void dispatch(getActiveChallenges());
    return false;
  }

  return (
    <Screen>
      <TopBar title={strings('challenges.add_challenge.title')} hideBack={!onCreation} />
      {result ? (
        // Its address holds a token, so that nothing of it may stay on the device.
        <WebPage
          uri={creationPage(result.accessToken, webViewToken)}
          label={strings('challenges.add_challenge.title')}
          cacheEnabled={false}
          shouldLoad={shouldLoad}
        />
      ) : failed ? (
        <FailedState onRetry={onRefresh} />
      ) : (
        <LoadingState />
      )}
    </Screen>
  );
}

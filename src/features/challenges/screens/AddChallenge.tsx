import { useState } from 'react';
import { getAccessToken } from '@/api/tokens';
import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { settings } from '@/config/settings';
import { currentLocale, strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { getActiveChallenges } from '@/store/challenges/overview';
import { selectPreferences, selectUser } from '@/store/home/user/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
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
  const webViewToken = useAppSelector((state) => selectPreferences(state).webview_token);
  const isGamified = useAppSelector((state) => Boolean(selectUser(state).zezo?.gamified));
  const { result } = useLoad(async () => ({ accessToken: await getAccessToken() }));
  const [onCreation, setOnCreation] = useState(true);

  function leave() {
    if (!isWL(FENDRA)) ReactNavigationActions.popTo('challenges');
    else if (isGamified) ReactNavigationActions.popTo('gamificationStart');
    else ReactNavigationActions.pop();
    void dispatch(getActiveChallenges());
  }

  function shouldLoad(address: string): boolean {
    setOnCreation(address.includes(CREATION));
    if (!address.includes(DONE)) return true;
    leave();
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
      ) : (
        <LoadingState />
      )}
    </Screen>
  );
}

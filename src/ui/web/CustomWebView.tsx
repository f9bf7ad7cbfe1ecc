import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { WebPage } from './WebPage';

const PROFILE = 'https://profile/';

function shouldLoad(address: string): boolean {
  if (!address.startsWith(PROFILE)) return true;
  // The id ends up in a request's path, so nothing but digits will do.
  const [, userId] = /^(\d+)(?:[/?#]|$)/.exec(address.slice(PROFILE.length)) ?? [];
  if (userId) ReactNavigationActions.friend({ userId });
  return false;
}

/** A web page whose profile links open the app's own profile screen. */
export function CustomWebView({ source, cacheState = true }: { source: { uri: string }; cacheState?: boolean }) {
  return (
    <WebPage
      uri={source.uri}
      label={strings('kit.web_page')}
      cacheEnabled={cacheState}
      scrollsInside
      shouldLoad={shouldLoad}
    />
  );
}

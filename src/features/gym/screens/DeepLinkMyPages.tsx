import { getMyPageLink } from '@/features/settings/chainLinks';
import { useGymCountry } from '@/features/settings/useGymCountry';
import { strings } from '@/i18n/strings';
import { getSSOToken_nostate } from '@/store/gym/member';
import { useAppDispatch } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { WebPage } from '@/ui/web/WebPage';

/** The member's pages on the chain's own site, opened by a link from outside. */
export function DeepLinkMyPages() {
  const dispatch = useAppDispatch();
  const country = useGymCountry();
  const { result, failed, onRefresh } = useLoad(async () => {
    const token = await dispatch(getSSOToken_nostate());
    return token === undefined ? undefined : { token };
  });
  const title = strings('home.settings.myPages');
  const isReady = result && !country.loading;

  return (
    <Screen>
      <TopBar title={title} />
      {/* The token in the address signs the member in, so nothing of the page may stay on the phone. */}
      {isReady ? (
        <WebPage uri={getMyPageLink(country.gymCountry, result.token)} label={title} cacheEnabled={false} />
      ) : null}
      {!isReady && failed ? <FailedState onRetry={onRefresh} /> : null}
      {isReady || failed ? null : <LoadingState />}
    </Screen>
  );
}

/*
 * Shows statistics pages of the web site under native tabs. The address of a page needs the
 * member's token from the preferences; without one the user is loaded first, and the page appears
 * once the store has it. Opening the screen also sends a gamification event.
 */
import { useEffect, useState } from 'react';
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { getUserLanguage } from '@/config/locale';
import { settings } from '@/config/settings';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import type { ScreenProps } from '@/navigation/types';
import { sendZezoStatsView } from '@/store/gamification/events';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUser } from '@/store/user/actions';
import { selectPreferences } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { HeaderTabs } from '@/ui/headers/HeaderTabs';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { WebPage } from '@/ui/web/WebPage';

interface Page {
  title: TextKey;
  name: string;
  hidden?: boolean;
}

/**
 * The order is part of the route's contract, since `initialTab` is an index into this list.
 */
const pages: readonly Page[] = [
  { title: 'home.profile.stats_exercise', name: 'index' },
  { title: 'home.profile.stats_body', name: 'weight', hidden: isWL(MARVO) },
  { title: 'home.profile.stats_steps', name: 'steps' },
];

/**
 * `filter` keeps the same objects, which lets `indexOf` find the current page among the tabs.
 */
const tabs = pages.filter(({ hidden }) => !hidden);

/** Who knows the token sees the member's figures, so the address is kept nowhere. */
const addressOf = (name: string, token: string) =>
  `${settings.webUrl}/resources.php/${getUserLanguage()}/mobilestats/${name}/user/${encodeURIComponent(token)}/nomenu/true`;

/** The member's statistics, as the web site draws them. */
export function StatsScene({ route }: ScreenProps<'statsScene'>) {
  const dispatch = useAppDispatch();
  // `initialTab` counts hidden pages too, so 2 means steps even where weight has no tab.
  // `onSelect` counts in `tabs`.
  const [page, setPage] = useState<Page | undefined>(pages[route.params?.initialTab ?? 0]);
  const token = useAppSelector(selectPreferences).webview_token;
  // With a token at hand there is nothing to load, hence null.
  const { loading, onRefresh } = useLoad(token ? null : () => dispatch(loadUser()));

  useEffect(() => void dispatch(sendZezoStatsView()), [dispatch]);

  // The key gives each page a web view of its own instead of steering one from address to address.
  return (
    <Screen>
      <TopBar title={strings('home.profile.stats_header')} />
      <HeaderTabs
        tabs={tabs.map(({ title }) => ({ title: strings(title) }))}
        current={page ? tabs.indexOf(page) : -1}
        onSelect={(index) => setPage(tabs[index])}
      />
      {token && page ? (
        <WebPage key={page.name} uri={addressOf(page.name, token)} label={strings(page.title)} cacheEnabled={false} />
      ) : null}
      {token ? null : loading ? <LoadingState /> : <FailedState onRetry={onRefresh} />}
    </Screen>
  );
}

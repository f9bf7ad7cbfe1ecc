/*
 * Shows the campaign challenge's leaderboard in pages, with a menu for reading the rules and for
 * leaving. The rows come from `useRows`, while the campaign in the store supplies the rules and,
 * if it has results, the leader that bars are measured by.
 */
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { campaignChallengeResult, leaveCampaignChallenge } from '@/store/challenges/campaign';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { CampaignChallengeUserView } from '../components/campaign/CampaignChallengeUserView';
import { campaignRulesItem } from '../rulesItem';
import { useRows } from '../useRows';

/** This week's whole leaderboard. */
export function CampaignChallengeResultsScene() {
  const dispatch = useAppDispatch();
  const campaign = useAppSelector(({ challenges }) => challenges.campaignChallenge);
  const rows = useRows('campaignChallengeResult', campaignChallengeResult);
  // The campaign's first result is the leader. Without a campaign or results the default steps in,
  // the first row loaded here, and without that the rows get 0.
  const [leader = rows.data[0]] = campaign?.results?.data ?? [];
  // The list is reloaded only once leaving has succeeded; a falsy answer ends the chain.
  const leave = useSubmit(async () => (await dispatch(leaveCampaignChallenge())) && rows.onRefresh());
  // The rules need a campaign in the store, while leaving is offered without one, too.
  const menu = [
    ...(campaign ? [campaignRulesItem(campaign)] : []),
    {
      title: strings('campaign_challenge.leave_challenge'),
      action: leave.run,
    },
  ];
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('campaign_challenge.leaderboard_title')} menu={menu} />
      <List
        {...rows}
        tabIndex={0}
        keyExtractor={({ user }) => String(user.id)}
        renderItem={({ item }) => <CampaignChallengeUserView result={item} leaderValue={leader?.value ?? 0} />}
      />
      {leave.busy ? <BusyCover title={strings('saving')} /> : null}
    </Screen>
  );
}

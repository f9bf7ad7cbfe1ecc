/*
 * Lets the member join or leave the campaign and pages through its leaderboard. After either
 * change the new participation is written into the held record first, and then the campaign is
 * loaded again. Joining also shows a message, if the member is still on the page where they
 * started.
 */
import { CampaignChallengeService } from '@/api/challenges/CampaignChallengeService';
import { strings } from '@/i18n/strings';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { doOnce } from '../once/doOnce';
import { deletion } from '../sending';
import type { SyncThunk, Thunk } from '../types';
import { save } from '../work';
import { campaignChallenge, loadRows } from './overview';
import { CAMPAIGN_CHALLENGE_LOADED } from './reducer';

/** A page of this week's leaderboard. */
export const campaignChallengeResult = (offset = 0) =>
  loadRows(
    'campaignChallengeResult',
    offset,
    CampaignChallengeService.getCampaignChallengeResult(offset),
    ({ data, next_offset }) => ({ rows: data, next: next_offset }),
  );

/** Notes at once whether the member takes part, so that it also stands when the campaign can't be loaded again. */
const changeParticipation =
  (participating: boolean): Thunk<unknown> =>
  (dispatch, getState) => {
    const held = getState().challenges.campaignChallenge;
    const participant_info = held && { ...held.participant_info, participating, joinable: !participating };
    // Without a held campaign there is nothing to note, and the load below has to bring the
    // record.
    if (participant_info) dispatch(CAMPAIGN_CHALLENGE_LOADED({ campaignChallenge: { ...held, participant_info } }));
    return dispatch(campaignChallenge());
  };

export const joinCampaignChallenge = () => {
  // Taken before the request, so that it refers to the page from which the member joined.
  const { isOnTop } = pageOnTop();
  return save({
    request: doOnce({
      key: 'join campaign',
      request: CampaignChallengeService.joinCampaignChallenge(),
      look: CampaignChallengeService.getCampaignChallenge(),
      // Lets a repeated attempt recognise that an earlier one arrived although its answer was
      // lost.
      isDone: ({ participant_info }) => participant_info.participating,
    }),
    saved: (): SyncThunk => (dispatch) => {
      // Comes before the check of the page, as the new state counts wherever the member has gone.
      void dispatch(changeParticipation(true));
      if (!isOnTop()) return;
      const [header, text] = [strings('campaign_challenge.joined_title'), strings('campaign_challenge.joined_text')];
      ReactNavigationActions.info_lightbox({ data: { header, text } });
    },
  });
};

export const leaveCampaignChallenge = () =>
  save({
    request: deletion(CampaignChallengeService.leaveCampaignChallenge()),
    saved: () => changeParticipation(false),
  });

import { CampaignChallengeService } from '@/api/challenges/CampaignChallengeService';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { SyncThunk } from '../types';
import { save } from '../work';
import { campaignChallenge, loadRows } from './overview';

/** A page of this week's leaderboard. */
export const campaignChallengeResult = (offset = 0) =>
  loadRows(
    'campaignChallengeResult',
    offset,
    CampaignChallengeService.getCampaignChallengeResult(offset),
    ({ data, next_offset }) => ({ rows: data, next: next_offset }),
  );

export const joinCampaignChallenge = () =>
  save({
    request: CampaignChallengeService.joinCampaignChallenge(),
    saved: (): SyncThunk => (dispatch) => {
      void dispatch(campaignChallenge());
      const [header, text] = [strings('campaign_challenge.joined_title'), strings('campaign_challenge.joined_text')];
      ReactNavigationActions.info_lightbox({ data: { header, text } });
    },
  });

export const leaveCampaignChallenge = () =>
  save({ request: CampaignChallengeService.leaveCampaignChallenge(), saved: () => campaignChallenge() });

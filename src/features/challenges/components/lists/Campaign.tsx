import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { campaignChallenge } from '@/store/challenges/overview';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { CampaignChallengeCard } from '../cards/CampaignChallengeCard';

/** The campaign's card over the lists, in the edition that has one. */
export function Campaign() {
  const dispatch = useAppDispatch();
  const campaign = useAppSelector((state) => state.challenges.campaignChallenge);
  useLoad(isWL(PELNO) ? () => dispatch(campaignChallenge()) : null);
  return isWL(PELNO) && campaign ? <CampaignChallengeCard challenge={campaign} /> : null;
}

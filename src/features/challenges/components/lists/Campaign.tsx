import { StyleSheet, View } from 'react-native';
import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { campaignChallenge } from '@/store/challenges/overview';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { CampaignChallengeCard } from '../cards/CampaignChallengeCard';

/** The campaign's card over the lists, in the edition that has one. */
export function Campaign() {
  const dispatch = useAppDispatch();
  const campaign = useAppSelector((state) => state.challenges.campaignChallenge);
  const hadOne = useAppSelector(({ home }) => home.hasCampaign);
  const { loading, onRefresh } = useLoad(isWL(PELNO) ? () => dispatch(campaignChallenge()) : null);
  useReturn(onRefresh);
  if (!isWL(PELNO)) return null;
  if (campaign) return <CampaignChallengeCard challenge={campaign} style={styles.card} />;
  // The lists below stay where they are when it comes.
  return hadOne && loading ? <View style={styles.card} /> : null;
}

const styles = StyleSheet.create({ card: { minHeight: 78, marginHorizontal: 16, marginVertical: 12 } });

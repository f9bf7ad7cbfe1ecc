/*
 * Draws the store's campaign record as one page, with a footer for joining and a menu entry for
 * leaving. The scene hands its request to useLoad and reads the record from the store, so there is
 * a page only once the record is there; until then a loading or failed state takes its place. The
 * flags in participant_info choose among the parts: the description, the rules link, the footer
 * and the leave entry. Joining and leaving both dispatch through useSubmit, and the page takes its
 * new shape when the store's record changes, not from what those calls return.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { dateText, rangeText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { joinCampaignChallenge, leaveCampaignChallenge } from '@/store/challenges/campaign';
import { campaignChallenge } from '@/store/challenges/overview';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { DetailPage } from '@/ui/layout/DetailPage';
import { PageFooter } from '@/ui/layout/PageFooter';
import { Screen } from '@/ui/layout/Screen';
import { CardSection, Section } from '@/ui/layout/Section';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { BannerCard } from '../components/campaign/BannerCard';
import { Description } from '../components/campaign/Description';
import { LastWeek } from '../components/campaign/LastWeek';
import { ThisWeek } from '../components/campaign/ThisWeek';
import { campaignRulesItem } from '../rulesItem';

/** The campaign that all members of the edition may join. */
export function CampaignChallengeScene() {
  const dispatch = useAppDispatch();
  // This may be empty on the first render. The folded state below is taken from that render alone:
  // with no record it starts as false, and joining later does not fold the description while it is
  // being read.
  const campaign = useAppSelector(({ challenges }) => challenges.campaignChallenge);
  // Who takes part has read the description.
  const [startsFolded] = useState(campaign?.participant_info.participating === true);
  // One onRefresh serves the first load, the return to the screen and the retry button, so all
  // three ask for the campaign in the same way.
  const { failed, onRefresh } = useLoad(() => dispatch(campaignChallenge()));
  useReturn(onRefresh);
  const join = useSubmit(() => dispatch(joinCampaignChallenge()));
  const leave = useSubmit(() => dispatch(leaveCampaignChallenge()));

  // Every hook stands above this return, because React needs the same hooks in each render. The
  // failure is looked at only while there is no record; with one in the store the page is drawn
  // even if a later load fails.
  if (!campaign) {
    return (
      <DetailPage title="" header={null}>
        {failed ? <FailedState onRetry={onRefresh} /> : <LoadingState />}
      </DetailPage>
    );
  }

  const { title, image, description, banner, start_date, end_date, participant_info, results, winners } = campaign;
  const { participating, joinable, current_result } = participant_info;
  // Being joinable is not enough, as a participant has nothing left to join. This one flag adds
  // the footer, the bottom edge and the rules link in the page, so they come and go together.
  const canJoin = joinable && !participating;
  // Used twice: as the first menu entry, and for who can still join also as a link in the page,
  // with the same title and action.
  const rules = campaignRulesItem(campaign);
  const leaving = { title: strings('campaign_challenge.leave_challenge'), action: leave.run };

  return (
    <Screen edges={canJoin ? ['bottom'] : []}>
      <DetailPage
        title={title}
        picture={image}
        menu={[rules, ...(participating ? [leaving] : [])]}
        header={
          <View style={styles.header}>
            <Text onPicture>{rangeText(dateText(start_date, 'D MMMM'), dateText(end_date, 'D MMMM'))}</Text>
            <Text role="heading" variant="h1" onPicture align="center" numberOfLines={3}>
              {title}
            </Text>
          </View>
        }
      >
        {participating || joinable ? (
          <>
            <CardSection title={participating ? undefined : strings('campaign_challenge.description_title')}>
              <Description text={description} startsFolded={startsFolded} />
            </CardSection>
            {banner ? (
              <Section>
                <BannerCard banner={banner} />
              </Section>
            ) : null}
          </>
        ) : null}
        {canJoin ? <TextButton text={rules.title} color={brand.colors.primary} onPress={rules.action} /> : null}
        <LastWeek winners={winners} />
        {results ? <ThisWeek results={results} current={current_result} /> : null}
      </DetailPage>
      {canJoin ? (
        <PageFooter>
          <GradientButton
            size="large"
            colorPreset="primary"
            text={strings('campaign_challenge.join_button')}
            loading={join.busy}
            onPress={join.run}
          />
        </PageFooter>
      ) : null}
      {leave.busy ? <BusyCover title={strings('saving')} /> : null}
    </Screen>
  );
}

/**
 * The header takes no touches, so they reach what lies under its texts.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 20,
    pointerEvents: 'none',
  },
});

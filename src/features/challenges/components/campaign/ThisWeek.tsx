/*
 * Lays out the current campaign week: the member's own place if there is one, then the leaderboard
 * in a card, then a button to the full results. The rows appear in the order in which they come.
 */
import { StyleSheet } from 'react-native';
import type { CampaignChallengeRecord } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Section } from '@/ui/layout/Section';
import { RowsCard } from '@/ui/lists/RowsCard';
import { Text } from '@/ui/text/Text';
import { CampaignChallengeCurrentPositionView } from './CampaignChallengeCurrentPositionView';
import { CampaignChallengeUserView } from './CampaignChallengeUserView';

interface Props {
  /**
   * Null is ruled out, so the parent must have the results before it draws this section.
   */
  results: NonNullable<CampaignChallengeRecord['results']>;
  /** The member's own. */
  current: CampaignChallengeRecord['participant_info']['current_result'];
}

/** The week's leaders, and the member's own place. */
export function ThisWeek({ results: { week, data }, current }: Props) {
  // The first row is taken as the leader, and its value goes to each row as the measure for the
  // bars. The list must therefore come with the highest value first. If it is empty no rows are
  // drawn, and the fallback of 0 is not used.
  return (
    <Section title={`${strings('campaign_challenge.this_week_title')} (${strings('week_short_dot')} ${week})`}>
      {current ? <CampaignChallengeCurrentPositionView result={current} /> : null}
      <Text role="heading" variant="h7" color={brand.colors.light_text}>
        {strings('campaign_challenge.leaderboard_title')}
      </Text>
      <RowsCard>
        {data.map((result) => (
          <CampaignChallengeUserView key={result.user.id} result={result} leaderValue={data[0]?.value ?? 0} />
        ))}
      </RowsCard>
      <OutlineButton
        text={strings('home.show_all')}
        color={brand.colors.primary}
        size="medium"
        onPress={() => ReactNavigationActions.campaignChallengeResults()}
        style={styles.button}
      />
    </Section>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginTop: 8 } });

/*
 * Lists the winners that came with the route, one section for each week in the order given, and
 * loads nothing itself.
 */
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { amountText, numberText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Avatar } from '@/ui/images/Avatar';
import { Screen } from '@/ui/layout/Screen';
import { ListRow } from '@/ui/lists/ListRow';
import { SectionedList } from '@/ui/lists/SectionedList';

/** The winners of every week that is over. */
export function CampaignChallengeWinnersScene({ route }: ScreenProps<'campaignChallengeWinners'>) {
  // Rows are keyed by their index, which ties a key to a place and not to a person; that suits
  // winners handed over once with the route. A position of 1 puts a number sign and the number
  // before the name, while a missing or zero position passes no number on to joinTexts.
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('campaign_challenge.winners_title')} />
      <SectionedList
        tabIndex={0}
        sections={route.params.winners.map(({ week, results }) => ({
          title: `${strings('statistics.week')} ${week}`,
          data: results,
        }))}
        keyExtractor={(_winner, index) => String(index)}
        renderItem={({ item: winner }) => (
          <ListRow
            title={joinTexts([winner.position && `#${numberText(winner.position)}`, displayName(winner)], ' ')}
            left={<Avatar uri={winner.image} name={displayName(winner)} size={50} />}
            value={amountText(winner.result, 'xp')}
            divider
          />
        )}
      />
    </Screen>
  );
}

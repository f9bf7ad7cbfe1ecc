/*
 * Shows the one toplist that the route's type names, under a bar whose button opens a sheet about
 * it. The type decides twice: which of the three views is drawn, and which pair of texts the sheet
 * holds. Only the sheet's visibility is state here; the views get their challenge from the route.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SwipedScrollView } from '@/ui/sheets/SwipeDown';
import { Text } from '@/ui/text/Text';
import { ChallengeParticipantsView } from '../components/toplists/ChallengeParticipantsView';
import { ChallengeSectionsView } from '../components/toplists/ChallengeSectionsView';
import { ChallengeTeamsView } from '../components/toplists/ChallengeTeamsView';

/**
 * Given to whichever view is drawn, so the three kinds of list look alike on this screen.
 */
const look = { starIcon: true };

/** One whole toplist, with an explanation of its order. */
export function ChallengeToplistScene({ route }: ScreenProps<'challengeToplist'>) {
  const { challenge, title, type, sectionId } = route.params;
  const [isExplained, setIsExplained] = useState(false);
  // Teams and sections share one explanation. The value is the stem of two text keys, with _header
  // and _body added below, so both texts must exist for each stem.
  const about = type === 'individual' ? 'toplist_info' : 'teams_toplist_info';
  // The types exclude each other, so at most one list is mounted. Only the teams view takes the
  // section id, which narrows it to a section when there is one.
  return (
    <Screen edges={['top']}>
      <TopBar title={title} buttons={[{ text: strings('challenges.info'), action: () => setIsExplained(true) }]} />
      {type === 'teams' ? <ChallengeTeamsView {...look} challenge={challenge} sectionId={sectionId} /> : null}
      {type === 'individual' ? <ChallengeParticipantsView {...look} challenge={challenge} /> : null}
      {type === 'sections' ? <ChallengeSectionsView {...look} challenge={challenge} /> : null}
      <BottomSheet
        visible={isExplained}
        canBePulled
        onClose={() => setIsExplained(false)}
        title={strings(`challenges.${about}_header`)}
      >
        <SwipedScrollView tabIndex={0} contentContainerStyle={styles.sheet}>
          <Text style={styles.text}>{strings(`challenges.${about}_body`)}</Text>
        </SwipedScrollView>
      </BottomSheet>
    </Screen>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 20, paddingBottom: 32 },
  text: { lineHeight: 20 },
});

/*
 * Puts two cards, each starting a survey, above a shelf of the tests passed in. The cards stay
 * whether or not such a test is among them.
 */
import { StyleSheet, View } from 'react-native';
import type { TestNotation } from '@/api/diary/records';
import { ActionCard } from '@/features/common/components/ActionCard';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { TestShelf } from './TestShelf';

/** The ways into the two tests of this edition, over those that the member has done. */
export function TorvaneTests({ tests }: { tests: readonly TestNotation[] }) {
  const button = strings('home.profile.start_survey');
  // A fragment adds no view of its own, so the cards and the shelf become children of the parent's
  // container. In Lifo its gap of 20 thus falls between them.
  return (
    <>
      <View style={styles.cards}>
        <ActionCard
          title={strings('home.profile.lifestyle_profile_header')}
          text={strings('home.profile.lifestyle_profile_description_not_done')}
          button={button}
          onPress={() => ReactNavigationActions.survey({ isLifestyleTest: true })}
        />
        <ActionCard
          title={strings('lifo.lifo')}
          text={strings('lifo.description')}
          button={button}
          onPress={() => ReactNavigationActions.lifoSurvey()}
        />
      </View>
      <TestShelf tests={tests} />
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, paddingHorizontal: 16 } });

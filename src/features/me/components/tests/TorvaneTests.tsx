import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { TestNotation } from '@/api/diary/records';
import { ActionCard } from '@/features/common/components/ActionCard';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { findPlannedLifo } from '@/store/surveys/requests';
import { TestShelf } from './TestShelf';

/** The ways into the two tests of this edition, over those that the member has done. */
export function TorvaneTests({ tests }: { tests: readonly TestNotation[] }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Looked for at each press: one that was done since must not be done over.
  const start = useSubmit(async () => {
    const test = await dispatch(findPlannedLifo());
    if (navigation.isFocused()) ReactNavigationActions.lifoSurvey({ test });
  });
  const button = strings('home.profile.start_survey');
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
          loading={start.busy}
          onPress={start.run}
        />
      </View>
      <TestShelf tests={tests} />
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, paddingHorizontal: 16 } });

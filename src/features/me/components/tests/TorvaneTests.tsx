import { StyleSheet, View } from 'react-native';
import type { TestNotation } from '@/api/diary/records';
import { SurveyService } from '@/api/surveys/SurveyService';
import { ActionCard } from '@/features/common/components/ActionCard';
import { strings } from '@/i18n/strings';
import { addDays, today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { load } from '@/store/work';
import { useLoad } from '@/ui/lists/useLoad';
import { TestShelf } from './TestShelf';

/** How far away a planned test may be to be the one that the member takes. */
const DAYS_AROUND = 30;

/** The ways into the two tests of this edition, over those that the member has done. */
export function TorvaneTests({ tests }: { tests: readonly TestNotation[] }) {
  const dispatch = useAppDispatch();
  const { result } = useLoad(() => {
    const [from, to] = [addDays(today(), -DAYS_AROUND), addDays(today(), DAYS_AROUND)];
    return dispatch(load({ request: SurveyService.loadPlannedTest(from, to) }));
  });
  const test = result?.diarynotations[0] ?? null;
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
          onPress={() => ReactNavigationActions.lifoSurvey({ test })}
        />
      </View>
      <TestShelf tests={tests} />
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, paddingHorizontal: 16 } });

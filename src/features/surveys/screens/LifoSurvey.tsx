/*
 * Takes a member through the LIFO questionnaire, from instructions to sent answers. `LifoSurvey`
 * gets the questions, from the store if the survey was begun earlier and otherwise from the
 * service, and waits until the member details are there as well. Closing the instructions puts
 * that survey in `answered`, which swaps the screen for `Questions`. There a page is left forwards
 * once its question is ranked, and the last page sends everything. A report that comes back leads
 * to the result screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { TestNotation } from '@/api/diary/records';
import { GET_LIFO_SURVEY, type LifoSurveyRecord, lifoSurveyShape } from '@/api/surveys/lifo';
import type { SurveyRecord } from '@/api/surveys/records';
import { brand } from '@/config/style';
import { useGraphql } from '@/features/common/useGraphql';
import { useMember } from '@/features/settings/useMember';
import { currentLocale, strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { showAlert } from '@/platform/alert';
import { showFailure } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { sendLifo } from '@/store/surveys/lifo';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { isAnswered } from '../answers';
import { Survey } from '../components/Survey';
import { LifoInstructions } from '../lifo/LifoInstructions';

/** The languages that the service has besides English. */
const translated = ['sv', 'hr'];

/**
 * Gives the service's questions the shape that the general survey form works with. The type 'lifo'
 * matters beyond display: `useAnswers` looks for it to decide that the answers are saved as they
 * change, and that leaving needs no question. The inner `id` is that of the question and hides the
 * survey's own.
 */
const surveyOf = ({ id, key, details, questions }: LifoSurveyRecord): SurveyRecord => ({
  id,
  key,
  title: details,
  values: questions.map(({ id, text, options }) => ({ id, type: 'lifo', name: text, options })),
});

/** The LIFO survey: how to answer, and then a page for each question. Half answered, it can be taken up again. */
export function LifoSurvey({ route }: ScreenProps<'lifoSurvey'>) {
  // A locale outside the list asks for the English questions, so 'de' is sent as 'en' while 'hr'
  // goes through unchanged.
  const locale = currentLocale();
  const { result, loading, onRefresh } = useGraphql(GET_LIFO_SURVEY, {
    clientName: 'lifo',
    variables: { surveyKey: 'lifo', locale: translated.includes(locale) ? locale : 'en' },
    shape: lifoSurveyShape,
    uncached: true,
  });
  // Saved answers change the store while the form is open, but the form doesn't start over:
  // `answered` keeps the record that was at hand when the instructions closed.
  const begun = useAppSelector(({ surveys }) => surveys.surveys.find(({ key }) => key === 'lifo'));
  const member = useMember();
  // From here on it is the form that holds the answers.
  const [answered, setAnswered] = useState<SurveyRecord>();
  // Stands below all the hooks, since React needs them to run in the same order on every render,
  // also after the switch to the questions.
  if (answered) return <Questions survey={answered} test={route.params?.test} />;

  // What was begun goes before what was fetched, or earlier answers would be lost. A fetched
  // survey without questions counts as no survey, and ends in the failed state once loading is
  // over.
  const survey = begun ?? (result?.survey.questions.length ? surveyOf(result.survey) : undefined);
  // Which failure counts depends on what is still lacking. With a survey at hand it is the
  // member's details, so a failed fetch doesn't stop somebody who has already begun. Without one,
  // it is a fetch that has ended with nothing to show.
  const failed = survey ? member.failed : !loading;
  // Whoever has not said where they are is asked that first, and their answer is saved.
  if (!survey || member.isMissing) {
    // Trying again repeats just the part that is lacking: the member's details when there is a
    // survey, otherwise the questions.
    return (
      <Screen background={brand.colors.container_background}>
        <TopBar title={strings('lifo.lifo')} />
        {failed ? <FailedState onRetry={survey ? member.onRetry : onRefresh} /> : <LoadingState />}
      </Screen>
    );
  }
  return <LifoInstructions title={survey.title} hide={() => setAnswered(survey)} />;
}

/**
 * Mounted with a complete survey, and keeps the page, the error and the sending to itself. `test`
 * may be missing, and then `sendLifo` gets undefined in its place.
 */
function Questions({ survey, test }: { survey: SurveyRecord; test?: TestNotation | null }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseRoute();
  // Counts from 0, as an index into `values`. The form counts from 1, hence the `page + 1` further
  // down.
  const [page, setPage] = useState(0);
  const [error, setError] = useState<{ index: number; errorText: string } | null>(null);

  // `sendLifo` answers with one of two words for a failure, or else with the report that the
  // result screen takes as its parameters. Both words have to be dealt with before `report` can be
  // used as such.
  const send = useSubmit(async (answers: SurveyRecord) => {
    const report = await dispatch(sendLifo(answers, test?.data));
    // The form stays open with its answers, so they can be sent once more.
    if (report === 'unreachable') return showFailure();
    if (report === 'refused') {
      const back = { text: strings('lifo.go_back'), onPress: () => close() };
      // Here the one button closes the form, unlike after a lost connection, where the member
      // stays on the page.
      return showAlert(strings('lifo.something_went_wrong'), strings('lifo.try_again'), [back]);
    }
    // Whoever went to another screen during the request gets neither the thanks nor the result in
    // their way. The finished form is still closed.
    if (!navigation.isFocused()) return close();
    const see = () => {
      // The form goes before the result opens, so that it doesn't stay behind the result as a page
      // to return to.
      close();
      ReactNavigationActions.lifoSurveyResult(report);
    };
    showAlert(strings('lifo.thanks'), strings('lifo.thanks_text'), [
      { text: strings('lifo.see_result'), onPress: see },
    ]);
  });

  // Checks the question on the current page alone, as the earlier ones were checked on the way
  // here. With `page` 2 it looks at the third question: unranked, the error is set at index 2 and
  // the page stays; ranked, the error is cleared and `page` becomes 3, or the answers are sent if
  // it was the last.
  function submit(answers: SurveyRecord, isLast: boolean) {
    const question = answers.values[page];
    // A page without a question counts as unranked, so it can neither move on nor send.
    const isRanked = !!question && isAnswered(question);
    setError(isRanked ? null : { index: page, errorText: strings('lifo.survey_error') });
    if (!isRanked) return;
    if (isLast) void send.run(answers);
    else setPage(page + 1);
  }

  return (
    <Survey
      survey={survey}
      pagingEnabled
      showTotalPagesAmount
      currentPage={page + 1}
      previous={() => setPage(page - 1)}
      submit={submit}
      sending={send.busy}
      error={error}
    />
  );
}

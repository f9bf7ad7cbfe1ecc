/*
 * Fetches a questionnaire, shows it and sends the answers. The route's parameters pick the source
 * in `loaderOf`, and the same order of precedence decides later how the answers are sent. A test
 * that has an id is fetched once more before sending, so that the answers can be combined with
 * what is stored by then. After that come the caller's callback, the closing of the form and the
 * notice, in that order.
 */
import { readShape } from '@/api/shape';
import { type SurveyRecord, surveyShape } from '@/api/surveys/records';
import { brand } from '@/config/style';
import { useFailedPage } from '@/features/common/useFailedPage';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { RouteParams, ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useAppDispatch } from '@/store/hooks';
import { latestFrom } from '@/store/sending';
import { loadAnalysis, loadLifestyleTest, loadTest, sendAnalysis, sendTest } from '@/store/surveys/requests';
import type { Thunk } from '@/store/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { withLatestAnswers } from '../answers';
import { Survey } from '../components/Survey';

type Asked = RouteParams['survey'];

/**
 * The first parameter that is set wins: a test at hand, then a coach's product, then a test's id,
 * then the lifestyle test. With both `test` and `coachProductId` it is the test that is shown.
 * Null means that the parameters name nothing to load.
 */
function loaderOf({
  test,
  coachProductId,
  testId,
  isLifestyleTest,
}: Asked): Thunk<SurveyRecord | null | undefined> | null {
  // Needs no request, but is wrapped as a thunk so that the caller can dispatch it like the
  // others.
  if (test) return async () => readShape(test.data, surveyShape);
  if (coachProductId) return loadAnalysis(coachProductId);
  if (testId) return loadTest(testId);
  return isLifestyleTest ? loadLifestyleTest() : null;
}

/** A test, the lifestyle test, or what a coach asks before personal training online. */
export function SurveyScene({ route: { params }, navigation }: ScreenProps<'survey'>) {
  const { test, coachProductId, date, months, callback } = params;
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const loader = loaderOf(params);
  // A null loader is passed on as null instead of being wrapped, since there would be nothing to
  // dispatch.
  const { result: survey, failed } = useLoad(loader && (() => dispatch(loader)));
  useFailedPage(failed, 'home.errors.title', 'connection_error');

  const send = useSubmit(async (answers: SurveyRecord) => {
    // Taken before the first await, so it stands for the page that was on top when sending began,
    // wherever the member has gone since.
    const page = pageOnTop();
    // Null and undefined differ here. Null says that there is no test with an id to look up, and
    // sending goes on with the answers as they are. Undefined says that the lookup gave nothing,
    // and sending stops with the form still open.
    const stored = test?.data.id ? await dispatch(latestFrom(loadTest(test.data.id))) : null;
    if (stored === undefined) return;
    const latest = survey && stored ? withLatestAnswers(survey, answers, stored) : answers;
    // A test goes before a coach's product, as in `loaderOf`. The analysis can use the plain
    // `answers`, because without a test nothing was looked up and there is nothing to combine.
    const isSent = await page.goOn(() =>
      dispatch(
        coachProductId && !test
          ? sendAnalysis(answers, { coachProductId, date, months })
          : sendTest({ ...latest, comment: '' }),
      ),
    );
    if (!isSent) return;
    // Runs as soon as the answers are sent, also when the member has left the form meanwhile.
    callback?.();
    // Has to be read before `close()`, because a closed form no longer has the focus and the
    // notice would be left out.
    const isOnTop = navigation.isFocused();
    // First, so that the form is gone however the member leaves the notice.
    close();
    if (!isOnTop) return;
    ReactNavigationActions.info_lightbox({
      data: { header: strings('tests.sent_header'), text: strings('tests.sent_text') },
    });
  });

  if (survey) return <Survey survey={survey} submit={send.run} sending={send.busy} />;
  return (
    <Screen background={brand.colors.container_background}>
      <TopBar />
      <LoadingState />
    </Screen>
  );
}

/*
 * Shows the report on a member's LIFO answers, with explanations, charts and, if asked for,
 * tables. `LifoSurveyResult` loads three things side by side: the scores, the texts in the
 * member's language and the test that the survey belonged to. The first two are required, while
 * the test merely decides whether the charts get their indicators. `Report` has no loading of its
 * own and lays out what it is given, in the order that the texts count on.
 */
import { StyleSheet, View } from 'react-native';
import { GET_LIFO_ANSWER, type LifoResult, lifoAnswerShape } from '@/api/surveys/lifo';
import { brand } from '@/config/style';
import { useGraphql } from '@/features/common/useGraphql';
import { strings } from '@/i18n/strings';
import { numberOf } from '@/lib/numbers';
import type { ScreenProps } from '@/navigation/types';
import { openLink } from '@/platform/links';
import { useAppDispatch } from '@/store/hooks';
import { loadLifoTest } from '@/store/surveys/lifo';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useLoad } from '@/ui/lists/useLoad';
import { MarkdownDocument } from '@/ui/markdown/MarkdownDocument';
import { Text } from '@/ui/text/Text';
import { LifoGraph } from '../lifo/LifoGraph';
import { LifoTable } from '../lifo/LifoTable';
import { lifoLabels } from '../lifo/labels';
import { valuesOf } from '../lifo/quadrants';
import { loadReportTexts, type ReportTexts } from '../lifo/texts/texts';

/** What a member's answers say about them. */
export function LifoSurveyResult({ route }: ScreenProps<'lifoSurveyResult'>) {
  // `id` is that of the sent answers and `test_id` that of the test around them. Without a
  // `test_id` there is no test to load, and the report comes without indicators.
  const { id, test_id, show_tables } = route.params;
  const dispatch = useAppDispatch();
  const answer = useGraphql(GET_LIFO_ANSWER, {
    clientName: 'lifo',
    variables: { surveyAnswerId: numberOf(id) ?? 0 },
    shape: lifoAnswerShape,
  });
  // A failed import doesn't reject, as `loadReportTexts` turns it into undefined. It therefore
  // shows as a missing `texts.result`, which is what the conditions below look at.
  const texts = useLoad(loadReportTexts);
  // It only tells whether to mark where the member stands, so a report can do without it.
  const test = useLoad(test_id ? () => dispatch(loadLifoTest(test_id)) : null, test_id);

  // The test is waited for too, although the report can do without it. Otherwise the indicators
  // could turn up in a chart that is already on the screen.
  const loading = answer.loading || texts.loading || test.loading;
  const result = answer.result?.userSurveyAnswer.result;
  // Starts all three again, whichever of them was lacking, and settles when they are all done.
  const retry = () => Promise.all([answer.onRefresh(), texts.onRefresh(), test.onRefresh()]);
  // The three conditions exclude each other, so one state shows at a time: loading, the report, or
  // the failure when scores or texts are absent after loading. A failed test alone still gives the
  // report.
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={strings('lifo.result')} />
      {loading ? <LoadingState /> : null}
      {!loading && result && texts.result ? (
        <Report
          result={result}
          texts={texts.result}
          showIndicators={!!test.result?.lifo_indicators}
          showTables={!!show_tables}
        />
      ) : null}
      {!loading && !(result && texts.result) ? <FailedState onRetry={retry} /> : null}
    </Screen>
  );
}

/**
 * Both required parts are present by the time these are passed on, so `Report` needs no check for
 * a missing result or missing texts.
 */
interface Props {
  result: LifoResult;
  texts: ReportTexts;
  showIndicators: boolean;
  showTables: boolean;
}

/**
 * The order of the parts carries meaning. The texts speak of the first and the second chart, and
 * of the chart that follows, so each explanation has to stay directly above the chart it
 * describes. Empty aims are left out, together with the gap they would take.
 */
function Report({ result, texts, showIndicators, showTables }: Props) {
  const { favorable, unfavorable, favorableDetails, unfavorableDetails } = result;
  // Shared by both charts, so that they have the same labels and size and can be compared. The
  // second one adds the favourable values to its own, as its text describes the way from one point
  // to the other. Its red dot is named as red in the Swedish text, so colour and wording change
  // together.
  const chart = { ...lifoLabels(), size: 300, showIndicators };
  return (
    <RefreshableScrollView tabIndex={0} contentContainerStyle={styles.report}>
      {texts.aims ? <Explanation text={texts.aims} /> : null}
      <Explanation text={texts.introduction} />
      <LifoGraph {...chart} values={valuesOf(favorable)} />
      {showTables ? (
        <View style={styles.table}>
          <Text role="heading" variant="button" size={12}>
            {strings('lifo.table_header_favorable')}
          </Text>
          <LifoTable result={favorableDetails} />
        </View>
      ) : null}
      <Explanation text={texts.pressure} />
      <LifoGraph
        {...chart}
        isUnfavorable
        profileDotColor="#ff0000"
        values={valuesOf(unfavorable)}
        favorableValues={valuesOf(favorable)}
      />
      {showTables ? <LifoTable result={unfavorableDetails} /> : null}
      <Explanation text={texts.styles} />
    </RefreshableScrollView>
  );
}

/**
 * Made once, outside the components, so that the Markdown gets the same object on each render. A
 * new one each time would look like a changed prop.
 */
const look = { styles: brand.styles.lifoResultMarkdown, onLinkPress: (address: string) => openLink(address) };

/** Comes with the page, where `Markdown` would put it in above a chart that is already being read. */
const Explanation = ({ text }: { text: string }) => <MarkdownDocument text={text} look={look} />;

const styles = StyleSheet.create({
  report: { gap: 32, padding: 16, paddingBottom: 32 },
  table: { gap: 8 },
});

import { ScrollView, StyleSheet, View } from 'react-native';
import type { SurveyItem, SurveyRecord } from '@/api/surveys/records';
import { brand } from '@/config/style';
import { Pager } from '@/features/onboarding/components/Pager';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { PageFooter } from '@/ui/layout/PageFooter';
import { Screen } from '@/ui/layout/Screen';
import { LongRows } from '@/ui/lists/LongRows';
import { ReadMoreText } from '@/ui/markdown/ReadMoreText';
import { Text } from '@/ui/text/Text';
import { finishSurvey } from '../answers';
import { useAnswers } from '../useAnswers';
import { Question } from './Question';

interface Props {
  /** Only the one that it is opened with counts. The answers go into a copy. */
  survey: SurveyRecord;
  /** Gets the answers. With pages, at every step onwards. */
  submit: (survey: SurveyRecord, isLast: boolean) => void;
  sending?: boolean;
  /** One question at a time, and the owner says which. */
  pagingEnabled?: boolean;
  /** Counted from 1. */
  currentPage?: number;
  previous?: (survey: SurveyRecord) => void;
  /** Shows the number of questions beside that of each. */
  showTotalPagesAmount?: boolean;
  /** Marks the question whose `number` is one more than `index`. */
  error?: { index: number; errorText: string } | null;
}

/** Any questionnaire as a whole screen. What happens to the answers is its owner's business. */
export function Survey({ survey, submit, sending, error, ...layout }: Props) {
  const { record, answer } = useAnswers(survey);
  const { currentPage = 1, showTotalPagesAmount } = layout;
  const { title, values, outro } = record;

  const drawQuestion = (item: SurveyItem, index: number) => (
    <Question
      key={`${item.id} ${index}`}
      {...{ item, index }}
      total={showTotalPagesAmount ? values.length : undefined}
      errorText={error && error.index + 1 === item.number ? error.errorText : undefined}
      onAnswer={answer}
    />
  );

  if (layout.pagingEnabled) {
    const isLast = currentPage === values.length;
    return (
      <Screen background={brand.colors.container_background} edges={['top', 'bottom']}>
        <TopBar title={title} />
        <Pager
          index={currentPage - 1}
          pages={values.map((item, index) => (
            <ScrollView key={`${item.id} ${index}`} contentContainerStyle={styles.page}>
              {drawQuestion(item, index)}
            </ScrollView>
          ))}
        />
        <PageFooter>
          <View style={styles.steps}>
            <GradientButton
              text={strings('lifo.prev')}
              size="large_flex"
              colorPreset="light_with_border"
              disabled={currentPage === 1}
              onPress={() => layout.previous?.(record)}
            />
            <GradientButton
              text={strings(isLast ? 'lifo.send' : 'lifo.next')}
              size="large_flex"
              colorPreset="primary"
              loading={sending}
              onPress={() => submit(finishSurvey(record), isLast)}
            />
          </View>
        </PageFooter>
      </Screen>
    );
  }

  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={title} />
      <KeyboardAwareScrollViewWrapper contentContainerStyle={styles.form}>
        <ReadMoreText
          text={record.coach_instruction ?? record.comment}
          readMoreString={strings('notations.read_more')}
          style={styles.intro}
        />
        <LongRows items={values} renderRow={drawQuestion} />
        <View style={styles.end}>
          {outro ? <Text variant="header">{outro}</Text> : null}
          <GradientButton
            text={strings('send')}
            size="large"
            colorPreset="primary"
            loading={sending}
            onPress={() => submit(finishSurvey(record), true)}
          />
        </View>
      </KeyboardAwareScrollViewWrapper>
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: 12, paddingBottom: 32 },
  intro: { paddingHorizontal: 16, paddingBottom: 12 },
  end: { gap: 20, paddingTop: 12, paddingHorizontal: 16 },
  page: { paddingTop: 20 },
  steps: { flexDirection: 'row', gap: 12 },
});

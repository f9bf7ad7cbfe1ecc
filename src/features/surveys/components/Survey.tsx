import type { SurveyItem, SurveyRecord } from '@/api/surveys/records';
import { finishSurvey } from '../answers';
import { useAnswers } from '../useAnswers';
import { Question } from './Question';
import { SurveyForm } from './SurveyForm';
import { SurveyPages } from './SurveyPages';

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
export function Survey(props: Props) {
  const { submit, sending, previous, currentPage = 1, error } = props;
  const { record, answer } = useAnswers(props.survey, sending);
  const total = props.showTotalPagesAmount ? record.values.length : undefined;

  const drawQuestion = (item: SurveyItem, index: number) => (
    <Question
      key={`${item.id} ${index}`}
      {...{ item, index, total }}
      isLast={!props.pagingEnabled && index === record.values.length - 1}
      errorText={error && error.index + 1 === item.number ? error.errorText : undefined}
      onAnswer={answer}
    />
  );
  const send = (isLast: boolean) => submit(finishSurvey(record), isLast);

  return props.pagingEnabled ? (
    <SurveyPages
      {...{ record, drawQuestion, currentPage, sending, error }}
      onPrevious={() => previous?.(record)}
      onNext={send}
    />
  ) : (
    <SurveyForm {...{ record, drawQuestion, sending }} onSend={() => send(true)} />
  );
}

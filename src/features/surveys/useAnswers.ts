import { useCallback, useEffect, useState } from 'react';
import type { SurveyItem, SurveyRecord } from '@/api/surveys/records';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { useAppDispatch } from '@/store/hooks';
import { saveSurvey } from '@/store/surveys/actions';
import { startSurvey } from './answers';

/** Changes one question, named by its place in the list. It stays the same function, so that the others need no redraw. */
export type OnAnswer = (index: number, answer: Pick<SurveyItem, 'value' | 'answers'>) => void;

/**
 * The questionnaire with the answers so far. Only one that ranks statements can be taken up again after leaving it: the
 * others ask first.
 */
export function useAnswers(survey: SurveyRecord, sending = false) {
  const dispatch = useAppDispatch();
  const [record, setRecord] = useState(() => startSurvey(survey));
  const [first] = useState(record);
  const isResumed = record.values.some(({ type }) => type === 'lifo');
  useDiscardQuestion(!isResumed && record !== first, sending);

  useEffect(() => {
    if (isResumed) dispatch(saveSurvey(record));
  }, [dispatch, isResumed, record]);

  const answer: OnAnswer = useCallback(
    (index, given) =>
      setRecord((held) => ({
        ...held,
        values: held.values.map((item, at) => (at === index ? { ...item, ...given } : item)),
      })),
    [],
  );
  return { record, answer };
}

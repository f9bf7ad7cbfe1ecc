import { useEffect, useState } from 'react';
import { getAttribute_nostate } from '@/store/gym/actions';
import { SURVEY_RESULT } from '@/store/gym/attributes';
import { useAppDispatch } from '@/store/hooks';
import { type Answers, readSurveyResult } from './surveyResult';

/** What the member answered the last time. Nothing until that has loaded, or if it fails to. */
export function useStoredAnswers() {
  const dispatch = useAppDispatch();
  const [stored, setStored] = useState<Answers>([]);
  useEffect(() => {
    void dispatch(getAttribute_nostate(SURVEY_RESULT)).then((text) => text && setStored(readSurveyResult(text)));
  }, [dispatch]);
  return [stored, setStored] as const;
}

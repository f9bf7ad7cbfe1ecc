import { useEffect, useEffectEvent, useState } from 'react';
import { getAttribute_nostate } from '@/store/gym/actions';
import { SURVEY_RESULT } from '@/store/gym/attributes';
import { useAppDispatch } from '@/store/hooks';
import { type Answers, readSurveyResult } from './surveyResult';

/** What the member answered the last time, and the way to ask again. Undefined until that has loaded. */
export function useStoredAnswers() {
  const dispatch = useAppDispatch();
  const [stored, setStored] = useState<Answers>();
  const load = async () => {
    const text = await dispatch(getAttribute_nostate(SURVEY_RESULT));
    const answers = text === undefined ? undefined : readSurveyResult(text);
    setStored(answers);
    return answers;
  };
  const onOpen = useEffectEvent(load);
  useEffect(() => void onOpen(), []);
  return { stored, setStored, load };
}

/*
 * Asks one of Fendra's questions and puts the answer into the store when the user goes on. The
 * summary page later sends the answers together.
 */
import { useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { setPersonalPreferences } from '@/store/gym/actions';
import { useAppDispatch } from '@/store/hooks';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { chainQuestions } from '../surveyResult';
import { useStoredAnswers } from '../useStoredAnswers';
import { Page, type PageProps } from './Page';
import { FieldCard, NextButton } from './pageParts';

export function FendraQuestion({
  questionIndex,
  handleNext,
  handlePrevious,
  handleClose,
  swipeOn,
}: PageProps & { questionIndex: number }) {
  const dispatch = useAppDispatch();
  const { stored } = useStoredAnswers();
  const [picked, setPicked] = useState<number>();
  const question = chainQuestions()[questionIndex];
  // A choice made now comes before the stored one, and -1 stands for none. With `??` the first
  // option counts too: picking 0 over a stored 2 gives 0.
  const answer = picked ?? stored?.[questionIndex] ?? -1;
  const next = () => {
    if (question) dispatch(setPersonalPreferences(questionIndex, question.code, answer));
    handleNext();
  };
  // Renewed on every render, as it has no dependency list, so a swipe saves the latest answer and
  // not an older one.
  useImperativeHandle(swipeOn, () => ({ run: next }));
  // Comes after the hooks, which have to run in the same order on every render.
  if (!question) return null;

  return (
    <Page heading={question.text} onBack={handlePrevious} onClose={handleClose} buttons={<NextButton onPress={next} />}>
      <FieldCard>
        <RadioGroup
          label={question.text}
          options={question.options.map(({ code, label }, position) => ({ id: code, label, position }))}
          activeButtonId={question.options[answer]?.code}
          labelStyle={styles.label}
          onChange={({ position }) => setPicked(position)}
        />
      </FieldCard>
    </Page>
  );
}

const styles = StyleSheet.create({ label: { ...brand.fonts.large_body, paddingVertical: 8 } });

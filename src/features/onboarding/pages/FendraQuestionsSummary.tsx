/*
 * Shows the answers to Fendra's questions and saves them as one attribute. What was given in this
 * run is laid over what was stored earlier, both for display and for saving. The button and a
 * swipe share one submit, which moves on only if the save succeeds or there is nothing to lose.
 */
import { useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { showFailure } from '@/store/dialogs';
import { postAttribute } from '@/store/gym/actions';
import { SURVEY_RESULT } from '@/store/gym/attributes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Text } from '@/ui/text/Text';
import { type Answers, chainQuestions, writeSurveyResult } from '../surveyResult';
import { useStoredAnswers } from '../useStoredAnswers';
import { Page, type PageProps } from './Page';
import { FieldCard, NextButton } from './pageParts';

/**
 * A missing answer becomes -1 and so counts as not chosen, while 0 is a real choice.
 */
const isChosen = (answer = -1) => answer >= 0;

export function FendraQuestionsSummary({ handleNext, handlePrevious, handleClose, swipeOn }: PageProps) {
  const dispatch = useAppDispatch();
  const given = useAppSelector((state) => state.fendraPersistent.personalPreferences);
  const { stored, setStored, load } = useStoredAnswers();
  const questions = chainQuestions();
  // A save replaces all answers. So a question that was passed without a choice keeps its earlier one.
  const answersOver = (earlier: Answers | undefined): Answers =>
    questions.map((_, index) => {
      // Given -1 over an earlier 2 yields 2. Given -1 with no earlier answer to this question
      // stays -1, but while nothing has been loaded it is undefined.
      const answer = given[index]?.answer;
      return isChosen(answer) ? answer : earlier && (earlier[index] ?? answer);
    });
  const answers = answersOver(stored);

  const store = async () => {
    const earlier = stored ?? (await load());
    // Without the earlier answers nothing is sent, as that could wipe them. This passes only if no
    // real choice would be lost.
    if (!earlier) return !Object.values(given).some((preference) => isChosen(preference?.answer));
    const whole = answersOver(earlier);
    const saved = await dispatch(postAttribute(SURVEY_RESULT, writeSurveyResult(whole)));
    // Keeps the stored copy in step with what was just saved.
    if (saved) setStored(whole);
    return saved;
  };
  const save = useSubmit(async () => {
    if (Object.keys(given).length > 0 && !(await store())) return showFailure();
    handleNext();
  });
  useImperativeHandle(swipeOn, () => save);

  const rows = questions.flatMap(({ code, text, options }, index) => {
    const answer = answers[index];
    // An unknown answer gets no row. A -1 does get one: no option has that index, so the no-answer
    // text is shown.
    if (answer === undefined) return [];
    return (
      <View key={code} style={styles.row}>
        <Text role="heading" variant="h7" color={brand.colors.light_text}>
          {text}
        </Text>
        <Text variant="large_body">{options[answer]?.label ?? strings('start.onboarding.no_answer')}</Text>
      </View>
    );
  });

  return (
    <Page
      heading={strings('start.onboarding.summary')}
      onBack={handlePrevious}
      onClose={handleClose}
      saving={save.busy}
      buttons={<NextButton text={strings('onboarding.save_button.save')} loading={save.busy} onPress={save.run} />}
    >
      {rows.length > 0 ? <FieldCard>{rows}</FieldCard> : null}
    </Page>
  );
}

const styles = StyleSheet.create({ row: { gap: 4, paddingVertical: 4 } });

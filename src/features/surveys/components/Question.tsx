/*
 * Picks the control for an entry by its type and turns what it reports into an answer for the
 * entry's place in the record. Titles are drawn as headings without a frame; the rest get a number
 * and a line from QuestionFrame. Ranks are reported under a key of their own, so LifoQuestion
 * stands outside the table of fields.
 */
import { memo, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { SurveyItem, SurveyValue } from '@/api/surveys/records';
import { brand } from '@/config/style';
import { Text } from '@/ui/text/Text';
import type { OnAnswer } from '../useAnswers';
import { Choice, Measured, MultipleChoice, Range, WrittenAnswer } from './answerFields';
import { LifoQuestion } from './LifoQuestion';
import { QuestionFrame } from './QuestionFrame';

type AnswerField = (props: { item: SurveyItem; onChange: (value: SurveyValue) => void }) => ReactElement;

/**
 * A type that is not listed gives undefined, which the drawing below has to deal with.
 */
const fields: Partial<Record<string, AnswerField>> = {
  choice: Choice,
  multiple_choice: MultipleChoice,
  text: WrittenAnswer,
  range: Range,
  value: Measured,
};

interface Props {
  item: SurveyItem;
  /**
   * The place among all entries, titles included, so it can be higher than the question's own
   * number.
   */
  index: number;
  /** Shown after the question's number. */
  total?: number;
  isLast?: boolean;
  errorText?: string;
  /**
   * Has to stay the same function between draws: memo compares by identity, and a new one would
   * draw each question again.
   */
  onAnswer: OnAnswer;
}

/** One entry of a questionnaire. Only a change of its own draws it anew: there may be a hundred of them. */
export const Question = memo(function Question({ item, index, onAnswer, ...frame }: Props) {
  const Field = fields[item.type];
  if (item.type === 'title') {
    return (
      <Text role="heading" variant="h3" color={brand.colors.light_text} style={styles.title}>
        {item.name}
      </Text>
    );
  }
  // An entry of a type with no control shows the name of that type and takes no answer.
  if (!Field && item.type !== 'lifo') return <Text style={styles.title}>{item.type}</Text>;
  return (
    <QuestionFrame item={item} {...frame}>
      {Field ? (
        <Field item={item} onChange={(value) => onAnswer(index, { value })} />
      ) : (
        <LifoQuestion question={item} onChange={(answers) => onAnswer(index, { answers })} />
      )}
    </QuestionFrame>
  );
});

const styles = StyleSheet.create({ title: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16 } });

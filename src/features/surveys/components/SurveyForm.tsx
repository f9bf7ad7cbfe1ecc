/*
 * Shows the whole record on one scrolling screen: the introduction, the entries through the
 * owner's drawQuestion, then the closing text and the button. It holds no answers and passes none
 * on; the owner keeps the record and knows what to send when the button is pressed.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SurveyItem, SurveyRecord } from '@/api/surveys/records';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { LongRows } from '@/ui/lists/LongRows';
import { ReadMoreText } from '@/ui/markdown/ReadMoreText';
import { Text } from '@/ui/text/Text';
import { SurveyScreen } from './SurveyScreen';

interface Props {
  record: SurveyRecord;
  /**
   * Gets the entry's place in the record's values, which the owner needs to store an answer.
   */
  drawQuestion: (item: SurveyItem, index: number) => ReactElement;
  /**
   * Passed on to SurveyScreen, which covers the form while it is set.
   */
  sending?: boolean;
  onSend: () => void;
}

/** A questionnaire from its introduction down to the button that sends it. */
export function SurveyForm({ record, drawQuestion, sending, onSend }: Props) {
  // An empty coach_instruction counts as missing, because the introduction falls back on comment
  // for any falsy text. The closing text is left out in the same way.
  const { title, coach_instruction, comment, values, outro } = record;
  return (
    <SurveyScreen title={title} sending={sending}>
      <KeyboardAwareScrollViewWrapper contentContainerStyle={styles.form}>
        <ReadMoreText
          text={coach_instruction || comment}
          readMoreString={strings('notations.read_more')}
          style={styles.intro}
        />
        <LongRows items={values} renderRow={drawQuestion} />
        <View style={styles.end}>
          {outro ? <Text variant="header">{outro}</Text> : null}
          <GradientButton text={strings('send')} size="large" colorPreset="primary" onPress={onSend} />
        </View>
      </KeyboardAwareScrollViewWrapper>
    </SurveyScreen>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: 12, paddingBottom: 40 },
  intro: { paddingHorizontal: 16, paddingBottom: 12 },
  end: { gap: 20, paddingTop: 12, paddingHorizontal: 16 },
});

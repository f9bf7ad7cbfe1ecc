/*
 * Holds the controls for the kinds of answer other than ranks. Each draws the value of its item
 * and reports a new one through onChange, without keeping a copy, so it shows a change only once
 * the owner has stored it. Stored answers may be texts or numbers, which is why options are
 * compared as texts and positions are read through numberOf.
 */
import { StyleSheet, View } from 'react-native';
import type { SurveyItem, SurveyValue } from '@/api/surveys/records';
import { brand } from '@/config/style';
import { answerOf } from '@/features/diary/testValues';
import { strings } from '@/i18n/strings';
import { clamp, numberOf } from '@/lib/numbers';
import { joinTexts, textOf } from '@/lib/text';
import { Slider } from '@/platform/Slider';
import { Checkbox } from '@/ui/fields/Checkbox';
import { CommentBox } from '@/ui/fields/CommentBox';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { Text } from '@/ui/text/Text';
import { keepNumber, MIDDLE } from '../answers';

interface Props {
  item: SurveyItem;
  onChange: (value: SurveyValue) => void;
}

/**
 * The top of the slider's scale, which starts at 0. MIDDLE has to stay halfway between them.
 */
const HIGHEST = 10;
const { highlight, border, light_text } = brand.colors;

export function Choice({ item: { name, value, range = [] }, onChange }: Props) {
  // The place in the list serves as the id, so options with equal answers remain apart. The answer
  // itself is carried along and is what gets reported.
  const options = range.map((option, index) => ({
    id: String(index),
    label: textOf(option.string),
    answer: answerOf(option),
  }));
  return (
    <RadioGroup
      label={name}
      options={options}
      activeButtonId={options.find(({ answer }) => String(answer) === String(value))?.id}
      onChange={({ answer }) => onChange(answer)}
      labelStyle={styles.option}
    />
  );
}

export function MultipleChoice({ item: { name, value, range = [] }, onChange }: Props) {
  // Any value that is not a list counts as nothing chosen.
  const chosen = Array.isArray(value) ? value : [];
  return (
    <View role="group" aria-label={name}>
      {range.map((option) => {
        const answer = answerOf(option);
        // Taking the answer out tells two things at once: a shorter list means that it was chosen,
        // and that list is also what remains after a second tap. With ['1', 3] chosen, option 1
        // leaves [3] and is checked, while option 2 leaves both and a tap reports ['1', 3, 2].
        const others = chosen.filter((one) => String(one) !== String(answer));
        const isChosen = others.length < chosen.length;
        const label = textOf(option.string);
        return (
          <Checkbox
            key={`${answer} ${label}`}
            label={label}
            checked={isChosen}
            size={22}
            color={highlight}
            onChange={() => onChange(isChosen ? others : [...chosen, answer])}
            style={styles.box}
          />
        );
      })}
    </View>
  );
}

export const WrittenAnswer = ({ item: { name, value }, onChange }: Props) => (
  <CommentBox label={name} placeholder="" value={textOf(value)} onChange={onChange} />
);

export function Range({ item: { name, value, min_string, max_string }, onChange }: Props) {
  // Makes a whole position within the scale: 7.9 stands at 7, 12 at 10, and a missing value at 5.
  // This is for show only. The item stays unanswered until the slider is moved, and finishSurvey
  // fills in the middle when it is sent.
  const position = clamp(Math.trunc(numberOf(value) ?? MIDDLE), 0, HIGHEST);
  return (
    <View>
      <View style={styles.scale}>
        <Text size={12} color={light_text} style={styles.fill}>
          {min_string}
        </Text>
        <Text aria-hidden variant="h3" color={highlight}>
          {position}
        </Text>
        <Text size={12} color={light_text} align="right" style={styles.fill}>
          {max_string}
        </Text>
      </View>
      <Slider
        label={name}
        valueText={strings('notations.x_of_y', { x: position, y: HIGHEST })}
        value={position}
        min={0}
        max={HIGHEST}
        color={highlight}
        restColor={border}
        onChange={(moved) => onChange(String(moved))}
      />
    </View>
  );
}

/**
 * Each change is cleaned before it is reported, so a letter never reaches the answer and a comma
 * comes back as a point. '12.' is kept as it is, which lets the member go on to type the decimals.
 */
export function Measured({ item: { name, value, unit }, onChange }: Props) {
  const { ring, handlers } = useFocusRing({});
  return (
    <View style={styles.measured}>
      <View style={[styles.field, ring]}>
        <TextInput
          {...handlers}
          label={joinTexts([name, unit])}
          value={textOf(value)}
          onChangeText={(typed) => onChange(keepNumber(typed))}
          inputMode="decimal"
          returnKeyType="done"
          doneBar
          style={styles.number}
        />
      </View>
      <Text color={light_text} style={styles.fill}>
        {unit}
      </Text>
    </View>
  );
}

/**
 * The number fills the full height of its field, so that a tap anywhere between the borders
 * reaches the input.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  option: { lineHeight: 21 },
  // Parts answers of several lines.
  box: { paddingVertical: 5 },
  scale: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  measured: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { ...brand.styles.field, width: 130, height: 48 },
  number: { ...brand.fonts.h4, height: '100%', paddingHorizontal: 16 },
});

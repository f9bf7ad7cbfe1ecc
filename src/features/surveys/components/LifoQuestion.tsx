/*
 * Draws each statement with a row of ranks and reports the full set of ranks after each tap. It
 * keeps no state of its own: the ranks come in with the question, giveRank works out the next set,
 * and the owner has to pass that back for the circles to change.
 */
import { StyleSheet, View } from 'react-native';
import type { Ranks, SurveyItem } from '@/api/surveys/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { Touchable } from '@/ui/buttons/Touchable';
import { Circle } from '@/ui/fields/Circle';
import { Text } from '@/ui/text/Text';
import { giveRank } from '../answers';

interface Props {
  question: SurveyItem;
  /**
   * Gets the ranks of all statements, since giving a rank to one may take it from another.
   */
  onChange: (answers: Ranks) => void;
}

/**
 * The order on screen, left to right. It has to agree with the legend, which puts the word for
 * most at the left, below 4.
 */
const RANKS = [4, 3, 2, 1];

/** Four statements to rank, from the one that is most like the member to the one that is least so. */
export function LifoQuestion({ question: { options = [], answers }, onChange }: Props) {
  // Before the first tap each statement is listed with null. That keeps a partly ranked question
  // unanswered: after one tap on four statements three nulls remain, and isAnswered asks for none.
  const ranks: Ranks = answers ?? Object.fromEntries(options.map(({ id }) => [id, null]));
  return options.map(({ id, text }) => (
    <View key={id} style={styles.statement}>
      <Text style={styles.text}>{text}</Text>
      <View role="radiogroup" aria-label={text} style={styles.row}>
        {RANKS.map((rank) => (
          <Touchable
            key={rank}
            role="radio"
            aria-checked={ranks[id] === rank}
            label={String(rank)}
            onPress={() => onChange(giveRank(ranks, id, rank))}
            style={styles.rank}
          >
            <Text variant="h5">{rank}</Text>
            <Circle active={ranks[id] === rank} circleStyle={styles.circle} activeCircleStyle={styles.dot} />
          </Touchable>
        ))}
      </View>
      <View aria-hidden style={styles.row}>
        <Legend word={strings('lifo.most')} />
        <Legend word={strings('lifo.least')} />
      </View>
    </View>
  ));
}

/**
 * The emphasised word sits inside the outer text, so both flow as one line and wrap together where
 * the row is narrow.
 */
const Legend = ({ word }: { word: string }) => (
  <Text size={12} color={brand.colors.light_text} style={styles.legend}>
    <Text variant="h8">{word}</Text> {strings('lifo.like_me')}
  </Text>
);

const styles = StyleSheet.create({
  statement: {
    gap: 4,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: withOpacity(brand.colors.highlight, 0.5),
  },
  text: { lineHeight: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  rank: { minWidth: 44, height: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  circle: { marginRight: 0 },
  dot: { backgroundColor: '#58e001' },
  legend: { flexShrink: 1 },
});

/*
 * Lists the member's letters, each with the name of its program where that can be told. Letters
 * and their orders come from two queries, and are joined here by position and text. The list waits
 * for the letters alone: the orders may come later or fail, and then the rows just lack a name.
 */
import { StyleSheet, View } from 'react-native';
import { LIST_LETTER_ORDERS, LIST_LETTERS } from '@/api/letters/documents';
import { type LetterParts, letterOrdersShape, lettersShape } from '@/api/letters/records';
import { brand } from '@/config/style';
import { useGraphql } from '@/features/common/useGraphql';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { TopBar } from '@/ui/bars/TopBar';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { hasSameText } from '../letterParts';
import { useProgramName } from '../useProgramName';

interface RowProps {
  letter: LetterParts;
  /** The program that it goes with, where the service tells. */
  orderId: number | undefined;
  /** It may still tell, so that there is room for the program's name. */
  isOrderDue: boolean;
  number: number;
  onPress: () => void;
}

/**
 * While the name may still come, a non-breaking space holds its line, so that the row does not
 * jump. Once the orders are loaded and there is no name, the line goes.
 */
function LetterRow({ letter: { part1 }, orderId, isOrderDue, number, onPress }: RowProps) {
  const program = useProgramName(orderId);
  const title = `${strings('letter.letter')}  ${number}`;
  return (
    <Card label={joinTexts([program, title, part1])} onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        {program || isOrderDue ? (
          <Text variant="smallBody" color={brand.colors.light_text} numberOfLines={1}>
            {program || '\u00a0'}
          </Text>
        ) : null}
        <Text variant="header">{title}</Text>
        {part1 ? (
          <Text color={brand.colors.light_text} numberOfLines={1}>
            {part1.replace(/\s+/g, ' ')}
          </Text>
        ) : null}
      </View>
      <Picture name="arrow_right" size={18} color={brand.colors.grey} />
    </Card>
  );
}

/** All letters that the member has written. */
export function MyLettersScene() {
  const letters = useGraphql(LIST_LETTERS, { shape: lettersShape });
  const orders = useGraphql(LIST_LETTER_ORDERS, { shape: letterOrdersShape });
  // Rows follow the order of the first query, and their numbers and keys are taken from it.
  const rows = (letters.result?.listLetters ?? []).map((letter, index) => {
    // Undefined while the orders are not there, or where their list is shorter.
    const same = orders.result?.listLetters[index];
    // The position alone is not trusted, as the two answers may differ. If the letters are A, B, C
    // and the orders hold A, C, then A gets its order, B is compared with C and gets none, and C
    // has nothing to compare with. A row without an order opens with the letter itself instead of
    // an id.
    return { letter, orderId: same && hasSameText(letter, same) ? same.orderId : undefined };
  });
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('home.my_letters')} />
      <List
        data={rows}
        loading={letters.loading}
        failed={letters.failed}
        onRefresh={() => Promise.all([letters.onRefresh(), orders.onRefresh()])}
        keyExtractor={(_row, index) => String(index)}
        renderItem={({ item: { letter, orderId }, index }) => (
          <LetterRow
            letter={letter}
            orderId={orderId}
            isOrderDue={orders.loading}
            number={index + 1}
            onPress={() => ReactNavigationActions.qn_my_letter(orderId ? { orderId } : { letter })}
          />
        )}
        empty={{ icon: 'mail', title: strings('letter.no_letters') }}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
});

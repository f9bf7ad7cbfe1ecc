/*
 * Draws a centred card in capitals with the day, where there is one, above a text.
 */
import { StyleSheet } from 'react-native';
import { dateText } from '@/i18n/dates';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

/** Heads the page of a challenge or program that is over. */
export function EndNotice({ date, text }: { date: string | null | undefined; text: string }) {
  // A missing date is passed on as it is. When no text comes back, the whole line is left out, so
  // no empty heading stands above the text.
  const day = dateText(date, 'DD MMM');
  return (
    <Card style={styles.card}>
      {day ? (
        <Text variant="h3" align="center" style={styles.capitals}>
          {day}
        </Text>
      ) : null}
      <Text variant="h7" align="center" style={styles.capitals}>
        {text}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  capitals: { textTransform: 'uppercase' },
});

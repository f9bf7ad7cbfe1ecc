import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

/** Heads the page of a challenge or program that is over. */
export function EndNotice({ date, text }: { date: string | null | undefined; text: string }) {
  const day = dateText(date, 'DD MMM');
  return (
    <Card style={styles.card}>
      {day ? (
        <Text variant="h3" align="center" color="white" style={styles.capitals}>
          {day}
        </Text>
      ) : null}
      <Text variant="h7" align="center" color="white" style={styles.capitals}>
        {text}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, backgroundColor: brand.colors.dark_background },
  capitals: { textTransform: 'uppercase' },
});

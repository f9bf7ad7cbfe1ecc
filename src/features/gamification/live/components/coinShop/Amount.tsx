import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  picture: 'star' | 'coin';
  /** What it is an amount of, for screen readers. */
  name: string;
  /** Unknown until the member has been loaded. */
  amount: number | undefined;
}

/** Points or coins, on a dark ground. */
export function Amount({ picture, name, amount }: Props) {
  return (
    <View accessible aria-label={joinTexts([String(amount ?? ''), name], ' ')} style={styles.amount}>
      <Picture name={picture} size={16} />
      <Text variant="h7" color={brand.colors.darkCard.text}>
        {amount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ amount: { flexDirection: 'row', alignItems: 'center', gap: 6 } });

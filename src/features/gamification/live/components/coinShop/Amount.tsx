/*
 * Shows a picture with a number beside it, read out as one phrase.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { countText } from '@/i18n/unitTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * The keys are also the only pictures that the component accepts, so a new kind of amount starts
 * here.
 */
const spoken = { star: 'gamification.x_points', coin: 'gamification.x_coins' } as const;

interface Props {
  picture: keyof typeof spoken;
  /** Unknown until the member has been loaded. */
  amount: number | undefined;
}

/** Points or coins, on a dark ground. */
export function Amount({ picture, amount }: Props) {
  // The label names the unit, which is otherwise told only by the picture. An unknown amount
  // leaves the number blank.
  return (
    <View accessible aria-label={countText(spoken[picture], amount)} style={styles.amount}>
      <Picture name={picture} size={16} />
      <Text variant="h7" color={brand.colors.darkCard.text}>
        {amount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ amount: { flexDirection: 'row', alignItems: 'center', gap: 6 } });

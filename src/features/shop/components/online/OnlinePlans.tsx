/*
 * Offers the lengths of a training as a group of radio buttons, each with its monthly price and
 * its total. The choice is not held here: the parent passes the chosen months in and hears of a
 * press through onChoose. A plan is known by its number of months alone, which serves as key, as
 * value and as the test for being chosen.
 */
import { StyleSheet, View } from 'react-native';
import type { BillingInfo, PeriodPrice } from '@/api/shop/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { moneyText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * With chosen undefined no plan is marked, since no number of months equals it. Missing
 * period_prices give an empty group.
 */
interface Props {
  billing: BillingInfo;
  /** The months of the chosen plan. */
  chosen?: number;
  onChoose: (months: number) => void;
}

const { primary, white, grey, error, light_text } = brand.colors;

/** How long the training may go on, and what it then costs. */
export const OnlinePlans = ({ billing: { period_prices = [], currency }, chosen, onChoose }: Props) => (
  <View role="radiogroup" aria-label={strings('pt_online.choose_plan')} style={styles.plans}>
    {period_prices.map((plan) => (
      <Plan
        key={plan.months}
        plan={plan}
        currency={currency}
        isChosen={plan.months === chosen}
        onPress={() => onChoose(plan.months)}
      />
    ))}
  </View>
);

interface PlanProps {
  plan: PeriodPrice;
  currency?: string;
  isChosen: boolean;
  onPress: () => void;
}

function Plan({ plan: { months, cost_per_month, total_cost }, currency, isChosen, onPress }: PlanProps) {
  // Only exactly 1 takes the singular: 1 uses pt_online.month, and 3 uses pt_online.months.
  const length = `${months} ${strings(months === 1 ? 'pt_online.month' : 'pt_online.months')}`;
  const monthly = moneyText(cost_per_month, currency);
  // The total comes from the record and is not worked out from the months and the monthly price,
  // so the two amounts can differ from a plain multiplication.
  const total = joinTexts([strings('pt_online.total'), moneyText(total_cost, currency)], ' ');
  // The label repeats length, monthly price and total in one text, so a change to what is shown
  // must be made there too.
  return (
    <Touchable
      role="radio"
      label={joinTexts([length, `${monthly} / ${strings('pt_online.month')}`, total])}
      aria-checked={isChosen}
      pressedOpacity={0.8}
      onPress={onPress}
      style={[styles.plan, isChosen && styles.chosen]}
    >
      <View style={styles.texts}>
        <Text variant="h3">{length}</Text>
        <Text variant="large_body">
          {monthly}
          <Text color={light_text}>{` / ${strings('pt_online.month')}`}</Text>
        </Text>
        <Text variant="smallBody" color={error}>
          {total}
        </Text>
      </View>
      <View style={[styles.circle, isChosen && styles.checked]}>
        {isChosen ? <Picture name="checkmark" size={14} color={white} /> : null}
      </View>
    </Touchable>
  );
}

/**
 * Each plan has a border of 2, transparent until chosen. Choosing only changes its colour; a
 * border added at that moment would shift the contents.
 */
const styles = StyleSheet.create({
  plans: { gap: 12 },
  plan: {
    ...brand.styles.shadowedRoundedCard,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  chosen: { borderColor: primary },
  texts: { flex: 1, gap: 4 },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: grey,
  },
  checked: { borderColor: primary, backgroundColor: primary },
});

/*
 * Shows a ring of the weight as a share of the target, over the recommended values in rows of two.
 * The values are read from the scan by the `advice` list, and those without a number drop out.
 * With none left the section disappears, ring included. The ring has its own check, so it can be
 * missing while values are shown.
 */
import { StyleSheet, View } from 'react-native';
import type { InBodyScanRecord } from '@/api/diary/inBodyRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText, percentText } from '@/i18n/unitTexts';
import { numberOf } from '@/lib/numbers';
import { RingChart } from '@/ui/charts/RingChart';
import { Text } from '@/ui/text/Text';
import { scanColors } from '../../scan';
import { ScanSection } from './ScanSection';

/**
 * Text key first, then the field of the scan. The values appear in this order.
 */
const advice = [
  ['target_weight', 'TargetWeight'],
  ['weight_control', 'WeightControl'],
  ['fat_control', 'BFMControl'],
  ['muscle_control', 'FFMControl'],
] as const;

/** The weight against what the scanner recommends, and how to get there. */
export function WeightControl({ scan }: { scan: InBodyScanRecord }) {
  const values = advice.flatMap(([name, key]) => {
    const value = numberOf(scan[key]);
    return value === undefined ? [] : { name, value };
  });
  if (values.length === 0) return null;
  return (
    <ScanSection name="weight_control">
      <TargetRing weight={numberOf(scan.Weight)} target={numberOf(scan.TargetWeight)} />
      <View style={styles.values}>
        {values.map(({ name, value }) => (
          <View key={name} style={styles.value}>
            <Text size={12} align="center" color={brand.colors.light_text}>
              {strings(`home.measurements.${name}`)}
            </Text>
            <Text variant="header" size={16} align="center">
              {amountText(value, strings('home.measurements.kg'))}
            </Text>
          </View>
        ))}
      </View>
    </ScanSection>
  );
}

/** Up to the target the ring fills. Beyond it, it begins anew and shows only the excess. */
function TargetRing({ weight, target }: { weight?: number; target?: number }) {
  // Besides a missing number this stops a 0, so the division below never has a target of 0.
  if (!weight || !target) return null;
  const share = weight / target;
  // A weight of 60 against 80 gives 0.75: a green ring, three quarters full. A weight of 80
  // against 64 gives 1.25: the slice is 0.25 on a pink track, while the text counts the whole 125.
  // Exactly on target is not over and fills the ring.
  const isOver = share > 1;
  // The `33` is appended as the alpha of a hex colour, about 20 per cent, so the green has to stay
  // in six-digit form.
  const colors = isOver
    ? { track: scanColors.pink, color: scanColors.theme }
    : { track: `${scanColors.green}33`, color: scanColors.green };
  return (
    <View style={styles.ring}>
      <RingChart
        size={100}
        thickness={6}
        total={1}
        track={colors.track}
        slices={[{ value: isOver ? share - 1 : share, color: colors.color }]}
      >
        <Text variant="header" size={20} color={isOver ? scanColors.theme : undefined}>
          {percentText(Math.round(share * 100))}
        </Text>
      </RingChart>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center' },
  values: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  value: { width: '50%', gap: 2 },
});

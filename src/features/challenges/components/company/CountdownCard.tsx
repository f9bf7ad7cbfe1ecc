/*
 * Draws the time until a challenge starts as three columns, for days, hours and minutes, under a
 * heading. It does no reckoning and keeps no clock: the caller gets the amounts from timeUntil,
 * renders again to move them on, and leaves the card out when there is no time left.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { twoDigits } from '@/lib/days';
import { Card } from '@/ui/layout/Card';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import type { timeUntil } from '../../countdown';

/** How long the members still have to wait. */
export function CountdownCard({ left }: { left: NonNullable<ReturnType<typeof timeUntil>> }) {
  // Each unit's name serves three times: as the field read from left, as the key of its translated
  // caption and as the React key. A new unit therefore needs both a field and a text.
  return (
    <Card style={styles.card}>
      <Text role="heading" variant="h7" align="center" style={styles.title}>
        {strings('challenges.challenge_starts_in')}
      </Text>
      <View style={styles.groups}>
        {(['days', 'hours', 'minutes'] as const).map((unit, index) => (
          <View key={unit} style={styles.group}>
            {index > 0 ? (
              <ScalingText aria-hidden variant="h1" style={styles.colon}>
                :
              </ScalingText>
            ) : null}
            <ScalingText variant="largeHeader" color={brand.colors.highlight}>
              {twoDigits(left[unit])}
            </ScalingText>
            <Text variant="smallBody" color={brand.colors.light_text}>
              {strings(unit)}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

/**
 * The colon is taken out of the flow, so the columns stay equally wide and the figures centred.
 * Every column but the first draws one at its left edge.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { textTransform: 'uppercase' },
  groups: { flexDirection: 'row' },
  group: { flex: 1, alignItems: 'center', gap: 4 },
  colon: { position: 'absolute', left: -4, top: 2 },
});

/*
 * Turns a start and an optional end date into up to two pills, one with a countdown and one with a
 * status. `timeToStart` works out both from the dates and the current time, and this view only
 * picks colours and texts.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/text/Text';
import { useNow } from '@/ui/useNow';
import { timeToStart } from '../productFacts';

interface Props {
  startDate: string;
  endDate?: string;
}

const { white, dark_background } = brand.colors;
const YELLOW = '#FFD84A';
/**
 * Fixed, since the countdown's ground is yellow or white and needs dark text on either.
 */
const INK = '#17181C';
/** Keeps the outline of a white pill on a white photo. */
export const pillEdge = { boxShadow: '0 0 4px #00000059' };

/** On a course's picture: how long it is until the start, or that it runs or is over. */
export function TimeToStartView({ startDate, endDate }: Props) {
  // Countdown and status are checked separately, so an empty one simply leaves out its pill.
  const { countdown, isSoon, status } = timeToStart(startDate, endDate, useNow());
  return (
    <View style={styles.column}>
      {countdown ? (
        <View style={[styles.pill, styles.countdown, { backgroundColor: isSoon ? YELLOW : white }]}>
          <Text variant="tabText" color={INK}>
            {strings('shop.time_info')}
          </Text>
          <Text variant="header" color={INK}>
            {countdown}
          </Text>
        </View>
      ) : null}
      {status ? (
        <View style={[styles.pill, { backgroundColor: dark_background }]}>
          <Text variant="h7" color={white}>
            {strings(`shop.${status}`)}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * `countdown` comes after `pill` in the style array, so its `borderRadius` wins.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  pill: { minHeight: 30, justifyContent: 'center', paddingHorizontal: 12, borderRadius: brand.pillRadius },
  countdown: { ...pillEdge, paddingVertical: 5, borderRadius: brand.controlRadius },
});

/*
 * Lays out one machine with its name, a time on a pill, a wrapping row of figures and an optional
 * comment. It formats nothing and keeps no state, so the caller hands over finished texts.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { Figure } from '@/ui/layout/StatsCard';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * `length` is shown as it comes, so its unit has to be part of the text. The name may be missing;
 * its place still takes up the free width, and the pill stays at the right edge.
 */
interface Props {
  name?: string;
  length: string;
  /** A time that was logged stands on a dark pill, with a clock. */
  logged?: boolean;
  /**
   * The titles serve as React keys, so two figures of the same machine must not share one.
   */
  figures: readonly Figure[];
  comment?: string | null;
}

const { white, onPrimary, primary, light_text, dark_background } = brand.colors;

/** One machine of a gym-cardio session, in a workout or in the diary. */
export function CardioMachine({ name, length, logged, figures, comment }: Props) {
  // `logged` switches the background, the text colour and the clock together, which keeps the text
  // readable against its pill. An empty comment is treated like a missing one, so its label
  // doesn't stand alone.
  return (
    <View style={styles.machine}>
      <View style={styles.heading}>
        <Text variant="h6" style={styles.name}>
          {name}
        </Text>
        <View style={[styles.pill, { backgroundColor: logged ? dark_background : primary }]}>
          {logged ? <Picture name="tiny_clock" size={12} color={white} /> : null}
          <Text variant="h8" color={logged ? white : onPrimary}>
            {length}
          </Text>
        </View>
      </View>
      <View style={styles.figures}>
        {figures.map(({ title, value }) => (
          <Text key={title} variant="group" color={light_text}>
            {`${title}: `}
            <Text variant="groupBold">{value}</Text>
          </Text>
        ))}
      </View>
      {comment ? (
        <Text variant="group">
          <Text variant="groupBold">{strings('home.comment')}</Text> {comment}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  machine: { gap: 8, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
  },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4 },
});

/*
 * Draws the top row of a block, where its title and its number of laps are edited. The component
 * is controlled: both fields show what is in lap, and each edit goes through one helper that hands
 * the parent a complete new entry.
 */
import { StyleSheet, View } from 'react-native';
import type { LapData, LapEntry } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { MOST_LAPS, Stepper } from '@/ui/fields/Stepper';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { Text } from '@/ui/text/Text';

export function LogExercisesLapHeader({ lap, updateLap }: { lap: LapEntry; updateLap: (lap: LapEntry) => void }) {
  const { ring, handlers } = useFocusRing({});
  // The parent receives a whole entry and no patch, so both levels are copied. Leaving out the
  // inner spread would lose lap_order, and with it the block's members, as soon as the title is
  // typed in.
  const update = (fields: Partial<LapData>) => updateLap({ ...lap, data: { ...lap.data, ...fields } });
  // Also the stepper's label, which is why the visible text is aria-hidden: a screen reader would
  // otherwise meet it twice.
  const lapsLabel = strings('log_activity.number_of_laps');

  return (
    <View style={styles.header}>
      <TextInput
        {...handlers}
        label={strings('logging.block_title')}
        value={shownName(lap.data.title)}
        onChangeText={(title) => update({ title })}
        returnKeyType="done"
        style={[styles.title, ring]}
      />
      <Text aria-hidden variant="smallBody" align="right" color={brand.colors.light_text} style={styles.lapsLabel}>
        {lapsLabel}
      </Text>
      <View style={styles.laps}>
        <Stepper
          label={lapsLabel}
          value={lap.data.iterations ?? 0}
          onChange={(iterations) => update({ iterations })}
          max={MOST_LAPS}
          buttons={false}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, paddingTop: 12, paddingRight: 12 },
  title: { ...brand.fonts.h3, flex: 1, height: 44, paddingHorizontal: 8, borderRadius: 10 },
  lapsLabel: { maxWidth: 64 },
  laps: { borderRadius: 10, backgroundColor: brand.colors.input_background },
});

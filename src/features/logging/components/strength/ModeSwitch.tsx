/*
 * Lets the member choose whether an exercise is counted in repetitions or in time, as a group of
 * two radio buttons. The chosen mode lives with the parent: a press only reports a mode, and the
 * display changes once value does.
 */
import { StyleSheet, View } from 'react-native';
import type { ExecutionType } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * The constant assertion keeps the modes as the literals 'reps' and 'time', which form the text
 * keys and are passed to onChange.
 */
const options = [
  { mode: 'reps', icon: 'lap_icon' },
  { mode: 'time', icon: 'stat_time' },
] as const;

export function ModeSwitch({ value, onChange }: { value: ExecutionType; onChange: (mode: ExecutionType) => void }) {
  return (
    <View role="radiogroup" style={styles.track}>
      {options.map(({ mode, icon }) => {
        const label = strings(`log_activity.${mode}`);
        // The same comparison sets aria-checked and the background, so all three must change
        // together: with 'time' as value, only the second option is highlighted.
        const color = mode === value ? brand.colors.onPrimary : brand.colors.text.dark;
        return (
          <Touchable
            key={mode}
            role="radio"
            label={label}
            aria-checked={mode === value}
            onPress={() => onChange(mode)}
            style={[styles.option, mode === value && styles.chosen]}
          >
            <Picture name={icon} size={18} color={color} />
            <Text variant="h7" color={color}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: 4, borderRadius: 26, backgroundColor: brand.colors.page_background },
  option: {
    flexGrow: 1,
    paddingHorizontal: 14,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 22,
  },
  chosen: { backgroundColor: brand.colors.primary },
});

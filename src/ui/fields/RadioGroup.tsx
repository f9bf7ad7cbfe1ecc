/*
 * Draws options as radio buttons and marks the chosen one. The chosen id comes from
 * `useFollowing`, which is given the owner's `activeButtonId`. A press on another option sets that
 * id first and then hands the owner the whole option, not just its id.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Text } from '../text/Text';
import { Circle, type CircleLook } from './Circle';
import { useFollowing } from './useFollowing';

/** A text, or a view of the owner's with a name for screen readers. */
export type RadioOption = { id: string } & ({ label: string } | { labelView: ReactNode; name: string });

interface Props<Option> extends CircleLook {
  /**
   * The ids must differ within a group, as each is both the React key and the mark of which option
   * is chosen.
   */
  options: readonly Option[];
  activeButtonId?: string | number | null;
  onChange?: (option: Option) => void;
  /** The question that the options answer, for screen readers. */
  label?: string;
  horizontal?: boolean;
  labelStyle?: StyleProp<TextStyle>;
}

export function RadioGroup<Option extends RadioOption>(props: Props<Option>) {
  // What remains in `look` are the circle's styles, which go to the `Circle` of each option alike.
  const { options, activeButtonId, onChange, label, horizontal, labelStyle, ...look } = props;
  const [activeId, setActiveId] = useFollowing(activeButtonId);
  const choose = (option: Option) => {
    // A press on the option already chosen ends here, so `onChange` reports changes only.
    if (option.id === activeId) return;
    setActiveId(option.id);
    onChange?.(option);
  };

  return (
    <View role="radiogroup" aria-label={label} style={[styles.group, horizontal && styles.horizontal]}>
      {options.map((option) => {
        // Typed as the plain union, which the `in` checks below split into a text or a view with a
        // `name`.
        const shown: RadioOption = option;
        return (
          <Touchable
            key={option.id}
            role="radio"
            label={'label' in shown ? shown.label : shown.name}
            aria-checked={option.id === activeId}
            onPress={() => choose(option)}
            style={styles.option}
          >
            <Circle active={option.id === activeId} {...look} />
            {'label' in shown ? <Text style={[styles.label, labelStyle]}>{shown.label}</Text> : shown.labelView}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * A horizontal group wraps onto further lines. `maxWidth` keeps a long option within the group,
 * and its shrinking label then breaks into lines.
 */
const styles = StyleSheet.create({
  group: { width: '100%' },
  horizontal: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  option: {
    minHeight: 40,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 5,
    paddingRight: 10,
  },
  label: { flexShrink: 1 },
});

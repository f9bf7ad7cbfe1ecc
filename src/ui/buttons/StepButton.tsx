import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Icon } from '../images/Icon';
import { Touchable } from './Touchable';

interface Props {
  /** Of the number that it changes. */
  name: string;
  step: 1 | -1;
  onStep: (step: 1 | -1) => void;
  /** Of the disc. */
  size?: number;
  discStyle?: StyleProp<ViewStyle>;
  /** Of the touch area around the disc. */
  style?: StyleProp<ViewStyle>;
}

/** The round plus or minus beside a number. */
export function StepButton({ name, step, onStep, size = 36, discStyle, style }: Props) {
  return (
    <Touchable
      label={strings(step > 0 ? 'kit.increase' : 'kit.decrease', { name })}
      hitSlop={8}
      onPress={() => onStep(step)}
      style={[styles.centred, style]}
    >
      <View style={[styles.centred, styles.disc, { width: size, height: size, borderRadius: size / 2 }, discStyle]}>
        <Icon icon={step > 0 ? 'plus' : 'minus'} size={Math.max(20, size / 2)} color={brand.colors.primary} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: brand.colors.tint },
});

/*
 * Lays out two arrow buttons with a label between them that takes the remaining width. It keeps no
 * state: a press only calls `onLeft` or `onRight`, and the label changes when the caller passes a
 * new `value`.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { wordCase } from '@/i18n/wordCase';
import { capitalize, joinTexts } from '@/lib/text';
import { useSpoken } from '@/platform/useSpoken';
import { Icon, type IconSource } from '../images/Icon';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

interface Props {
  value: string;
  subTitle?: string;
  onLeft: () => void;
  onRight: () => void;
  prevDisable?: boolean;
  nextDisable?: boolean;
  /** A spinner in place of the subtitle. */
  refreshing?: boolean;
  leftIcon?: IconSource;
  rightIcon?: IconSource;
  labelStyle?: StyleProp<TextStyle>;
}

/** Steps through periods or days: a label between a previous and a next arrow. */
export function HorizontalSelector(props: Props) {
  const { value, subTitle, refreshing, labelStyle } = props;
  const { leftIcon = 'arrow_left_black', rightIcon = 'arrow_right_black' } = props;
  // The subtitle is part of the spoken text even while the spinner stands in its place.
  const spoken = useSpoken(joinTexts([value, subTitle]), true);

  // A plain function and not a component: a component defined in here would be a new type on every
  // render, and React would mount both buttons anew each time. An arrow whose disable prop is left
  // out counts as enabled.
  const arrow = (label: string, icon: IconSource, onPress: () => void, disabled = false) => (
    <Touchable label={label} disabled={disabled} onPress={onPress} style={styles.arrow}>
      <Icon icon={icon} size={24} style={disabled && styles.disabled} />
    </Touchable>
  );

  // The spinner needs a `subTitle` as well, so `refreshing` without one shows nothing. `wordCase`
  // applies only to a label that stands alone, and `labelStyle` comes after it and can override
  // it.
  return (
    <View style={styles.row}>
      {arrow(strings('kit.previous'), leftIcon, props.onLeft, props.prevDisable)}
      <View {...spoken} style={styles.middle}>
        <Text variant="h5" align="center" style={[!subTitle && { textTransform: wordCase() }, labelStyle]}>
          {capitalize(value)}
        </Text>
        {subTitle && refreshing ? (
          <ActivityIndicator aria-label={strings('kit.loading')} color={brand.colors.primary} />
        ) : null}
        {subTitle && !refreshing ? (
          <Text variant="subTitle" color={brand.colors.light_text} align="center">
            {subTitle}
          </Text>
        ) : null}
      </View>
      {arrow(strings('next'), rightIcon, props.onRight, props.nextDisable)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: brand.colors.white },
  arrow: { width: 48, height: 60, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.2 },
  middle: { flex: 1, alignItems: 'center', gap: 2, paddingVertical: 24 },
});

import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { Icon, type IconSource } from '../images/Icon';
import { Text } from '../text/Text';

export interface ListRowProps
  extends Pick<TouchableProps, 'onPress' | 'onLongPress' | 'disabled' | 'role' | 'aria-checked'> {
  title: string;
  subtitle?: string;
  /** Cuts a subtitle that would take more lines. */
  subtitleLines?: number;
  /** The current setting, at the right. */
  value?: string;
  icon?: IconSource;
  /** In the icon's place, such as an `Avatar`. */
  left?: ReactNode;
  /** In the arrow's place; null for nothing. No controls here when the row itself can be pressed. */
  right?: ReactNode;
  destructive?: boolean;
  /** A line under the row. Leave it off for the last of a group. */
  divider?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of a menu or a settings page. With `onPress` it is a button and ends in an arrow. */
export function ListRow({
  title,
  subtitle,
  subtitleLines,
  value,
  icon,
  left,
  right,
  destructive,
  divider,
  style,
  ...press
}: ListRowProps) {
  const { error, primary, light_text, grey } = brand.colors;
  const look = [styles.row, press.disabled && styles.disabled, style];
  const arrow = press.onPress && !destructive ? <Icon icon="disclosure_small" size={18} color={grey} /> : null;
  const content = (
    <>
      {icon ? <Icon icon={icon} size={22} color={destructive ? error : primary} /> : left}
      <View style={styles.texts}>
        <Text variant="subTitle" color={destructive ? error : undefined}>
          {title}
        </Text>
        {subtitle ? (
          <Text variant="group" color={light_text} numberOfLines={subtitleLines}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {value ? (
        <Text color={light_text} numberOfLines={1} style={styles.value}>
          {value}
        </Text>
      ) : null}
      {right === undefined ? arrow : right}
      {divider ? <View style={styles.divider} /> : null}
    </>
  );

  if (!press.onPress) return <View style={look}>{content}</View>;
  return (
    <Touchable {...press} label={joinTexts([title, subtitle, value])} pressedOpacity={0.6} style={look}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: brand.colors.container_background,
  },
  disabled: { opacity: 0.4 },
  texts: { flex: 1, gap: 2 },
  value: { maxWidth: '45%' },
  divider: {
    position: 'absolute',
    left: 16,
    right: 0,
    // Phones round to pixels, and the next row may begin one higher.
    bottom: StyleSheet.hairlineWidth,
    height: StyleSheet.hairlineWidth,
    backgroundColor: brand.colors.border,
  },
});

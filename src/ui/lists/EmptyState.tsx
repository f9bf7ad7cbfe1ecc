import Inbox from 'lucide-react-native/icons/inbox';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { GradientButton } from '../buttons/GradientButton';
import { Icon, type IconSource } from '../images/Icon';
import { Text } from '../text/Text';

export interface EmptyStateProps {
  icon?: IconSource;
  title?: string;
  text?: string;
  /** What the member can do about it. */
  action?: { text: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
}

/** Says why there is nothing to show, in the middle of the room it is given. */
export function EmptyState({ icon = Inbox, title, text, action, style }: EmptyStateProps) {
  return (
    <View style={[styles.state, style]}>
      <View style={styles.disc}>
        <Icon icon={icon} size={32} color={brand.colors.primary} />
      </View>
      {title ? (
        <Text variant="title" align="center">
          {title}
        </Text>
      ) : null}
      {text ? (
        <Text align="center" color={brand.colors.light_text} style={styles.text}>
          {text}
        </Text>
      ) : null}
      {action ? <GradientButton {...action} size="medium" colorPreset="primary" style={styles.action} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 32 },
  disc: {
    width: 72,
    height: 72,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: brand.colors.tint,
  },
  text: { maxWidth: 300, lineHeight: 20 },
  action: { marginTop: 14 },
});

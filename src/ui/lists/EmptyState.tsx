import Inbox from 'lucide-react-native/icons/inbox';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { GradientButton } from '../buttons/GradientButton';
import { Icon, type IconSource } from '../images/Icon';
import { Picture } from '../Picture';
import { Text } from '../text/Text';

export interface EmptyStateProps {
  icon?: IconSource;
  title?: string;
  text?: string;
  /** What the member can do about it. */
  action?: { text: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
}

/** For a page that has nothing else to show. */
export const StatePicture = ({ icon }: { icon: IconSource }) => (
  <View style={styles.picture}>
    <Picture name="empty_ground" fill />
    <Icon icon={icon} size={36} color={brand.colors.primary} />
  </View>
);

/** Says why there is nothing to show, in the middle of the room it is given. A title alone is a plain sentence. */
export function EmptyState({ icon = Inbox, action, style, ...texts }: EmptyStateProps) {
  const title = texts.text ? texts.title : undefined;
  const text = texts.text ?? texts.title;
  return (
    <View style={[styles.state, style]}>
      <StatePicture icon={icon} />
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
  picture: { width: 112, height: 98, marginBottom: 6, alignItems: 'center', justifyContent: 'center' },
  text: { maxWidth: 300, lineHeight: 20 },
  action: { marginTop: 14 },
});

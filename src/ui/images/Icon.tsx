import type { LucideIcon } from 'lucide-react-native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { Picture } from '../Picture';

/** The name of one of the edition's pictures, or an icon straight from the icon set. */
export type IconSource = ImageName | LucideIcon;

interface Props {
  icon: IconSource;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Decoration: the control or text beside it carries the name. */
export function Icon({ icon: Source, size = 24, color, style }: Props) {
  if (typeof Source === 'string') return <Picture name={Source} size={size} color={color} style={style} />;
  return (
    <View aria-hidden style={[styles.box, { width: size, height: size }, style]}>
      <Source size="100%" color={color ?? brand.colors.icon.standard} strokeWidth={1.9} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { pointerEvents: 'none' } });

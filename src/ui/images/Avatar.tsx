import User from 'lucide-react-native/icons/user';
import type { StyleProp, ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { textOf } from '@/lib/text';
import { ScalingText } from '../text/ScalingText';
import { Icon } from './Icon';
import { RemotePicture } from './RemotePicture';

interface Props {
  uri?: string | null;
  name?: string | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The first letters of the first and the last word. */
export function initialsOf(name: string): string {
  const [first = '', ...others] = name.split(/\s+/).flatMap((word) => /\p{L}/u.exec(word)?.[0] ?? []);
  return (first + (others.at(-1) ?? '')).toUpperCase();
}

/** A person's round picture, or their initials. Decoration: write the name beside it, or on its button. */
export function Avatar({ uri, name, size = 40, style }: Props) {
  const initials = initialsOf(textOf(name));
  const { primary, tint } = brand.colors;
  return (
    <RemotePicture
      uri={uri}
      style={[{ width: size, height: size, borderRadius: size / 2, backgroundColor: tint }, style]}
    >
      {initials ? (
        <ScalingText variant="header" size={size * 0.38} color={primary}>
          {initials}
        </ScalingText>
      ) : (
        <Icon icon={User} size={size * 0.55} color={primary} />
      )}
    </RemotePicture>
  );
}

import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../images/Icon';
import { RemotePicture } from '../images/RemotePicture';
import { ScalingText } from '../text/ScalingText';

interface Drawn {
  alignment: 'left' | 'right';
  label: string;
  /** Without one the item is only a picture, such as a logotype. */
  action?: () => void;
  icon?: IconSource;
  iconColor?: string;
  /** The address of a round picture. `icon` stands in until it has loaded. */
  image?: string | null;
  component?: () => ReactNode;
  /** Its width is also the width of the touch area. */
  iconStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  /** Merged over the touch area, to put the icon on a disc. */
  useBackground?: StyleProp<ViewStyle>;
}

export type NavItem = Drawn | { alignment: 'left'; text: string };

export function NavBarItem({ item }: { item: NavItem }) {
  if ('text' in item) {
    return (
      <ScalingText role="heading" variant="h1" numberOfLines={1} style={styles.text}>
        {item.text}
      </ScalingText>
    );
  }

  const icon = item.icon ? <Icon icon={item.icon} size={28} color={item.iconColor} style={item.iconStyle} /> : null;
  const picture = item.image ? (
    <RemotePicture uri={item.image} style={[styles.picture, item.imageStyle]}>
      {icon}
    </RemotePicture>
  ) : null;
  const content = item.component?.() ?? picture ?? icon;
  const area = [styles.area, item.useBackground];

  return item.action ? (
    <Touchable label={item.label} onPress={item.action} hitSlop={8} style={area}>
      {content}
    </Touchable>
  ) : (
    <View accessible role="img" aria-label={item.label} style={area}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  area: { minWidth: 28, minHeight: 36, alignItems: 'center', justifyContent: 'center' },
  // Not the ring begins at the margin, which shows on pictures only, but what is in it.
  picture: { width: 40, height: 40, margin: -2, borderRadius: 20, borderWidth: 2, borderColor: 'white' },
});

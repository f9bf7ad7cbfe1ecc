import { type DimensionValue, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import type { Icon } from '@/resources/__base/icons';
import { Illustration } from './illustration/Illustration';

type Props = {
  name: ImageName;
  /** Width and height at once; 24 when no size is given. The picture keeps its shape inside the box. */
  size?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  /** Tints icons, wordmarks and an edition's own files. Illustrations keep their colours. */
  color?: string;
  /** Without one the picture is decoration, and screen readers pass over it. */
  label?: string;
  /** Covers the parent, as a background. */
  fill?: boolean;
  style?: StyleProp<ViewStyle>;
};

const { colors } = brand;

const tones: Record<NonNullable<Icon['tone']>, string> = {
  primary: colors.primary,
  quiet: colors.light_text,
  idle: colors.grey,
  error: colors.error,
  gold: '#F5B31B',
};

/** Under a white icon lies a picture, on which the colour for what is new may hardly show. */
const onPicture = { borderWidth: 1.5, borderColor: colors.white, backgroundColor: colors.notice_on_dark };

/** Draws one of the edition's pictures, be it an icon, an illustration or a file of its own. */
export function Picture({ name, size, width = size, height = size, color, label, fill = false, style }: Props) {
  const box = fill ? styles.fill : { width: width ?? height ?? 24, height: height ?? width ?? 24 };
  const access = label ? ({ accessible: true, role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true };
  return (
    <View {...access} style={[styles.box, box, style]}>
      <Content name={name} color={color} cover={fill} />
    </View>
  );
}

function Content({ name, color, cover }: { name: ImageName; color?: string; cover: boolean }) {
  const image = brand.imageOf(name);
  if ('file' in image) {
    return <Image source={image.file} tintColor={color} resizeMode={cover ? 'cover' : 'contain'} style={styles.file} />;
  }
  if ('illustration' in image) return <Illustration name={image.illustration} color={color} cover={cover} />;
  const ink = color ?? (image.tone ? tones[image.tone] : colors.icon.standard);
  const Shape = image.icon();
  return (
    <>
      <Shape
        size="100%"
        color={ink}
        fill={image.weight === 'filled' ? ink : 'none'}
        strokeWidth={image.weight === 'bold' ? 2.75 : 1.9}
      />
      {image.hasDot ? <View style={[styles.dot, ink === colors.white && onPicture]} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  box: { pointerEvents: 'none' },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
  file: { width: '100%', height: '100%' },
  // Covers the icon's own ring, of 8 in 24.
  dot: {
    position: 'absolute',
    top: '3.5%',
    left: '57.5%',
    width: '35%',
    height: '35%',
    borderRadius: 100,
    backgroundColor: colors.notice,
  },
});

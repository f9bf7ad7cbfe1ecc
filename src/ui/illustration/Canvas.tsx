/*
 * Turns an artist's description of a picture into SVG. The artist is called with the paint on each
 * render and returns a size, shapes and perhaps a glyph. Shapes become paths in their given order,
 * so later ones cover earlier ones, and the glyph goes on a layer above them.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, RadialGradient, Stop } from 'react-native-svg';
import { edition } from '@/config/isWL';
import { brand } from '@/config/style';
import type { Artist, Drawing, Glyph, Gradient } from '@/resources/__base/art/drawing';

type Props = { artist: Artist; color?: string; cover: boolean };

const aspects = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', stretch: 'none' };

/** Lets the artist draw, in the running edition's colours. */
export function Canvas({ artist, color, cover }: Props) {
  // In a browser all pictures share one space of ids, also those on hidden screens.
  const id = useId();
  const paint = { colors: brand.colors, motif: brand.motif, edition: edition?.id ?? 'pelno', color };
  // A `fit` from the artist wins, and `cover` decides only when there is none.
  const { size, shapes, glyph, fit = cover ? 'cover' : 'contain' } = artist(paint);
  const layers = shapes.map((shape, index) => ({ ...shape, key: `${id}${index}` }));
  // Only gradient fills need a definition. Its id is the shape's key, which the path's `url(#…)`
  // below must repeat exactly.
  const shades = layers.flatMap(({ key, fill }) =>
    typeof fill === 'object' ? <Shade key={key} id={key} gradient={fill} /> : [],
  );
  return (
    <>
      <Svg width="100%" height="100%" viewBox={`0 0 ${size.join(' ')}`} preserveAspectRatio={aspects[fit]}>
        {shades.length > 0 ? <Defs>{shades}</Defs> : null}
        {layers.map(({ key, fill = 'none', width, dash, ...path }) => (
          <Path
            key={key}
            {...path}
            fill={typeof fill === 'string' ? fill : `url(#${key})`}
            strokeWidth={width}
            strokeDasharray={dash}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
      </Svg>
      {glyph && <GlyphLayer glyph={glyph} canvas={size} />}
    </>
  );
}

function Shade({ id, gradient }: { id: string; gradient: Gradient }) {
  return 'glow' in gradient ? (
    <RadialGradient id={id}>
      <Stop offset={0.3} stopColor={gradient.glow} />
      <Stop offset={1} stopColor={gradient.glow} stopOpacity={0} />
    </RadialGradient>
  ) : (
    <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
      <Stop offset={0} stopColor={gradient.from} />
      <Stop offset={1} stopColor={gradient.to} />
    </LinearGradient>
  );
}

/** An icon is 24 units wide, so its view box is the whole canvas measured in those units. */
function GlyphLayer({ glyph, canvas }: { glyph: Glyph; canvas: Drawing['size'] }) {
  // Places the centre of the icon, 12 by 12, on the glyph's point. For size 48 at 100, 50 on a
  // canvas of 200 by 100, the unit is 0.5 and the view box is -38 -13 100 50, so the centre falls
  // halfway across and down.
  const unit = 24 / glyph.size;
  const viewBox = [12 - glyph.x * unit, 12 - glyph.y * unit, canvas[0] * unit, canvas[1] * unit].join(' ');
  return (
    <View style={StyleSheet.absoluteFill}>
      <glyph.icon size="100%" viewBox={viewBox} color={glyph.color} strokeWidth={1.9} />
    </View>
  );
}

/*
 * Draws one mission of the map: its background, its part of the dashed trail, a numbered disc and,
 * on the current one, the member's picture. Tiles know nothing of each other, but each asks mapRow
 * for the positions of its neighbours as well. Two adjoining tiles thus work out the same curve
 * between them, and the trail goes on across their edge.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { brand } from '@/config/style';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { mapRow } from '../../missionMap';

interface Props {
  /** From the bottom, where the first mission is. */
  row: number;
  width: number;
  height: number;
  standing: 'past' | 'current' | 'ahead';
  user: { image: string | null; name: string };
}

const RADIUS = 16;
/** Around the member's own mission, which the white ones ahead would outshine. */
const RING = 3;
const { primary, muted_primary, white, text } = brand.colors;
const looks = {
  past: { disc: muted_primary, number: white },
  current: { disc: primary, number: white },
  ahead: { disc: white, number: text.dark },
};

/** One mission on the map, with its part of the trail. */
export function MapTile({ row, width, height, standing, user }: Props) {
  const { image, position, mirrored } = mapRow(row);
  // The position is a share of the width: 0.25 of 400 puts the centre of the disc at 100.
  const x = width * position;
  const middle = height / 2;
  // No last row is checked for, so the trail leads on upwards from each tile.
  const above = width * mapRow(row + 1).position;
  // Runs to the centre of the tile above, outside this one. With a height of 300 it goes from y
  // 150 to -150, with control points at 50 and -50. These lie straight above and below the ends,
  // so the curves meet upright, without a kink.
  const up = `M${x} ${middle}C${x} ${middle - 100} ${above} ${middle - height + 100} ${above} ${middle - height}`;
  // Row 0 has nothing below it. That is marked by false, as 0 could be a real coordinate; hence
  // the strict comparison below.
  const below = row > 0 && width * mapRow(row - 1).position;
  // Starts at the lower mission, as the upward curve of the tile below does, so that the dashes
  // fall alike in both.
  const down =
    below === false
      ? ''
      : `M${below} ${middle + height}C${below} ${middle + height - 100} ${x} ${middle + 100} ${x} ${middle}`;
  const { disc, number } = looks[standing];

  // The member's picture goes to the side with more room. It begins at x + 24 on the right, or at
  // x - 48 on the left, where its width of 24 ends it at x - 24: the same distance either way.
  return (
    <View style={{ width, height }}>
      <Picture name={image} fill style={mirrored && styles.mirrored} />
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Path d={up + down} stroke={white} strokeWidth={2} strokeDasharray="6 4" fill="none" />
      </Svg>
      <View
        style={[
          styles.disc,
          { left: x - RADIUS, top: middle - RADIUS, backgroundColor: disc },
          standing === 'current' && styles.current,
        ]}
      >
        <ScalingText variant="h3" color={number}>
          {row + 1}
        </ScalingText>
      </View>
      {standing === 'current' && user.image ? (
        <Avatar
          uri={user.image}
          name={user.name}
          size={24}
          style={[styles.member, { left: x + (position < 0.5 ? RADIUS + 8 : -RADIUS - 32), top: middle - 12 }]}
        />
      ) : null}
    </View>
  );
}

/**
 * The ring makes the disc 2 * (16 + 3) = 38 high instead of 32, and the margin of -3 draws it back
 * so that its centre stays on the trail.
 */
const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  disc: {
    position: 'absolute',
    minWidth: 2 * RADIUS,
    height: 2 * RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS,
  },
  current: {
    minWidth: 2 * (RADIUS + RING),
    height: 2 * (RADIUS + RING),
    margin: -RING,
    borderWidth: RING,
    borderColor: white,
    borderRadius: RADIUS + RING,
  },
  member: { position: 'absolute' },
});

import type { ImageName } from '@/config/style';

/** Where the trail passes each tile, as a share of its width. */
const POSITIONS = [0.25, 0.6, 0.65, 0.7, 0.3, 0.2, 0.85, 0.45, 0.35, 0.4, 0.5];

/** Looks like chance, yet every member sees the same map at every visit. */
function tileOf(row: number): number {
  const scattered = Math.sin(row + 1.25424) * 10_000;
  return Math.floor((scattered - Math.floor(scattered)) * POSITIONS.length);
}

export interface MapRow {
  image: ImageName;
  /** Where the mission stands, as a share of the width. */
  position: number;
  mirrored: boolean;
}

/** A row of the map, counted from the bottom. Two equal tiles in a row are each other's mirror image. */
export function mapRow(row: number): MapRow {
  const tile = tileOf(row);
  const mirrored = row > 0 && tile === tileOf(row - 1);
  const position = POSITIONS[tile] ?? 0.5;
  return { image: `mission_map_${tile + 1}` as ImageName, position: mirrored ? 1 - position : position, mirrored };
}

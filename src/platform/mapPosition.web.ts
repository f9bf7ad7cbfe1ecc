import { clamp } from '@/lib/numbers';
import type { Place } from '@/lib/places';

/** How wide and high the flat world is. Its poles are cut off, as on every map of the web. */
export const WORLD = 1024;

const MAX_SCALE = 80;

/** What a map shows: the point of the world in its middle, and how many pixels a unit of the world takes. */
export interface MapPosition {
  x: number;
  y: number;
  scale: number;
}

export function pointOf({ latitude, longitude }: Place) {
  const angle = (clamp(latitude, -85, 85) * Math.PI) / 180;
  return {
    x: WORLD * (0.5 + longitude / 360),
    y: WORLD * (0.5 - Math.log(Math.tan(Math.PI / 4 + angle / 2)) / (2 * Math.PI)),
  };
}

export const moveBy = ({ x, y, scale }: MapPosition, right: number, down: number): MapPosition => ({
  x: clamp(x - right / scale, 0, WORLD),
  y: clamp(y - down / scale, 0, WORLD),
  scale,
});

/** Zooms around a point, which is named by its distance from the middle and stays where it is. */
export function zoomBy(position: MapPosition, factor: number, right = 0, down = 0): MapPosition {
  const scale = clamp(position.scale * factor, 0.5, MAX_SCALE);
  const kept = scale / position.scale - 1;
  return moveBy({ ...position, scale }, -right * kept, -down * kept);
}

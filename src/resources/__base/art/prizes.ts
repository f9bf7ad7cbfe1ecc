/*
 * Draws the prizes and badges that other artwork reuses, and the metal tones they share. Shapes
 * are stacked from back to front, mostly as smaller copies inside larger ones. Medals vary by the
 * metal passed in, while plates and targets follow the edition's colours.
 */
import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import { box, disc, fill, hexagon, line, type Shape, soft, star, WHITE } from './drawing';

// Everything here is drawn on 100 by 100.
export const GOLD = '#F7BC2E';
export const SILVER = '#BFC6D1';
export const BRONZE = '#DB9560';

export const shade = (metal: string) => mix(metal, '#5A3000', 0.25);
/**
 * A gradient for `fill`, from a lighter tone to the metal itself.
 */
export const shine = (metal: string) => ({ from: mix(metal, WHITE, 0.35), to: metal });

export const goldStar = (metal = GOLD): Shape[] => [
  soft(star(50, 54, 44), metal, 9),
  soft(star(50, 54, 26), mix(metal, WHITE, 0.35), 5),
];

/**
 * Two discs of equal size, the dark one 4 lower, so that its edge shows below as the coin's
 * thickness.
 */
export const coin = (): Shape[] => [
  fill(disc(50, 52, 46), shade(GOLD)),
  fill(disc(50, 48, 46), shine(GOLD)),
  line(disc(50, 48, 34), shade(GOLD), 3, 0.6),
  soft(star(50, 50, 19), shade(GOLD), 4),
];

export const trophy = ({ primary }: Colors): Shape[] => [
  line('M28 20H13q-1 26 21 28M72 20h15q1 26-21 28', shade(GOLD), 5),
  fill(box(44, 56, 12, 22), shade(GOLD)),
  fill('M25 10h50v26a25 25 0 0 1-50 0z', shine(GOLD)),
  soft(star(50, 33, 10), WHITE, 2),
  fill(box(28, 76, 44, 15, 5), primary),
];

/**
 * The white line is 11 wide around radius 25, so it covers 19.5 to 30.5 and leaves `primary`
 * visible on both sides.
 */
export const target = ({ primary, accent, dark_background }: Colors): Shape[] => [
  fill(disc(48, 52, 42), primary),
  line(disc(48, 52, 25), WHITE, 11),
  fill(disc(48, 52, 9), accent),
  soft('M76 24V13l9-8 1 9 9 1-8 9z', accent, 2),
  line('M48 52l36-36', dark_background, 4),
];

/** Its middle is plain and dark, since a level is written there in white. */
export const levelPlate = ({ primary, accent, secondary }: Colors): Shape[] => [
  soft(hexagon(50, 50, 44), accent, 10),
  soft(hexagon(50, 50, 38), secondary, 8),
  soft(hexagon(50, 50, 31), primary, 6),
];

export const shield = (colors: Colors): Shape[] => [
  ...levelPlate(colors),
  line('M36 50l14-13 14 13M36 65l14-13 14 13', WHITE, 6),
];

/*
 * Draws three weight-training pictures as SVG markup: a loaded bar alone, a room of racks with two
 * people, and a pair in a borrowed room. The functions collect their layers in an array, far to
 * near, and join them. barbell varies by palette and the people by cast, while coached takes its
 * room from placesInside and adds only the figures.
 */
import { moves } from '../moves';
import { placesInside } from './placesInside';
import { box, cast, type Draw, glow, person, pick, poses, times, wash } from './stage';

/**
 * A disc seen almost edge on: a radius of 150 upwards gives 45 across, with a paler ellipse
 * inside.
 */
const plate = (x: number, y: number, r: number, color: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${r * 0.3}" ry="${r}" fill="${color}"/><ellipse cx="${x}" cy="${y}" rx="${r * 0.2}" ry="${r * 0.68}" fill="#fff" opacity=".22"/>`;

/** A loaded bar, before anyone has bent down for it. */
const barbell: Draw = (random) => {
  const [wall, shade, disc, rim] = pick(random, [
    ['#ffd98a', '#f2a95a', '#e8553f', '#2f7f86'],
    ['#9fe0dc', '#52b3b6', '#f2b544', '#e8553f'],
  ] as const);
  // out turns the stack away from the bar's middle: with -1 the plates sit at 360, 314 and 274,
  // with 1 at 840, 886 and 926.
  const side = (x: number, out: 1 | -1) =>
    plate(x, 400, 150, disc) + plate(x + out * 46, 400, 150, rim) + plate(x + out * 86, 400, 104, '#fbf7f0');
  return [
    wash(0, 480, wall, shade) + glow(640, 170, 420, '#fffbe6'),
    times(4, (at) => `<path d="M${at * 330 - 60} 0h150l-120 480h-150z" fill="#fff" opacity=".16"/>`),
    wash(470, 330, '#5a6786', '#37415e') +
      '<path d="M150 500h900l130 230H20z" fill="#e9bd86"/><path d="M150 500h900l16 26H134z" fill="#fff" opacity=".35"/>',
    '<ellipse cx="600" cy="556" rx="430" ry="18" fill="#2a1230" opacity=".28"/>',
    '<path d="M170 400h860" stroke="#e7ebf2" stroke-width="20" stroke-linecap="round"/><path d="M400 400h400" stroke="#a9b4c6" stroke-width="13"/><path d="M440 400h90M670 400h90" stroke="#6d7890" stroke-width="13" stroke-dasharray="5 5"/>',
    `${side(360, -1)}${side(840, 1)}`,
  ].join('');
};

const colors = ['#e8553f', '#f2b544', '#2f9aa0', '#4a7fc0'] as const;

/** Rack beside rack, and room for everyone. */
const racks: Draw = (random) => {
  const who = cast(random);
  // The bar reaches 50 beyond the posts on either side, so rack(50) fills 0 to 280 and rack(340)
  // starts at 290.
  const rack = (x: number, color: string) =>
    `<path d="M${x} 470V130h180v340M${x} 210h180" fill="none" stroke="#27304a" stroke-width="13"/><path d="M${x - 50} 258h280" stroke="#dfe4ee" stroke-width="9"/>${plate(x - 30, 258, 58, color)}${plate(x + 210, 258, 58, color)}`;
  // y is the top of the shelf; the weights are 24 high and start at y - 24, so they stand on it.
  const dumbbells = (y: number) =>
    times(6, (at) => box(908 + at * 48, y - 24, 34, 24, colors[at % 4] ?? colors[0], 8)) +
    box(890, y, 310, 12, '#27304a', 4);
  return [
    wash(0, 470, '#eefaf0', '#b4dfcf'),
    times(
      4,
      (at) =>
        `${box(40 + at * 300, 106, 240, 84, '#a9e0ee', 8)}<path d="M${160 + at * 300} 106v84" stroke="#fff" stroke-width="9"/>`,
    ),
    `<path d="M0 430h1200v40H0z" fill="#2f9aa0"/>${rack(50, '#f2b544')}${rack(340, '#e8553f')}${dumbbells(210)}${dumbbells(300)}${dumbbells(390)}`,
    `${wash(466, 334, '#7f8ba8', '#4b5676')}<path d="M442 550h560l70 110H372z" fill="#edc391"/>`,
    times(4, (at) => `<path d="M${60 + at * 300} 470h180l-70 330h-240z" fill="#fff" opacity=".12"/>`),
    person(moves.squat(0.8), who(1), 130, 500, 0.98),
    person(moves.clean(1), who(0), 722, 636, 1.45),
  ].join('');
};

/** A trainer who watches the knees. */
const coached: Draw = (random) => {
  // cast gets the generator before loft does, and swapping them could change what a seed shows.
  const who = cast(random);
  return [
    placesInside.loft(random),
    person(moves.squat(0.8), who(0), 490, 588, 1.28),
    person({ ...poses.stand, hand: [384, 116] }, who(1), 726, 588, -1.25),
  ].join('');
};

export const lifting = { barbell, racks, coached };

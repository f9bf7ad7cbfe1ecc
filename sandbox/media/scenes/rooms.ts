/*
 * Draws eight indoor scenes as SVG markup on the same 1200 by 800 page. Each takes its palette,
 * people and pose from one random source, then paints from the back wall to the nearest figure.
 * The order of those picks is part of the result: moving one changes what a given seed shows.
 * Figures come from a shared cast, where a number selects the person, and props such as a mat or a
 * bike are handed over with the figure they belong to.
 */
import { colored } from '../looks';
import { type Move, moves } from '../moves';
import { drawSitter } from './sitter';
import { box, cast, type Draw, focused, glow, person, pick, poses, shownBest, stand, times, wash } from './stage';

/**
 * Fills the window panes and also the patches of light they throw on the gym floor, so the two
 * stay matched.
 */
const WARM = '#ffeccb';

/**
 * x is the left edge; the window always spans y 70 to 450 and is 190 wide, with the upright bar at
 * its middle, x + 95.
 */
const tallWindow = (x: number, frame: string) =>
  `${box(x, 70, 190, 380, WARM)}<path d="M${x} 70h190v380h-190zM${x + 95} 70v380M${x} 196h190" fill="none" stroke="${frame}" stroke-width="12"/>`;

/** A wall from the ceiling down, and the floor before it. */
const walls = [
  ['#b4d9e2', '#74acbe', '#4d6c82'],
  ['#d6c6e4', '#a48cc0', '#675787'],
  ['#b9dccb', '#74ab98', '#4a7468'],
  ['#ffeab0', '#efc46a', '#8f7450'],
] as const;

const lifts: readonly Move[] = ['hinge', 'swing', 'press', 'curl', 'clean', 'row', 'lunge', 'squat'];

/** Someone at the weights, before a rack. */
const gym: Draw = (random) => {
  // foot serves twice, as the lower wall colour and as the window frames.
  const [top, foot, floor] = pick(random, walls);
  // y is the underside of the handle. The weights reach 10 below it, so with the shelf's top at
  // 296 and y at 294 they end at 304 and overlap the shelf, which is drawn first. Each dumbbell is
  // 62 wide and they stand 82 apart, leaving gaps of 20.
  const dumbbell = (x: number, y: number) =>
    box(x, y - 9, 54, 9, '#8b95a8') +
    box(x - 4, y - 20, 18, 30, '#141b28', 5) +
    box(x + 40, y - 20, 18, 30, '#141b28', 5);
  const pose = shownBest(pick(random, lifts), random);
  // Where the feet go and how large the figure is depend on the chosen pose, so the pose has to be
  // settled first. The rename keeps this floor apart from the floor colour above.
  const { floor: feet, size } = stand(pose);
  // The light patches start at the windows' own x and width, 90 and 330 by 190, and spread to 230
  // at the page's bottom edge. Move a window and its patch must move too.
  return [
    wash(0, 520, top, foot) + tallWindow(90, foot) + tallWindow(330, foot) + wash(516, 284, floor, '#333f58'),
    `<path d="M90 516h190l150 284h-230zM330 516h190l150 284h-230z" fill="${WARM}" opacity=".16"/>`,
    `<path d="M800 516V246M1130 516V246" stroke="#141b28" stroke-width="16"/>` +
      times(
        3,
        (row) =>
          box(784, 296 + row * 84, 362, 12, '#141b28', 4) + times(4, (at) => dumbbell(812 + at * 82, 294 + row * 84)),
      ),
    `<path d="M330 528h540l90 112H240z" fill="#b98a5c"/>`,
    person(pose, cast(random)(0), 600, feet, size),
  ].join('');
};

/** Close to the floor, before anyone has come. */
const weights: Draw = (random) => {
  const [top, foot] = pick(random, [
    ['#ffe3a6', '#f4ad62'],
    ['#a8e2dd', '#55b3b8'],
    ['#ffd2bd', '#ee8c70'],
  ] as const);
  // All bells stand on y 590 and scale from there, so a larger one grows upwards instead of
  // sinking into the floor. The dark body is painted over the ends of the handle, and the coloured
  // dome over the body leaves a dark base showing.
  const bell = (x: number, size: number, color: string) =>
    `<g transform="translate(${x} 590) scale(${size})"><ellipse cy="2" rx="120" ry="12" fill="#0b101a" opacity=".4"/><path d="M-58-150l-18-84q0-40 40-40h72q40 0 40 40l-18 84" fill="none" stroke="#1a2130" stroke-width="27"/>
    <path d="M-62 0a112 112 0 1 1 124 0z" fill="#1a2130"/><path d="M-96-56a98 98 0 0 1 192 0z" fill="${color}"/><path d="M-84-110q16-50 60-66" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".35"/></g>`;
  return [
    wash(0, 500, top, foot) + glow(900, 120, 520, '#fffbe6') + wash(500, 300, '#66738f', '#3d4866'),
    '<path d="M900-20L380 800h640L1130-20z" fill="#fff" opacity=".16"/>',
    bell(330, 0.78, '#2f7f86') + bell(860, 0.7, '#f2b544') + bell(580, 1.15, '#e8553f'),
  ].join('');
};

const pool: Draw = (random) => {
  const { skin } = cast(random)(0);
  // A full white line lies under red dashes, so the gaps read as white floats. Dash and gap are
  // five times the thickness: size 8 gives 40 and 40, size 24 gives 120 and 120, which makes the
  // lower ropes look nearer.
  const rope = (y: number, size: number) =>
    `<path d="M0 ${y}h1200" stroke="#f7f5f0" stroke-width="${size}"/><path d="M0 ${y}h1200" stroke="#e8553f" stroke-width="${size}" stroke-dasharray="${size * 5} ${size * 5}"/>`;
  // The swimmer is drawn here by hand around 600 540, with only the skin taken from the cast. The
  // water gradient comes after the body and fades to clear, which makes the body look partly under
  // the surface; the white crest repeats the gradient shape's upper curve and must change with it.
  // Ripples are spread by remainders: at 7 gives x 2177 % 1120 = 1057 and y 360 + 581 % 420 = 521.
  return [
    wash(0, 300, '#eaf6f4', '#b9dfe0'),
    times(
      5,
      (at) =>
        box(40 + at * 236, 40, 196, 170, '#ffffff', 6) +
        `<path d="M${40 + at * 236} 210l90-170h60l-90 170z" fill="#cfeaec"/>`,
    ),
    wash(270, 530, '#43b3c0', '#0f5c7c') +
      box(0, 250, 1200, 26, '#f7f5f0') +
      rope(330, 8) +
      rope(420, 13) +
      rope(668, 24),
    times(
      12,
      (at) =>
        `<path d="M${(at * 311) % 1120} ${360 + ((at * 83) % 420)}q30-14 60 0t60 0" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".3"/>`,
    ),
    `<g transform="translate(600 540)"><path d="M-330 20Q-60-70 120-34L150 30Q-80 50-330 20z" fill="#2b3556"/><path d="M-40-46Q60-62 130-34l30 60q-100 14-190 6z" fill="${skin}"/>
    <path d="M70-34Q110-190 250-150 330-120 400 0" fill="none" stroke="${skin}" stroke-width="36" stroke-linecap="round" stroke-linejoin="round"/>
    <circle cx="196" cy="-6" r="52" fill="${skin}"/><path d="M144-2a52 52 0 0 1 98-28z" fill="#f2b544"/><path d="M214-12h36" stroke="#1a2130" stroke-width="15" stroke-linecap="round"/>
    <linearGradient id="water" x2="0" y2="1"><stop stop-color="#2b93a9"/><stop offset="1" stop-color="#2b93a9" stop-opacity="0"/></linearGradient><path d="M-420 44Q-240 4-60 30t260 4 260 8v70H-420z" fill="url(#water)"/><path d="M-420 42Q-240 4-60 30t260 4 260 8" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" opacity=".8"/>
    <g fill="#fff" opacity=".9"><circle cx="404" cy="-4" r="13"/><circle cx="436" cy="-26" r="8"/><circle cx="380" cy="-32" r="6"/><circle cx="-350" cy="-8" r="14"/><circle cx="-386" cy="-32" r="9"/><circle cx="-322" cy="-34" r="7"/></g></g>`,
  ].join('');
};

const court: Draw = (random) => {
  // floor and near are the two ends of the court's own shading, far edge first; wall colours the
  // slanted sides.
  const [top, foot, floor, near, wall] = pick(random, [
    ['#3f6f96', '#a5d0dc', '#4a90d6', '#2c62a8', '#27507a'],
    ['#8fd3ea', '#f3f6e0', '#ec8457', '#c65a3c', '#8f4436'],
    ['#9bd9e4', '#fdf1d6', '#3fae94', '#28806f', '#215f58'],
  ] as const);
  const who = cast(random);
  // The net is painted between the two players, so it covers the far one and stays behind the near
  // one. The seven glass panels run from x 92 to 1108, the same width as the court's far line. The
  // ball has its own fixed place, so moving the near player means moving the ball as well.
  return [
    wash(0, 420, top, foot) + glow(250, 40, 260, '#ffffff') + glow(930, 40, 260, '#ffffff'),
    times(
      7,
      (at) =>
        `<path d="M${92 + at * 146} 130h140v270h-140z" fill="#d8eef3" fill-opacity=".14" stroke="#dcebf0" stroke-width="6"/>`,
    ),
    wash(396, 404, floor, near) +
      `<path d="M0 396h92L-160 800H0zM1200 396h-86l246 404H1200z" fill="${wall}"/><path d="M600 470v-74M92 470h1016M-10 640h1220M600 470v170" stroke="#fff" stroke-width="8" opacity=".85"/>`,
    person(poses.volley, who(1), 830, 470, -0.72),
    '<path d="M30 452h1140v84H30z" fill="#12233a" opacity=".5"/><path d="M30 452h1140" stroke="#fff" stroke-width="12"/><path d="M30 440v106M1170 440v106" stroke="#12233a" stroke-width="14"/>',
    person(poses.smash, who(0), 510, 625, 1.08) +
      '<circle cx="670" cy="261" r="17" fill="#e4f25c"/><path d="M698 251l70-24M700 271l52-8" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".5"/>',
  ].join('');
};

const bikes: Draw = (random) => {
  const who = cast(random);
  const [dark, light] = pick(random, [
    ['#2b1f4f', '#e0568a'],
    ['#14304f', '#3fb6c8'],
    ['#3a1d3f', '#f2934a'],
  ] as const);
  // Drawn in the rider's coordinates rather than the page's, so one string serves riders of
  // different sizes. The flywheel takes the light colour, which is why the palette is picked
  // first.
  const bike = `<g fill="none" stroke="#0d1120" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"><path d="M222 304h210M262 304l14-136M250 164h30M318 262L408 236M276 210l122-26M404 240L392 132h26M398 132l18-14"/><circle cx="404" cy="250" r="42" fill="${light}"/></g><circle cx="404" cy="250" r="12" fill="#0d1120"/><circle cx="318" cy="240" r="20" fill="#0d1120"/>`;
  // The extra 200 opens a gap in the back row for the leader at x 560: at 1 gives 350 and at 2
  // gives 790. The leader is person 0 and the row starts from person 1, so nobody is asked for
  // twice. Each lamp's beam widens from 40 at the top to 340 at y 620.
  return [
    wash(0, 800, dark, '#0f1228'),
    times(
      4,
      (at) =>
        glow(150 + at * 300, -20, 330, light) +
        `<path d="M${130 + at * 300} 0L${at * 300 - 20} 620h340L${170 + at * 300} 0z" fill="${light}" opacity=".13"/>`,
    ),
    wash(560, 240, '#171a33', '#0b0d1c'),
    times(4, (at) => person(poses.ride, who(at + 1), 110 + at * 240 + (at > 1 ? 200 : 0), 560, 0.85, bike)),
    person(poses.ride, who(0), 560, 628, 1.4, bike),
  ].join('');
};

/**
 * Built once when the module loads and shared by all drawings of the hall, so a pose must not be
 * altered in place. The moves are fixed at 0.9, so the random source chooses only which pose is
 * shown.
 */
const onMats = [poses.warrior, moves.birddog(0.9), moves.squat(0.9)] as const;

/** Bright, as a gym's own photos often are. */
const hall: Draw = (random) => {
  const member = cast(random);
  const who = (at: number) => colored(member(at));
  // Picked once for the whole group, so all three people hold the same pose.
  const pose = pick(random, onMats);
  const mat = (color: string) => `<path d="M150 304h330l20 16H130z" fill="${color}"/>`;
  // The back pair stands 374 to either side of x 600, and the front figure comes last to overlap
  // them. Four windows get five patches of light: for at 4 the top starts at 1220, off the page,
  // but the slant brings its foot back to 1120.
  return [
    wash(0, 500, '#f0d5c6', '#f7e6da'),
    times(
      4,
      (at) =>
        `${box(40 + at * 290, 50, 250, 350, '#dff0f4')}<path d="M${40 + at * 290} 330q70-90 130-30t120-40v140h-250z" fill="#c3dfcf"/><path d="M${165 + at * 290} 50v350" stroke="#fff" stroke-width="12"/>`,
    ),
    wash(480, 320, '#ecd8b6', '#d6b688') +
      times(5, (at) => `<path d="M${60 + at * 290} 480h200l-60 320H${-40 + at * 290}z" fill="#fff" opacity=".2"/>`),
    person(pose, who(1), 226, 540, 0.95, mat('#e5b453')) + person(pose, who(2), 974, 540, 0.95, mat('#6b7fb8')),
    person(pose, who(0), 600, 636, 1.38, mat('#3d8c84')),
  ].join('');
};

/** A quiet room, and someone who wants nothing just now. */
const calm: Draw = (random) => {
  const [wall, floor, sun] = pick(random, [
    ['#f0d9c4', '#c99a7c', '#f6a77a'],
    ['#cfe0dc', '#8fb0a8', '#f9e2a8'],
    ['#d9d5e8', '#a79cc4', '#fbd3b4'],
  ] as const);
  // Grows up from the origin and turns around it, so the four leaves share one root; the pot is
  // painted afterwards and covers it.
  const leaf = (turn: number) =>
    `<path transform="rotate(${turn})" d="M0 0q-34-90 0-190 34 100 0 190" fill="#4f8f78"/>`;
  // The sun and the window's round top share the centre 600 330, so they have to move together.
  // Passing floor twice gives the ground one flat colour.
  return [
    wash(0, 800, '#ffffff', wall) +
      `<path d="M0 0h1200v800H0z" fill="${wall}" opacity=".6"/><path d="M390 600V330a210 210 0 0 1 420 0v270z" fill="#fffaf0"/>`,
    `${glow(600, 330, 230, sun)}<circle cx="600" cy="330" r="120" fill="${sun}"/>`,
    `${wash(590, 210, floor, floor)}<path d="M390 590h420l150 210H240z" fill="#fff" opacity=".22"/>`,
    `<g transform="translate(1000 560)">${[-42, -16, 12, 40].map(leaf).join('')}<path d="M-52-10H52L38 90h-76z" fill="#fbf7f0"/></g>`,
    `<path d="M180 640v-70h34v70z" fill="#fbf7f0"/><path d="M197 566q-16-18 0-40 16 22 0 40" fill="#f2a33c"/>`,
    `<g transform="translate(600 630) scale(1.7)">${drawSitter(random)}</g>`,
  ].join('');
};

/** Lights out in a minute. */
const bedroom: Draw = (random) => {
  const { skin, hair } = cast(random)(0);
  const [wall, shade, cover] = pick(random, [
    ['#7f8fd0', '#f0b7a8', '#f2b544'],
    ['#4f9fb5', '#f6d3a4', '#e8743f'],
  ] as const);
  // The crescent is a pale circle partly covered by one in the window's fill, so those two blues
  // must match. Stars stay inside the window, with x from 500 to 769 and y from 80 to 279: at 5
  // gives 565 and 125. Only the sleeper's head is drawn, since the cover painted afterwards takes
  // the place of a body.
  return [
    wash(0, 560, wall, shade),
    '<path d="M470 50h330v270H470z" fill="#2f4378" stroke="#fff6e4" stroke-width="15"/><circle cx="710" cy="130" r="42" fill="#ffeeb8"/><circle cx="692" cy="118" r="38" fill="#2f4378"/>',
    times(9, (at) => `<circle cx="${500 + ((at * 67) % 270)}" cy="${80 + ((at * 89) % 200)}" r="4" fill="#ffeeb8"/>`),
    wash(540, 260, '#d9a273', '#a96f45') + glow(1080, 250, 300, '#fff0c4'),
    '<path d="M1020 390h140v170h-140z" fill="#b87545"/><path d="M1084 390v-90" stroke="#3a4358" stroke-width="9"/><path d="M1044 210h80l30 96h-140z" fill="#fff0c4"/>',
    '<path d="M230 330q0-40 40-40h30q20 0 20 30v260h-90zM950 420h50v160h-50z" fill="#8f5633"/><path d="M300 470h670v90H300z" fill="#fbf7f0"/><path d="M310 470q-10-90 70-90h120q60 0 60 90z" fill="#fff"/>',
    `<circle cx="500" cy="404" r="52" fill="${skin}"/><path d="M500 456a52 52 0 0 1-10-104q44-8 60 30-50 0-50 74z" fill="${hair}"/><path d="M528 412q10 8 20 0" fill="none" stroke="#2a1230" stroke-width="5" stroke-linecap="round"/>`,
    `<path d="M520 540q-10-130 90-130 80-60 200-30 170 10 170 90v80H520z" fill="${cover}"/><path d="M520 540q-10-130 90-130 30 30 20 130z" fill="#fff" opacity=".35"/><path d="M700 400q40 60 20 150M840 390q50 70 30 160" fill="none" stroke="#fff" stroke-width="7" opacity=".35"/>`,
  ].join('');
};

/**
 * gym is wrapped once here, so users of rooms.gym get the focused version and not the plain
 * drawing.
 */
export const rooms = { bedroom, gym: focused(gym), weights, pool, court, bikes, hall, calm };

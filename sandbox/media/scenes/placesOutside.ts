/*
 * Draws seven outdoor places as strings of SVG markup, sized for a page 1200 wide and 800 high.
 * Each drawing picks a palette where it has several, then joins layers from back to front: sky,
 * distance, middle ground, foreground. Later layers paint over earlier ones, so many shapes run on
 * under the next layer and their order in the array matters. Scattered details come from remainder
 * arithmetic on an index rather than from the random source, so they sit in the same spots for any
 * seed.
 */
import { box, type Draw, glow, pick, pine, times, wash } from './stage';

/**
 * The outline starts and closes on y 0 and is 152 units wide, so x and y give the left end of a
 * flat base. At size 0.9 the cloud is about 137 wide.
 */
const cloud = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0 0a34 34 0 0 1 10-66 52 52 0 0 1 98-10 40 40 0 0 1 44 76z" fill="#fff" opacity=".8"/>`;

/**
 * The hull hangs below the origin and the sails rise above it, so y is roughly the waterline and
 * scaling keeps the boat afloat at that height.
 */
const boat = (x: number, y: number, size: number, sail: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M0-8V-130L70-8zM-8-8V-104L-50-8z" fill="${sail}"/><path d="M-60 0H78L54 24H-40z" fill="#2b3556"/></g>`;

/** The harbour, from above the cafés. */
const terrace: Draw = (random) => {
  const [top, foot, sea] = pick(random, [
    ['#7fcdec', '#fdf0d2', '#3fa9c6'],
    ['#ffb58f', '#ffe7c2', '#5f9fc4'],
  ] as const);
  // The bands overlap on purpose: the sky ends at 360 and the sea starts at 350, the railing posts
  // reach 510 and the floor starts at 500. Floorboards run from at * 150 to at * 260 - 440, so at
  // 4 gives an upright line at x 600 and the others fan outwards. The lifebuoy's dashes of 36.1
  // fit its circumference, 2π × 46 or about 289, eight times, which gives four red and four white
  // parts. Change the radius and the dash must follow.
  return [
    `${wash(0, 360, top, foot) + glow(820, 236, 240, '#fffbe6')}<circle cx="820" cy="236" r="50" fill="#fffbe6"/>`,
    '<path d="M0 360V310q160-60 320-20t300 20 280-30 300 20v60z" fill="#86b7b5"/>',
    wash(350, 180, sea, '#2b7fa3') +
      boat(300, 400, 0.8, '#fff') +
      boat(890, 420, 0.9, '#ffd9a8') +
      boat(130, 376, 0.45, '#fff'),
    '<path d="M700 386h150M760 410h170M730 436h110" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>',
    `<path d="M0 410h1200" stroke="#fff" stroke-width="14"/><path d="${times(13, (at) => `M${at * 100 + 10} 410v100`)}M0 444h1200M0 474h1200" stroke="#fff" stroke-width="7"/>`,
    wash(500, 300, '#e8b37c', '#bd7f4c') +
      `<path d="${times(9, (at) => `M${at * 150} 500L${at * 260 - 440} 800`)}" stroke="#8f5a30" stroke-width="4" opacity=".35"/>`,
    `<path d="M0 60Q300 150 600 70T1200 60" fill="none" stroke="#3a4358" stroke-width="4"/>${times(11, (at) => `<circle cx="${50 + at * 110}" cy="${92 + Math.round(26 * Math.sin(at * 1.1))}" r="11" fill="#ffe08a"/>`)}`,
    `<g fill="none" stroke-width="26"><circle cx="1067" cy="438" r="46" stroke="#fff"/><circle cx="1067" cy="438" r="46" stroke="#e8553f" stroke-dasharray="36.1 36.1"/></g><path d="M1010 514h114v76h-114zM1010 540h114M1010 565h114" fill="#f3cf9c" stroke="#8f5a30" stroke-width="6" stroke-linejoin="round"/>`,
  ].join('');
};

const beach: Draw = (random) => {
  const [top, foot, sea] = pick(random, [
    ['#ff9f7f', '#ffe9c4', '#4fb8bf'],
    ['#6fcbe8', '#e9f8ee', '#2fb3bd'],
  ] as const);
  // The white shape and the sand follow nearly the same curve, with the sand 18 lower, so what
  // shows between them is a strip of foam. The sand refers to its gradient by id, and x2 0 with y2
  // 1 turns the gradient from sideways to downwards.
  return [
    `${wash(0, 330, top, foot) + glow(470, 250, 280, '#fff6d8')}<circle cx="470" cy="250" r="66" fill="#fff8e0"/>`,
    '<path d="M840 330q90-90 190-70t170 0v70z" fill="#5f9f90"/>',
    wash(326, 170, sea, '#8fded2') + boat(300, 350, 0.5, '#fff'),
    '<path d="M390 352h150M420 378h110M380 404h160" stroke="#fff8e0" stroke-width="7" stroke-linecap="round" opacity=".8"/>',
    '<path d="M0 470Q200 430 420 468T860 460 1200 476V800H0z" fill="#fff"/>',
    `<linearGradient id="sand" x2="0" y2="1"><stop stop-color="#fbe3b0"/><stop offset="1" stop-color="#e6b678"/></linearGradient><path d="M0 488Q200 448 420 486T860 478 1200 494V800H0z" fill="url(#sand)"/>`,
    '<path d="M1060 540L1010 190" stroke="#fbf7f0" stroke-width="12"/><path d="M830 270Q880 110 1006 150 1140 120 1190 220z" fill="#e8553f"/><path d="M910 254Q930 150 1006 150 1050 180 1070 238z" fill="#fff6e4"/>',
  ].join('');
};

/**
 * Takes nothing from the random source, so the picture has one form. The trees behind the stand
 * vary by index: at 2 gives a centre at y 350 - 34 % 30, which is 346, and each index divisible by
 * three gets the lighter green.
 */
const track: Draw = () =>
  [
    wash(0, 420, '#79cdef', '#effaf0') + cloud(180, 292, 0.9) + cloud(620, 270, 0.6),
    times(
      12,
      (at) =>
        `<circle cx="${at * 110}" cy="${350 - ((at * 17) % 30)}" r="70" fill="${at % 3 ? '#6fb584' : '#8fcb8d'}"/>`,
    ),
    '<path d="M860 390l60-150h340v150z" fill="#f4efe4"/><path d="M900 290h320M882 336h340" stroke="#3f8fb5" stroke-width="18"/><path d="M900 240l-40-30h360v30z" fill="#e8743f"/>',
    `${wash(380, 130, '#8fd28a', '#62b273')}<path d="M0 430h1200" stroke="#fff" stroke-width="6" opacity=".6"/>`,
    wash(480, 320, '#ee7a55', '#cf4f3c') +
      '<path d="M0 484h1200M0 560h1200M0 660h1200M0 790h1200" stroke="#fff" stroke-width="8"/>',
  ].join('');

const poolside: Draw = (random) => {
  // Both colours belong to the parasol: shade fills the whole canopy and seat only its middle
  // panel. The lounger has fixed colours.
  const [shade, seat] = pick(random, [
    ['#f2b544', '#fff'],
    ['#e8553f', '#fff6e4'],
  ] as const);
  // The trunk stands on the origin, so size grows the palm upwards from its foot. One leaf shape,
  // drawn pointing up, is turned around the trunk's top at 4, -230; angles beyond 90 either way
  // make the outer leaves droop.
  const palm = (x: number, y: number, size: number) =>
    `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-8 0Q6-120-4-230H12Q20-120 10 0z" fill="#a9744a"/>${[
      -100, -60, -20, 24, 66, 104,
    ]
      .map(
        (turn) =>
          `<path transform="translate(4 -230) rotate(${turn})" d="M0 0q-26-70 6-150 24 80-6 150" fill="#3d9a78"/>`,
      )
      .join('')}</g>`;
  // The hedge comes after the palms to cover their feet. Ripples start between y 386 and 477,
  // inside the water that runs from 362 to 498: at 5 gives x 1385 % 1120 = 265 and y 386 + 215 %
  // 92 = 417.
  return [
    wash(0, 350, '#7fd3ee', '#eefaf2') + glow(340, 90, 220, '#fff'),
    `${palm(130, 340, 1)}${palm(420, 336, 0.72)}${palm(1110, 344, 1.1)}<path d="M0 350v-60q60-40 120 0t120 0 120 0 120 0 120 0 120 0 120 0 120 0 120 0 120 0v60z" fill="#5fb58a"/>`,
    box(0, 336, 1200, 30, '#fbf1dd') + wash(362, 136, '#5fdbe0', '#22a6bd'),
    times(
      9,
      (at) =>
        `<path d="M${(at * 277) % 1120} ${386 + ((at * 43) % 92)}q26-12 52 0t52 0" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".65"/>`,
    ),
    `${wash(490, 310, '#fdf0d8', '#e9cda0')}<path d="M0 496h1200" stroke="#fff" stroke-width="14"/><path d="M0 590h1200M0 700h1200M240 500L60 800M560 500L500 800M900 500l80 300" stroke="#d9b684" stroke-width="4" opacity=".6"/>`,
    `<path d="M1030 560V210" stroke="#fff" stroke-width="11"/><path d="M870 290Q900 170 1030 170t160 120z" fill="${shade}"/><path d="M970 290q10-120 60-120t60 120z" fill="${seat}"/>`,
    `<path d="M870 520h250l60-76" fill="none" stroke="#3f8fb5" stroke-width="20" stroke-linecap="round" stroke-linejoin="round"/><path d="M900 526v50M1100 526v50" stroke="#fff" stroke-width="10"/>`,
    '<path d="M90 500v-90q0-34 30-34M160 500v-90q0-34 30-34M90 440h70" fill="none" stroke="#f4f6f8" stroke-width="11" stroke-linecap="round"/>',
  ].join('');
};

/** The city sleeps on. */
const roof: Draw = (random) => {
  // The order here is near before far, while summit lists far before near. Swapping them raises no
  // type error, only wrong depths.
  const [top, foot, near, far] = pick(random, [
    ['#ff9a8b', '#ffe3b0', '#b0688f', '#e79a98'],
    ['#7fb8ee', '#ffe6d2', '#5577a8', '#9dbadb'],
  ] as const);
  const tower = (at: number) => {
    // For at 2 this gives x 248 and y 250 + 178 % 130 = 298. The top is never above 250, so a
    // tower 280 high always reaches at least 530, below the floor's edge at 500 that hides its
    // foot.
    const [x, y] = [at * 134 - 20, 250 + ((at * 89) % 130)];
    // Six windows in two columns and three rows: the lowest bit of the index chooses the column
    // and the rest the row. Window 5 is column 1, row 2, at x + 64 and y + 114.
    return (
      box(x, y, 112, 280, near) +
      times(6, (each) => box(x + 22 + (each % 2) * 42, y + 22 + (each >> 1) * 46, 24, 28, '#ffe9b0', 3))
    );
  };
  // Towers are placed in two groups so that the sun stays in view. The one for at 2 ends at x 360
  // and the one for at 7 starts at 918, while the sun spans 696 to 864.
  return [
    `${wash(0, 480, top, foot) + glow(780, 260, 330, '#fff6d8')}<circle cx="780" cy="260" r="84" fill="#fff6dc"/>`,
    `<path d="M0 480V260h70v-60h90v110h80V180h100v120h90v-50h110v90h100V230h90v90h110V210h80v110h100v-70h180v230z" fill="${far}" opacity=".7"/>`,
    times(3, tower) + times(3, (at) => tower(at + 7)),
    box(0, 436, 1200, 70, '#fdeede') + box(0, 424, 1200, 20, '#fff'),
    wash(500, 300, '#e7a48c', '#b96f68') +
      '<path d="M0 590h1200M0 700h1200M260 500L60 800M640 500v300M1000 500l160 300" stroke="#fff" stroke-width="5" opacity=".25"/>',
    `<path d="M1024 400v150M1110 400v150M1024 420l86 110M1110 420L1024 530" stroke="#6f4a52" stroke-width="8"/>${box(1014, 286, 106, 120, '#4f9a94', 8)}<path d="M1008 288l59-54 59 54zM1014 326h106M1014 368h106" fill="#2f6f78" stroke="#2f6f78" stroke-width="5" stroke-linejoin="round"/><path d="M76 424V250h80v174M76 300h80" fill="none" stroke="#fff" stroke-width="9"/>`,
  ].join('');
};

/** The week when the cherry trees are out. */
const meadow: Draw = (random) => {
  // Only the third palette is pink; the others give orange or green crowns. bloom colours the two
  // outer circles and light the two painted over them.
  const [bloom, light, top] = pick(random, [
    ['#f2a33c', '#fbcf7a', '#a9dcf0'],
    ['#5fb07a', '#93d08f', '#9be0ea'],
    ['#f59ab0', '#fbc4cf', '#8fd6ee'],
    ['#e8743f', '#f5a765', '#ffdcb0'],
  ] as const);
  const tree = (x: number, size: number) =>
    `<g transform="translate(${x} 500) scale(${size})"><path d="M-12 0Q0-90-6-190H10Q6-90 16 0z" fill="#8a5f48"/><circle cx="-70" cy="-210" r="76" fill="${bloom}"/><circle cx="66" cy="-206" r="80" fill="${bloom}"/><circle cx="0" cy="-280" r="92" fill="${light}"/><circle cx="30" cy="-200" r="56" fill="${light}"/></g>`;
  // Trunks end at y 500 and the grass, drawn later, has its edge above that, so they seem to grow
  // out of it. The flowers' height uses the square of the index, which breaks up straight rows: at
  // 4 gives x 788, y 590 + 592 % 190 = 612 and radius 7.
  return [
    wash(0, 480, top, '#f6fbe6') + glow(520, 160, 260, '#fff') + cloud(380, 200, 0.9),
    '<path d="M0 440Q260 320 560 410T1200 370V800H0z" fill="#b7e0a0"/>',
    tree(130, 1.05) + tree(400, 0.56) + tree(1060, 1.2) + tree(860, 0.6),
    '<linearGradient id="grass" x2="0" y2="1"><stop stop-color="#93d27f"/><stop offset="1" stop-color="#4f9f63"/></linearGradient><path d="M0 490Q500 450 1200 494V800H0z" fill="url(#grass)"/>',
    times(
      26,
      (at) =>
        `<circle cx="${(at * 197) % 1200}" cy="${590 + ((at * at * 37) % 190)}" r="${5 + (at % 3) * 2}" fill="${at % 3 ? '#fff' : '#ffd866'}"/>`,
    ),
  ].join('');
};

/** High above the last bus stop. */
const summit: Draw = (random) => {
  const [top, foot, far, near] = pick(random, [
    ['#6fc0ea', '#fff0d0', '#a5c9e2', '#5f9fb0'],
    ['#ffad85', '#ffeac4', '#d9a0a8', '#7f7fa8'],
  ] as const);
  // The three snow caps start at the same points as the peaks in the far ridge, 190 220, 520 130
  // and 820 210, so moving a peak means moving its cap. Pine sizes step through four values before
  // they repeat: at 3 gives 0.7 + 9 % 4 * 0.12 = 0.82.
  return [
    `${wash(0, 520, top, foot) + glow(420, 210, 280, '#fffbe6')}<circle cx="420" cy="210" r="54" fill="#fffbe6"/>`,
    `<path d="M0 420L190 220l110 120L520 130l170 200 130-120 180 190 200-140v300H0z" fill="${far}"/><path d="M520 130l64 76-40-6-24 30-30-34-40 14zM190 220l40 44-36-6-30 16-12-14zM820 210l50 52-40-4-26 12-26-22z" fill="#fff"/>`,
    `<path d="M0 480Q220 350 480 440T1200 400V800H0z" fill="${near}"/>`,
    times(5, (at) => pine(40 + at * 66, 500 - at * 5, 0.7 + ((at * 3) % 4) * 0.12, '#2f7565')) +
      times(4, (at) => pine(980 + at * 70, 506, 0.9 + ((at * 3) % 4) * 0.14, '#2f7565')),
    '<linearGradient id="grass" x2="0" y2="1"><stop stop-color="#a9cf7a"/><stop offset="1" stop-color="#5f9560"/></linearGradient><path d="M0 520Q500 480 1200 520V800H0z" fill="url(#grass)"/><path d="M80 560l40-40 70 10 20 40zM1010 580l30-50 90 6 40 50z" fill="#cdbfae"/>',
  ].join('');
};

export const placesOutside = { terrace, beach, track, poolside, roof, meadow, summit };

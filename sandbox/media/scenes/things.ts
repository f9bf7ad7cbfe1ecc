/*
 * Builds pictures as SVG strings, each from a function that takes a random source. Most are still
 * lifes: onTable paints the window and the table, then places the given drawing on it, while
 * together and welcome paint whole scenes with people. SVG has no depth, so the order of the
 * strings decides what covers what. Some strings open a group that a later one closes, so entries
 * can't be moved or dropped freely.
 */
import { cast, type Draw, glow, person, pick, poses, times, wash } from './stage';

/**
 * The shadow under a thing, so it comes before that thing. The width counts from the middle to one
 * side: 350 gives an ellipse 700 wide, with a vertical radius of 31.5.
 */
const rest = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.09}" fill="#2a1230" opacity=".2"/>`;

/** A table by a window, with soft circles of what lies outside, and what stands on it. */
const onTable =
  (draw: Draw, wood = '#e2b98c'): Draw =>
  (random) => {
    // The palette takes the first random number, before the drawing on the table takes its own.
    const [top, foot, far] = pick(random, [
      ['#cfe6df', '#f7efdc', '#8fc3ae'],
      ['#f9d8c2', '#fdf1df', '#eda384'],
      ['#cfdff0', '#f4efe6', '#8fb0d4'],
    ] as const);
    // The table starts at 480 and covers the lower part of the wall, which runs to 600. The
    // circles look scattered but are the same each time: the seventh, with at 6, lands at x 174
    // and y 252 with radius 76, in white. Scaling by .85 after a shift of 90 keeps x 600 in the
    // middle, and a shadow at y 664 ends up at 598, well onto the table.
    return [
      wash(0, 600, top, foot),
      times(
        7,
        (at) =>
          `<circle cx="${(at * 229) % 1200}" cy="${90 + ((at * 137) % 330)}" r="${70 + ((at * 31) % 60)}" fill="${at % 3 ? far : '#ffffff'}" opacity=".28"/>`,
      ),
      `${wash(480, 320, wood, '#b98556')}<path d="M0 480h1200v12H0z" fill="#fff" opacity=".35"/>`,
      `<g transform="translate(90 34) scale(.85)">${draw(random)}</g>`,
    ].join('');
  };

/**
 * The point is the leaf's base, around which it turns, clockwise in degrees. The tip is 160 above
 * the base before scaling, so size 1.1 gives a length of 176.
 */
const leaf = (x: number, y: number, turn: number, size: number, color = '#4f9a68') =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><path d="M0 0Q-52-70 0-160 52-70 0 0z" fill="${color}"/><path d="M0 0V-130" stroke="#fff" stroke-width="4" opacity=".35"/></g>`;

/**
 * The bowl comes after the food and hides all that hangs below its rim at 440, such as the foot of
 * a tomato that reaches 494. The leaves come before the tomatoes, which cover their bases.
 */
const kitchen = onTable(() =>
  [
    rest(540, 664, 350),
    leaf(360, 430, -38, 1.1) + leaf(450, 420, -12, 1.35, '#6fb27a') + leaf(720, 430, 34, 1.15),
    '<circle cx="420" cy="420" r="74" fill="#e8553f"/><circle cx="400" cy="396" r="16" fill="#fff" opacity=".35"/><circle cx="690" cy="424" r="66" fill="#e8553f"/>',
    '<path d="M500 450q-20-150 70-150t70 150z" fill="#3f7d55"/><path d="M516 450q-14-134 54-134t54 134z" fill="#dbe6a0"/><circle cx="570" cy="404" r="30" fill="#8a5a38"/>',
    '<path d="M240 440h600q-8 220-300 220T240 440z" fill="#2f7f86"/><path d="M240 440h600q-1 26-8 50H248q-7-24-8-50z" fill="#fff" opacity=".18"/>',
    rest(980, 640, 96) +
      '<path d="M900 380h160l-18 256H918z" fill="#fff" opacity=".65"/><path d="M908 470h144l-12 160H920z" fill="#f2a33c"/><path d="M1010 470l50-150" stroke="#e8553f" stroke-width="12" stroke-linecap="round"/>',
  ].join(''),
);

/**
 * The highlight follows the radius: a berry of 30 at 540 330 gets a spot of 6.6 at 531 319.5.
 * Where berries overlap, the later point lies on top.
 */
const berries = (points: readonly (readonly [x: number, y: number, r: number])[], color: string) =>
  points
    .map(
      ([x, y, r]) =>
        `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/><circle cx="${x - r * 0.3}" cy="${y - r * 0.35}" r="${r * 0.22}" fill="#fff" opacity=".5"/>`,
    )
    .join('');

/**
 * The pancakes are stacked from the bottom up, 52 high but only 48 apart, so each overlaps the one
 * below by 4 and no gap shows. The remainder of at * 13 shifts them sideways by 0, 13, 2, 15 and
 * 4, and the light line on each must use the same shift. The syrup comes after them, to run down
 * over the edges.
 */
const breakfast = onTable(() =>
  [
    rest(600, 664, 330) + rest(960, 654, 110),
    '<path d="M280 610h640q-30 50-120 50H400q-90 0-120-50z" fill="#fbf7f0"/>',
    times(
      5,
      (at) =>
        `<rect x="${384 + ((at * 13) % 24)}" y="${562 - at * 48}" width="416" height="52" rx="26" fill="${at % 2 ? '#e0a050' : '#eab163'}"/><path d="M${410 + ((at * 13) % 24)} ${572 - at * 48}h364" stroke="#fff1cf" stroke-width="9" stroke-linecap="round" opacity=".8"/>`,
    ),
    '<path d="M440 366q160-34 320 0 30 10 20 50-4 70-26 70t-26-60q-6-20-30-16t-26 60q-2 70-26 70t-26-80q-4-30-50-26t-50 20q-4 50-26 50t-24-60q-20-60 20-78z" fill="#b8602a"/>',
    berries(
      [
        [540, 330, 30],
        [652, 330, 30],
      ],
      '#4a5fa8',
    ) +
      berries([[596, 318, 38]], '#e0456a') +
      leaf(626, 300, 32, 0.42),
    '<path d="M1040 500q70-10 60 50t-76 50" fill="none" stroke="#2f9aa0" stroke-width="22"/><path d="M876 470h180l-14 150q-4 30-34 30h-84q-30 0-34-30z" fill="#2f9aa0"/><path d="M930 430q-20-30 0-60t0-60M990 430q-20-30 0-60t0-60" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" opacity=".8"/>',
  ].join(''),
);

/**
 * The food has a flat base at 340, the top of the pot's rim, and so seems to rise from inside. The
 * herb's pot comes after its stalk, to hide the end of it.
 */
const stew = onTable(() =>
  [
    rest(580, 664, 330) + rest(980, 654, 100),
    '<path d="M490 250q-36-46 0-92t0-92M600 240q-36-46 0-92t0-92M710 250q-36-46 0-92t0-92" fill="none" stroke="#fff" stroke-width="17" stroke-linecap="round" opacity=".75"/>',
    '<path d="M270 430h-50q-26 0-26 26t26 26h60M890 430h50q26 0 26 26t-26 26h-60" fill="none" stroke="#c9502e" stroke-width="26"/><path d="M250 380h660l-24 220q-8 60-70 60H344q-62 0-70-60z" fill="#f0743f"/><path d="M250 380h660l-8 62H258z" fill="#fff" opacity=".22"/><path d="M236 340h688v46H236z" fill="#d95a30"/>',
    '<path d="M330 340q20-56 90-40 60-40 130-8 70-36 130 2 80-24 130 46z" fill="#8a3f2a"/><circle cx="430" cy="312" r="30" fill="#f2b544"/><circle cx="640" cy="304" r="34" fill="#e8553f"/>',
    leaf(540, 330, -20, 0.62) + leaf(560, 330, 24, 0.7, '#6fb27a') + leaf(736, 334, 30, 0.5),
    '<path d="M1010 610V430M1010 520q-70-10-70-80M1010 560q70-10 74-90" fill="none" stroke="#3f8a58" stroke-width="10"/>' +
      leaf(1010, 470, 0, 0.9) +
      leaf(940, 460, -30, 0.7, '#6fb27a') +
      leaf(1084, 480, 30, 0.7, '#6fb27a') +
      '<path d="M940 560h140l-16 96H956z" fill="#fbf7f0"/>',
  ].join(''),
);

/**
 * Every second egg stands 36 higher, and the tilt runs from -18 to 18 degrees, so the row fans out
 * from the upright one in the middle. They are 92 apart and 124 wide, so each covers part of the
 * one before. The bowl hides their lower ends.
 */
const eggs = onTable(() =>
  [
    rest(540, 664, 350) + rest(960, 654, 100),
    times(
      5,
      (at) =>
        `<ellipse cx="${372 + at * 92}" cy="${430 - (at % 2) * 36}" rx="62" ry="80" fill="${at % 2 ? '#fff6e6' : '#eeb587'}" transform="rotate(${at * 9 - 18} ${372 + at * 92} 430)"/><ellipse cx="${352 + at * 92}" cy="${394 - (at % 2) * 36}" rx="13" ry="22" fill="#fff" opacity=".6"/>`,
    ),
    '<path d="M250 450h620q-10 210-230 210H480q-220 0-230-210z" fill="#3f8fb5"/><path d="M250 450h620q-1 26-6 50H256q-5-24-6-50z" fill="#fff" opacity=".25"/><path d="M290 560h530" stroke="#fff" stroke-width="12" stroke-dasharray="34 26" stroke-linecap="round" opacity=".6"/>',
    '<path d="M916 250h88v60q46 40 46 100v210q0 36-36 36H906q-36 0-36-36V410q0-60 46-100z" fill="#fff" opacity=".7"/><path d="M884 420h152v190q0 30-30 30h-92q-30 0-30-30z" fill="#fff"/><path d="M904 206h112v50H904z" fill="#e8553f"/>',
  ].join(''),
);

const smoothie = onTable((random) => {
  const [drink, light, fruit] = pick(random, [
    ['#e0567a', '#f38ca4', '#c9304f'],
    ['#6aa84f', '#9ccb7c', '#3f7d45'],
    ['#f2a33c', '#f8c578', '#e8743f'],
  ] as const);
  // The first string opens a group and the last one closes it. Its shift of 78 and 100 with scale
  // .85 shrinks the drawing towards about 520 664, the glass's shadow, so the glass stays where it
  // stood. The straw comes before the glass, to be seen through it, and the drink hides the rest.
  return [
    '<g transform="translate(78 100) scale(.85)">',
    rest(520, 664, 170) + rest(830, 656, 160),
    '<path d="M560 330L630 112h72" fill="none" stroke="#2f7f86" stroke-width="20" stroke-linecap="round" stroke-linejoin="round"/>',
    `<path d="M370 220h300l-44 440H414z" fill="#fff" opacity=".55"/><path d="M380 300h280l-36 348H416z" fill="${drink}"/><path d="M380 300q70-44 140 0t140 0l-5 50q-70 40-135 0t-135 0z" fill="${light}"/><path d="M412 360l20 240" stroke="#fff" stroke-width="16" stroke-linecap="round" opacity=".35"/>`,
    leaf(440, 250, -30, 0.7) + leaf(470, 250, 8, 0.8, '#6fb27a') + berries([[420, 246, 34]], fruit),
    berries(
      [
        [760, 610, 46],
        [850, 616, 40],
        [808, 548, 40],
      ],
      fruit,
    ) + leaf(880, 590, 60, 0.6),
    '</g>',
  ].join('');
});

const towel = onTable(() => {
  // The x is the left edge and the y the middle. The round end has its centre at x + 268 with
  // radius 62, so it finishes where the rectangle does, at x + 330.
  const roll = (x: number, y: number, color: string) =>
    `<rect x="${x}" y="${y - 62}" width="330" height="124" rx="62" fill="${color}"/><path d="M${x + 80} ${y - 62}v124M${x + 104} ${y - 62}v124" stroke="#fff" stroke-width="9" opacity=".55"/>
    <circle cx="${x + 268}" cy="${y}" r="62" fill="${color}"/><path d="M${x + 268} ${y}a14 14 0 0 1 28 0 28 28 0 0 1-56 0 42 42 0 0 1 84 0" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".6"/>`;
  // White stripes would hardly show on the cream roll, so its #fff is replaced, both in the
  // stripes and in the spiral. A roll whose own colour began with #fff would be changed as well.
  // The third roll comes last because it lies on the other two: its lower edge, 546, is 8 below
  // their top.
  return [
    rest(510, 664, 400) + rest(960, 654, 80),
    roll(190, 600, '#2f7f86') + roll(500, 600, '#f4efe6').replace(/#fff/g, '#d9a074') + roll(345, 484, '#e8743f'),
    '<path d="M930 250h60v50h-60z" fill="#2b3556"/><path d="M918 300h84q30 20 30 60v260q0 30-30 30h-84q-30 0-30-30V360q0-40 30-60z" fill="#8fc8d6"/><path d="M888 430h144v100H888z" fill="#fff" opacity=".75"/><path d="M912 360v230" stroke="#fff" stroke-width="12" stroke-linecap="round" opacity=".5"/>',
  ].join('');
}, '#d9b596');

/** What ten visits cost at once, beside what they need. */
const card = onTable(() =>
  [
    rest(430, 664, 330) + rest(960, 654, 110),
    '<g transform="translate(452 470) rotate(-7)"><rect x="-290" y="-180" width="580" height="360" rx="34" fill="#c9445c"/><path d="M-290 20Q-60-120 290-60V146q0 34-34 34h-512q-34 0-34-34z" fill="#f2b544"/><rect x="-244" y="-136" width="92" height="66" rx="12" fill="#fff6e4"/>',
    times(5, (at) => `<circle cx="${-214 + at * 76}" cy="66" r="25" fill="#fff" opacity="${at < 3 ? 1 : 0.45}"/>`),
    '<path d="M90-130h44M156-130h44M222-130h30" stroke="#fff" stroke-width="13" stroke-linecap="round" opacity=".8"/></g>',
    '<path d="M930 250h60v50h-60z" fill="#2b3556"/><path d="M918 300h84q30 20 30 60v260q0 30-30 30h-84q-30 0-30-30V360q0-40 30-60z" fill="#2f9aa0"/><path d="M888 430h144v100H888z" fill="#fff" opacity=".8"/><path d="M912 360v230" stroke="#fff" stroke-width="12" stroke-linecap="round" opacity=".5"/>',
  ].join(''),
);

const shoes = onTable((random) => {
  // Chosen once outside shoe, so that both shoes make a pair.
  const color = pick(random, ['#e8553f', '#2f7f86', '#4a6fa5']);
  const shoe = (x: number, y: number, size: number) =>
    `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-250-20q-16-150 0-210 40 40 110 10l60-30q50 100 150 130 150 26 160 100z" fill="${color}"/><path d="M-250-20q-16-150 0-210 34 34 70 26 10 110-10 184zM90-110q130 26 140 90H120q-50-30-30-90z" fill="#fff" opacity=".22"/>
    <path d="M-56-206l-50 34M-30-168l-52 36M0-136l-50 38M36-112l-44 40" stroke="#fff" stroke-width="13" stroke-linecap="round"/><path d="M-258-24H232q22 44-20 48h-440q-36-4-30-48z" fill="#fbf7f0"/><path d="M-254 12h476" stroke="#2b3556" stroke-width="9"/></g>`;
  // The smaller shoe stands further back, so it must come before the larger one.
  return rest(560, 652, 400) + shoe(700, 560, 0.92) + shoe(500, 628, 1.1);
}, '#cfa27a');

const book = onTable((random) => {
  const [cover, mug] = pick(random, [
    ['#2f7f86', '#e8553f'],
    ['#e8743f', '#3f8fb5'],
    ['#4a5fa8', '#f2b544'],
    ['#c9445c', '#2f9aa0'],
  ] as const);
  // The lines of text mirror each other around x 500: 244 on the left answers 756 on the right.
  // Each row starts 5 further out, as the pages widen towards the bottom.
  return [
    rest(500, 664, 370) + rest(960, 654, 110),
    `<path d="M500 620q-170-60-350-20l34-250q160-40 316 30 156-70 316-30l34 250q-180-40-350 20z" fill="${cover}"/><path d="M500 604q-150-60-322-24l30-246q150-34 292 36z" fill="#fffaf0"/><path d="M500 604q150-60 322-24l-30-246q-150-34-292 36z" fill="#f1e6d2"/>`,
    times(
      4,
      (at) =>
        `<path d="M${244 - at * 5} ${394 + at * 42}q110-14 214 26M${756 + at * 5} ${394 + at * 42}q-110-14-214 26" fill="none" stroke="#b9a58a" stroke-width="8" stroke-linecap="round" opacity=".7"/>`,
    ),
    `<path d="M1040 500q70-10 60 50t-76 50" fill="none" stroke="${mug}" stroke-width="22"/><path d="M876 470h180l-14 150q-4 30-34 30h-84q-30 0-34-30z" fill="${mug}"/><path d="M930 430q-20-30 0-60t0-60M990 430q-20-30 0-60t0-60" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" opacity=".7"/>`,
  ].join('');
});

const flags = times(13, (at) => {
  // Half a step is added so that the row is symmetrical: the first and the last flag hang at 103,
  // the middle one at 156. The curve follows the string in together, a few units below it, so a
  // change to one needs a change to the other.
  const y = 96 + Math.round(60 * Math.sin((Math.PI * (at + 0.5)) / 13));
  return `<path d="M${at * 94} ${y}h58l-29 62z" fill="${['#e8553f', '#f2b544', '#2f7f86', '#f7f5f0'][at % 4]}"/>`;
});

/** Friends, neighbours, volunteers. */
const together: Draw = (random) => {
  // One cast serves the whole picture. A second call would start from another member, and could
  // bring someone back.
  const who = cast(random);
  return [
    wash(0, 800, '#a9d5e4', '#fdf0d8') + glow(900, 180, 300, '#ffffff'),
    '<path d="M0 480Q300 380 640 450T1200 410V800H0z" fill="#a9d0a8"/><path d="M0 590Q600 540 1200 590V800H0z" fill="#74ad80"/>',
    `<path d="M0 90Q600 210 1200 90" fill="none" stroke="#2b3556" stroke-width="5"/>${flags}`,
    person(poses.stand, who(3), 330, 605, 1.05),
    person(poses.wave, who(1), 850, 602, -1.05),
    person(poses.wheel, who(2), 706, 632, -1.2),
    person(poses.wave, who(0), 500, 636, 1.2),
  ].join('');
};

/** A house whose doors stand open. */
const welcome: Draw = (random) => {
  const who = cast(random);
  // Windows 0 and 1 stand at 180 and 310; the next two skip 360 for the doorway between 450 and
  // 750, and stand at 800 and 930. The ground's wash starts at 596 and covers the foot of the
  // house.
  return [
    wash(0, 800, '#8fc4dc', '#fdeed2') +
      '<path d="M120 600V210L600 60l480 150v390z" fill="#f4e4cc"/><path d="M80 230L600 70l520 160v-44L600 30 80 186z" fill="#c4503a"/>',
    times(
      4,
      (at) =>
        `<path d="M${180 + at * 130 + (at > 1 ? 360 : 0)} 300h90v170h-90z" fill="#5d93a8" stroke="#fff" stroke-width="10"/>`,
    ),
    '<path d="M450 600V330a150 150 0 0 1 300 0v270z" fill="#ffd98f"/><path d="M450 330v270l-70 40V310zM750 330v270l70 40V310z" fill="#2f7f86"/>',
    `${wash(596, 204, '#d9c3a0', '#b79a74')}<path d="M450 600h300l150 200H300z" fill="#ffe9b8" opacity=".7"/>`,
    person(poses.wave, who(0), 620, 608, -1) +
      person(poses.walk, who(1), 272, 636, 1.3) +
      person(poses.wheel, who(2), 928, 642, -1.3),
  ].join('');
};

export const things = { kitchen, breakfast, stew, eggs, smoothie, towel, card, shoes, book, together, welcome };

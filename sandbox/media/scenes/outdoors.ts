/*
 * Draws six open-air scenes as SVG markup, with one or two people in them. hills, lake and ride
 * pick one row of lights and use its four colours throughout, so sky, land and sun match; street
 * has palettes of its own, and forest and park keep fixed scenery colours. Layers are joined from
 * far to near. What varies comes from the generator passed in, so the order of pick, cast and
 * direct calls matters for a given seed.
 */
import { cast, type Draw, focused, glow, person, pick, pine, poses, times, wash } from './stage';

/** The sky's top and foot, what stands against it, and the sun. */
const lights = [
  ['#79c2e4', '#fff0cf', '#2c7577', '#fffbe6'],
  ['#7d8cd2', '#ffc49c', '#454b8c', '#ffeec4'],
  ['#7fd0e6', '#f3f9de', '#2f8a6c', '#ffffff'],
] as const;

/**
 * A top has to start at x 0 and end at x 1200, because V800H0z then drops down the right edge and
 * closes along the foot. Opacity climbs 0.2, 0.4, 0.6, which makes later ridges look nearer.
 */
const ridges = (color: string, tops: readonly string[]) =>
  tops.map((top, at) => `<path d="${top}V800H0z" fill="${color}" opacity="${0.2 + at * 0.2}"/>`).join('');

const backpack =
  '<path d="M268 96q-22 0-22 26v42q0 14 14 14h44V96z" fill="#c4503a"/><path d="M250 140h48" stroke="#8e3324" stroke-width="6"/>';

/** A view, and someone who has earned it. */
const hills: Draw = (random) => {
  const [top, foot, land, sun] = pick(random, lights);
  // From 780 to 940; disc and glow share it, so they stay centred on each other.
  const x = 780 + Math.round(random() * 160);
  return [
    `${wash(0, 800, top, foot) + glow(x, 270, 330, sun)}<circle cx="${x}" cy="270" r="62" fill="${sun}"/>`,
    ridges(land, [
      'M0 400L150 300 270 370 430 230 590 380 720 310 880 400 1040 290 1200 390',
      'M0 470Q170 380 330 450T660 430 930 470 1200 420',
      'M0 560Q220 470 470 540T900 530 1200 510',
    ]),
    times(7, (at) => pine(640 + at * 88, 560 - ((at * 37) % 26), 0.5 + ((at * 5) % 4) * 0.12, land)),
    `<path d="M0 590Q250 560 520 604T1200 640V800H0z" fill="${land}"/>`,
    person(poses.walk, cast(random)(0), 570, 640, 1.46, backpack),
  ].join('');
};

/** Still water, and a jetty to sit on. */
const lake: Draw = (random) => {
  const [top, foot, land, sun] = pick(random, lights);
  // The water takes foot and top the other way round from the sky, so it mirrors it from the
  // shoreline at y 440. The streaks of light shrink towards the viewer, from 230 wide to 134.
  return [
    `${wash(0, 440, top, foot) + glow(420, 330, 300, sun)}<circle cx="420" cy="330" r="56" fill="${sun}"/>`,
    `<path d="M0 400Q150 290 330 380T640 400 900 300 1200 380V440H0z" fill="${land}" opacity=".4"/><path d="M560 440Q760 380 900 400T1200 350V440z" fill="${land}" opacity=".7"/>`,
    times(6, (at) => pine(880 + at * 62, 420, 0.5 + ((at * 3) % 4) * 0.13, land)),
    `${wash(440, 360, foot, top)}<path d="M560 440h640v70Q900 520 560 440z" fill="${land}" opacity=".35"/>`,
    times(
      7,
      (at) =>
        `<path d="M${420 - 130 + ((at * 47) % 60)} ${462 + at * 22}h${230 - at * 16}" stroke="${sun}" stroke-width="6" stroke-linecap="round" opacity=".7"/>`,
    ),
    `<path d="M1200 516H640v22h560zM700 538h20v150h-20zM920 538h20v218h-20z" fill="${land}"/>`,
    person(
      { ...poses.sit, hip: [300, 294], shoulder: [292, 208], hand: [272, 298], foot: [384, 356] },
      cast(random)(0),
      650,
      524,
      -1.6,
      '',
    ),
  ].join('');
};

/** Sun between the trunks, and a run on soft ground. */
const forest: Draw = (random) => {
  // Widens by 16% of its width on both sides: a trunk at 70, 84 wide, spans about 57 to 167 at y
  // 760.
  const trunk = (x: number, width: number, color: string) =>
    `<path d="M${x} 0h${width}l${width * 0.16} 760h${-width * 1.32}z" fill="${color}"/>`;
  // Pale thin trunks come first, then darker ones, ground and runner. The two darkest trunks
  // follow, so they stand in front, at the sides and clear of the runner at x 600.
  return [
    wash(0, 800, '#f6f3cf', '#9cc59a') + glow(760, 250, 420, '#fffbe0'),
    times(11, (at) => trunk(20 + at * 112 + ((at * 53) % 40), 20, '#a9c79f')),
    times(6, (at) => trunk(60 + at * 210 + ((at * 71) % 60), 38, '#6c9c82')),
    '<path d="M0 520Q300 470 620 510T1200 490V800H0z" fill="#5f9374"/><path d="M120 800C300 600 780 620 880 508h46C900 650 660 640 600 800z" fill="#e6d7a8"/>',
    '<path d="M700 0L420 800H640L800 0z" fill="#fffbe0" opacity=".22"/>',
    person(poses.run, cast(random)(0), 600, 640, 1.45),
    trunk(70, 84, '#23483f') + trunk(1030, 110, '#1c3d37'),
    '<path d="M0 0h1200v60q-90 70-190 20-80 80-200 10-90 60-190 0-110 70-210 10-90 70-190 14Q90 170 0 100z" fill="#2f5f4c"/><path d="M0 700Q200 640 420 720T1200 700V800H0z" fill="#23483f"/>',
  ].join('');
};

/** Two who talk more than they hurry. */
const park: Draw = (random) => {
  const who = cast(random);
  // Size scales from the foot of the trunk, so big and small trees share the line y 540. The
  // nearer ground is painted over those feet.
  const tree = (x: number, size: number, color: string) =>
    `<g transform="translate(${x} 540) scale(${size})"><path d="M-9 0V-120H9V0z" fill="#7a5a44"/><path d="M0-330c70 0 96 60 84 110 26 50-18 96-84 96s-110-46-84-96c-12-50 14-110 84-110z" fill="${color}"/><path d="M0-330c70 0 96 60 84 110 26 50-18 96-84 96 60-60 50-150 0-206z" fill="#10403a" opacity=".16"/></g>`;
  return [
    wash(0, 800, '#a9d8e6', '#fdf3dc') + glow(260, 180, 260, '#ffffff'),
    '<path d="M0 440Q260 350 560 430T1200 400V800H0z" fill="#b5d8b0"/>',
    tree(150, 0.8, '#8fc08d') + tree(330, 0.62, '#9ccb96') + tree(1080, 1.15, '#5fa27c') + tree(905, 0.8, '#e0a458'),
    '<path d="M0 530Q500 500 1200 540V800H0z" fill="#7db784"/><path d="M0 556Q600 516 1200 566V656Q600 606 0 656z" fill="#f0dfb8"/>',
    person(poses.walk, who(0), 494, 604, 1.34) + person(poses.walk, who(1), 686, 612, 1.34),
  ].join('');
};

const street: Draw = (random) => {
  // near collects the last two colours, which the houses take in turn.
  const [top, foot, far, ...near] = pick(random, [
    ['#f39f7d', '#fde6c4', '#c9808a', '#4a5580', '#3d4870'],
    ['#7fc6e8', '#fff0cf', '#8fb0d4', '#4f8f9f', '#3f7f93'],
  ] as const);
  const house = (at: number) => {
    // Inside house, top is the y of the roof, 190 to 380, and hides the sky colour of the same
    // name.
    const [x, top] = [at * 150, 190 + Math.round(random() * 190)];
    // A window is lit when each + at divides by 3, two per house: 0 and 3 in house 0, 2 and 5 in
    // house 1.
    const lit = times(
      6,
      (each) =>
        `<rect x="${x + 28 + (each % 2) * 56}" y="${top + 36 + (each >> 1) * 66}" width="30" height="38" rx="3" fill="#ffe6b0" opacity="${(each + at) % 3 ? 0.16 : 0.9}"/>`,
    );
    // The right wall ends 410 below the roof, at y 600 to 790, so the base can slant. The road,
    // painted later from y 590, hides it.
    return `<path d="M${x} 600V${top}h144v410z" fill="${near[at % 2]}"/>${lit}`;
  };
  // Houses 3 to 5 are left out, which opens x 444 to 900 for the sun at 820.
  return [
    `${wash(0, 620, top, foot) + glow(820, 250, 340, '#fff3d6')}<circle cx="820" cy="250" r="74" fill="#fff6e0"/>`,
    `<path d="M0 600V330h90v-60h110v90h130V250h120v110h150v-70h90v90h160V280h110v70h240v250z" fill="${far}" opacity=".45"/>`,
    times(3, house) + times(2, (at) => house(at + 6)),
    wash(590, 210, '#4a5270', '#2b3150') +
      '<path d="M0 590h1200v20H0z" fill="#e9cfb4"/><path d="M0 716h1200" stroke="#f3e3c3" stroke-width="9" stroke-dasharray="90 60" opacity=".6"/>',
    person(poses.run, cast(random)(0), 590, 640, 1.45),
  ].join('');
};

/**
 * Both wheels touch y 308, 46 below the hubs. The frame is written with the hubs' own numbers, 222
 * 262 and 424 262, so a shifted wheel needs the frame shifted too.
 */
const bicycle = `<g fill="none" stroke="#1a2130" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"><circle cx="222" cy="262" r="46"/><circle cx="424" cy="262" r="46"/>
  <path d="M222 262l92 0 78-96H270l44 96M222 262l48-96-8-16M246 150h34M424 262L392 130h26" stroke="#e8553f"/><path d="M392 130h22q14 4 6 20"/></g>`;

/** A road between fields, and a friend who is already further up. */
const ride: Draw = (random) => {
  const who = cast(random);
  const [top, foot, land, sun] = pick(random, lights);
  return [
    `${wash(0, 800, top, foot) + glow(300, 250, 320, sun)}<circle cx="300" cy="250" r="58" fill="${sun}"/>`,
    ridges(land, ['M0 420Q220 290 470 400T900 330 1200 400', 'M0 500Q340 410 700 480T1200 440']),
    times(5, (at) => pine(60 + at * 74, 540 - at * 6, 0.55 + ((at * 3) % 4) * 0.12, land)),
    `<path d="M0 540Q500 500 1200 556V800H0z" fill="${land}"/><path d="M0 610Q600 560 1200 610V720Q600 670 0 720z" fill="#5d6785"/><path d="M0 664Q600 614 1200 664" fill="none" stroke="#fff" stroke-width="6" stroke-dasharray="60 44" opacity=".6"/>`,
    person(poses.ride, who(1), 900, 596, 0.95, bicycle) + person(poses.ride, who(0), 520, 640, 1.45, bicycle),
  ].join('');
};

export const outdoors = { hills: focused(hills), lake, forest, park: focused(park), street: focused(street), ride };

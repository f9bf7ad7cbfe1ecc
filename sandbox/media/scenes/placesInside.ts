/*
 * Draws eight rooms without people as SVG markup, ready to serve as a backdrop, the way coached
 * uses loft. Seven of them pick a row of colours first; chalet takes no random numbers. The layers
 * are joined back to front, and the floor is painted over the foot of the wall or counter, so it
 * has to come later. Loose pieces gather near x 130 and x 1067, which leaves the middle of the
 * floor free for figures.
 */
import { box, type Draw, glow, leaves, pick, pine, times, wash } from './stage';

/** What the sun throws on the floor through a window. */
const sunPatch = (x: number, color = '#fff') =>
  `<path d="M${x} 500h150l-90 300h-190z" fill="${color}" opacity=".32"/><path d="M${x + 180} 500h150l-90 300h-190z" fill="${color}" opacity=".32"/>`;

/**
 * The gaps grow from 80 to 100 towards the viewer, which gives the floor depth.
 */
const boards = (color: string) =>
  `<path d="M0 560h1200M0 640h1200M0 740h1200" stroke="${color}" stroke-width="4" opacity=".35"/>`;

/**
 * The leaves are squeezed to 62% across to fit the corner. Their foot is at y 520 and the pot,
 * drawn afterwards, begins at 506, so the rim hides where they start.
 */
const plant = `<g transform="translate(1067 520) scale(.62 1)">${leaves(0, 0, 0.78)}</g><path d="M1026 506h82l-12 86h-58z" fill="#e8743f"/>`;

/**
 * foot is the y it stands on, x its left edge. The cap is set in evenly: 5 + 14 + 5 makes the 24
 * of the body.
 */
const bottle = (x: number, foot: number) =>
  box(x, foot - 46, 24, 46, '#fbf7f0', 7) + box(x + 5, foot - 58, 14, 12, '#2f3646', 3);

/**
 * Each mat lies 26 higher than the one before, 24 thick with a gap of 2, and every second one is
 * shifted by 8. The fourth starts at y 490, which is why the bottle stands there; another mat
 * would need it 26 higher.
 */
const mats =
  ['#2f9aa0', '#f2b544', '#e8743f', '#7f6fc8']
    .map((color, at) => box(1006 + (at % 2) * 8, 568 - at * 26, 116, 24, color, 12))
    .join('') + bottle(1056, 490);

/**
 * The stand is drawn around x 1090 with its foot at y 588. The group turns that into about 1067
 * and 588, so it takes the same spot as the plant.
 */
const coats =
  '<g transform="translate(239 71) scale(.76 .88)"><path d="M1090 588V228M1042 594l48-34 48 34M1050 250l40 30 40-30" fill="none" stroke="#8a5f3c" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/><path d="M1050 250q-28 8-32 40l-8 128h76l-4-128q-4-32-32-40z" fill="#e8743f"/><path d="M1130 250l-22 98M1130 250l22 98" stroke="#2f7f86" stroke-width="6"/><path d="M1096 346h68l8 84h-84z" fill="#2f9aa0"/></g>';

/** White walls and round windows. */
const studio: Draw = (random) => {
  // The fourth value is finished markup, not a colour, so a palette comes with a fixed piece for
  // the corner, such as the plant with the pink wall.
  const [wall, shade, sky, corner] = pick(random, [
    ['#fff4e4', '#fbd5b5', '#a9dcea', mats],
    ['#fdeef0', '#f6bfc0', '#bfe4ee', plant],
    ['#eefaf6', '#aedfd3', '#fde7b4', coats],
  ] as const);
  // The radius 95 is half the width 190, which makes a true half circle from y 210 up to 115,
  // where the upright bar begins. A new width needs a new radius and a new middle for the bar.
  const arch = (x: number) =>
    `<path d="M${x} 440V210a95 95 0 0 1 190 0v230z" fill="${sky}" stroke="#fff" stroke-width="14"/><path d="M${x + 7} 434v-70q50-60 90-20t86-30v120z" fill="#8cc79c"/><path d="M${x + 95} 115v325M${x} 262h190" stroke="#fff" stroke-width="10"/>`;
  return [
    wash(0, 500, wall, shade) + arch(120) + arch(390) + arch(660) + arch(930),
    wash(490, 310, '#eec08f', '#cf9762') + boards('#a9713f') + sunPatch(330) + sunPatch(790),
    corner,
    '<circle cx="132" cy="520" r="62" fill="#2f9aa0"/><circle cx="112" cy="496" r="20" fill="#fff" opacity=".35"/>',
  ].join('');
};

const brick = (x: number, y: number) => box(x, y, 62, 24, '#fff', 4);

/** Brick, iron and much sky. */
const loft: Draw = (random) => {
  // sky and haze go into the gradient behind the window, towel to the cloth on the bench.
  const [wall, shade, sky, haze, towel] = pick(random, [
    ['#e59a74', '#c8694a', '#8fd0ea', '#fdf0d5', '#2f9aa0'],
    ['#b7d3c6', '#7fae9f', '#ffd9a8', '#fff3dc', '#c9445c'],
  ] as const);
  // The bricks look scattered but are fixed: brick 1 lands at x 251, y 194. Their 14 rows start
  // from y 24 to 466, and the last ends at 490, just where the floor begins. The skyline comes
  // after the sky and before the window frame, so the bars cross it.
  return [
    wash(0, 500, wall, shade) +
      `<g opacity=".16">${times(22, (at) => brick(((at * 271) % 1180) - 20, 24 + ((at * 103) % 14) * 34))}</g>`,
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky}"/><stop offset="1" stop-color="${haze}"/></linearGradient><path d="M360 60h560v370H360z" fill="url(#sky)"/>`,
    '<path d="M360 430v-90h70v-60h80v90h70v-50h100v40h60v-100h70v120h110v50z" fill="#5f8fa8" opacity=".5"/>',
    '<path d="M360 60h560v370H360zM500 60v370M640 60v370M780 60v370M360 180h560" fill="none" stroke="#2f3646" stroke-width="11"/>',
    wash(490, 310, '#d9c3b2', '#a98d7d') + sunPatch(470, '#fff3d6'),
    `<path d="M1014 520V206M1120 520V206" stroke="#f3d9b0" stroke-width="15"/><path d="${times(8, (at) => `M1014 ${224 + at * 38}h106`)}" stroke="#f3d9b0" stroke-width="9"/>`,
    `<path d="M88 526l-8 70M180 526l8 70" stroke="#2f3646" stroke-width="11"/>${box(72, 510, 124, 16, '#f3d9b0', 6)}<path d="M92 506h40v44H92z" fill="${towel}"/><path d="M92 538h40" stroke="#fff" stroke-width="5"/>${bottle(150, 510)}`,
  ].join('');
};

/** The door is up, and the garden looks on. */
const garage: Draw = (random) => {
  // Only the wall changes; garden, floor and tools keep their colours in all three.
  const [wall, shade] = pick(random, [
    ['#f9d06f', '#eeb04a'],
    ['#7fc4c4', '#4f9fa6'],
    ['#f0a58c', '#dc7a62'],
  ] as const);
  // Garden and floor meet at y 500. The pale patch starts about as wide as the opening, 330 to
  // 940, and spreads to 170 and 1100 at the foot. On the shelf, y and height add up to 304, the
  // shelf's top, as in 260 + 44.
  return [
    wash(0, 510, wall, shade),
    '<path d="M320 100h620v400H320z" fill="#b5e3f0"/><circle cx="820" cy="190" r="46" fill="#fff6d8"/><path d="M320 330q90-80 190-40t190-30 240 20v220H320z" fill="#8fcb8d"/><path d="M320 400q60-50 120-10t120 0 120 0 120 0 140-6v116H320z" fill="#57a274"/><path d="M440 500l90-70h200l90 70z" fill="#e9dcc4"/>',
    '<path d="M306 84h648v56H306z" fill="#fbf7f0"/><path d="M306 102h648M306 121h648" stroke="#d5cab8" stroke-width="4"/><path d="M313 84v416M947 84v416" stroke="#fbf7f0" stroke-width="16"/>',
    `${wash(500, 300, '#dcd3c6', '#b3a797')}<path d="M330 500h610l160 300H170z" fill="#fff7e0" opacity=".45"/>`,
    box(72, 392, 122, 128, '#27304a', 8) +
      times(
        3,
        (at) => `${box(82, 404 + at * 38, 102, 30, '#e8553f', 4)}${box(116, 412 + at * 38, 34, 6, '#fbf7f0', 3)}`,
      ),
    '<circle cx="1067" cy="484" r="62" fill="#2b3346"/><circle cx="1067" cy="484" r="34" fill="#4d5870"/><circle cx="1067" cy="484" r="22" fill="#dcd3c6"/>' +
      box(1004, 304, 126, 14, '#8a5f3c') +
      box(1012, 260, 38, 44, '#e8553f', 6) +
      box(1056, 240, 26, 64, '#2f7f86', 6) +
      box(1088, 268, 34, 36, '#fbf7f0', 6),
  ].join('');
};

/** Who wakes nobody, trains here. */
const lounge: Draw = (random) => {
  const [wall, shade, sofa, light] = pick(random, [
    ['#cfe5d0', '#a6cbae', '#e8743f', '#f2b544'],
    ['#f8dcc0', '#efb994', '#2f8f93', '#e8553f'],
    ['#cfe0f2', '#a5c3e2', '#f2b544', '#e8553f'],
  ] as const);
  // The sofa is moved 116 left, so its arm runs off the picture and its seat ends at x 194. The
  // seat is drawn twice, the second time in white at 0.2, which gives a lighter tint of whichever
  // colour was picked.
  return [
    wash(0, 500, wall, shade),
    '<path d="M430 70h330v300H430z" fill="#c9ecf4" stroke="#fff" stroke-width="16"/><path d="M438 362v-70q70-60 150-20t164-24v114z" fill="#93cc9c"/><path d="M595 70v300" stroke="#fff" stroke-width="12"/><path d="M380 50h70q6 180-34 340h-50zM810 50h-70q-6 180 34 340h50z" fill="#fff" opacity=".75"/><path d="M350 50h490" stroke="#8a5f3c" stroke-width="10"/>',
    wash(490, 310, '#eccba0', '#cc9c6a') + boards('#a9713f') + sunPatch(470, '#fff8e4'),
    `<g transform="translate(-116 0)"><path d="M-40 330q0-50 50-50h230q50 0 50 50v180H-40z" fill="${sofa}"/><path d="M-40 420h300q50 0 50 40v70H-40z" fill="${sofa}"/><path d="M-40 420h300q50 0 50 40v70H-40z" fill="#fff" opacity=".2"/><path d="M202 330l70 12-12 76-70-12z" fill="#fbf7f0"/></g>`,
    `${glow(1067, 260, 220, '#fff6d8')}<path d="M1067 290v230M1022 522h90" stroke="#3a4358" stroke-width="10"/><path d="M1033 206h68l28 98h-124z" fill="${light}"/>`,
    '<ellipse cx="600" cy="604" rx="390" ry="84" fill="#fbf7f0" opacity=".85"/><ellipse cx="600" cy="604" rx="336" ry="66" fill="none" stroke="#e8743f" stroke-width="7" opacity=".5"/>',
  ].join('');
};

/** The room between two cups of coffee. */
const counter: Draw = (random) => {
  const [wall, shade, front] = pick(random, [
    ['#fff3d6', '#fbdc9c', '#3f9a94'],
    ['#e4f3f3', '#b3dcdd', '#e8845c'],
  ] as const);
  // The beam widens from 120 to 240 and stops at y 350, just past the worktop's upper edge at 346.
  const lamp = (x: number) =>
    `<path d="M${x} 0v86" stroke="#3a4358" stroke-width="6"/><path d="M${x - 46} 136q0-54 46-54t46 54z" fill="#e8553f"/><path d="M${x - 60} 136h120l60 214h-240z" fill="#fffbe6" opacity=".35"/>`;
  // The tile joints are one path: a line across at y 295 and 15 uprights 84 apart. The front
  // reaches y 512 and the floor starts at 506, so the floor must follow it. The machine on the
  // right ends at the worktop, y 346: 230 + 116 for its column, 332 + 14 for its base.
  return [
    wash(0, 500, wall, shade),
    `<path d="M0 240h1200v110H0z" fill="#fff" opacity=".7"/><path d="M0 295h1200${times(15, (at) => `M${at * 84} 240v110`)}" stroke="${shade}" stroke-width="4"/>`,
    '<path d="M460 50h290v190H460z" fill="#bfe8f2" stroke="#fff" stroke-width="14"/><path d="M605 50v190" stroke="#fff" stroke-width="10"/><path d="M466 234v-40q60-40 130-10t148-14v64z" fill="#93cc9c"/>',
    box(0, 362, 1200, 150, front) +
      box(0, 346, 1200, 22, '#c98f5a') +
      times(
        6,
        (at) =>
          `<path d="M${at * 210 + 20} 384h180v112h-180zM${at * 210 + 90} 402h40" fill="none" stroke="#fff" stroke-width="5" opacity=".5"/>`,
      ),
    `${lamp(256)}${lamp(944)}${box(1082, 230, 46, 116, '#3a4358', 8)}${box(1006, 226, 122, 46, '#3a4358', 10)}${box(1006, 332, 122, 14, '#3a4358', 5)}${box(1030, 272, 26, 14, '#8b95a8')}${box(1024, 300, 38, 32, '#e8553f', 6)}`,
    '<path d="M110 346v-70q0-12 12-12h50q12 0 12 12v70z" fill="#e8553f"/><path d="M250 346q-40-50 0-64 50 10 22 64z" fill="#f2b544"/>',
    wash(506, 294, '#f1dfc4', '#d3b48d') + sunPatch(420) + boards('#b98f62'),
  ].join('');
};

/** Between two meetings. */
const office: Draw = (random) => {
  const [wall, shade, accent] = pick(random, [
    ['#e3effa', '#b3d0ea', '#f2b544'],
    ['#fdeedd', '#f4cfa4', '#3f8fb5'],
  ] as const);
  // The desk is 216 wide from x 1004, so it runs past the right edge at 1200. Cup and screen stand
  // both end at y 372, its top.
  return [
    wash(0, 500, wall, shade),
    '<path d="M300 50h640v350H300z" fill="#a5dcf0"/><path d="M300 400V280h80v-70h90v90h60V170h90v150h80v-80h100v60h60v-90h80v190z" fill="#fff" opacity=".6"/><path d="M300 400v-50h130v-50h80v60h150v-40h100v50h180v30z" fill="#7db6d0"/><path d="M300 50h640v350H300zM513 50v350M726 50v350" fill="none" stroke="#fff" stroke-width="14"/>',
    wash(490, 310, '#e6cba6', '#c39a6c') + sunPatch(440) + sunPatch(820),
    `${box(1004, 372, 216, 18, '#a8703f')}<path d="M1028 390l-14 150" stroke="#3a4358" stroke-width="11"/>${box(1012, 254, 116, 88, '#2b3556', 10)}${box(1022, 264, 96, 66, accent, 4)}<path d="M1070 342v30M1040 370h60" stroke="#2b3556" stroke-width="11"/>${box(1150, 338, 30, 34, '#e8553f', 6)}`,
    `<path d="M82 240q0-30 30-30h42q30 0 30 30v130H82zM70 380h126v36H70z" fill="${accent}"/><path d="M133 416v90M83 530l50-30 50 30" fill="none" stroke="#3a4358" stroke-width="12" stroke-linecap="round"/>`,
  ].join('');
};

/** Iron for everyone, in colours that wake you up. */
const club: Draw = (random) => {
  const [wall, shade, stripe] = pick(random, [
    ['#4fc0ba', '#2d9298', '#ffd466'],
    ['#b3a2ee', '#7c69c9', '#ffd466'],
    ['#5fa9e0', '#347fc0', '#ffd466'],
  ] as const);
  // Seen from the front as full circles, unlike the narrow ellipses in lifting.
  const plate = (x: number, y: number, r: number, color: string) =>
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/><circle cx="${x}" cy="${y}" r="${r * 0.34}" fill="#fbf7f0"/>`;
  // The two loose plates all but touch: their centres are 61 apart across, the sum of the radii 36
  // and 25. Their lower edges come to y 512 and 511, so they seem to stand on the same floor.
  return [
    wash(0, 500, wall, shade) +
      `<path d="M0 330L1200 90v90L0 420z" fill="${stripe}"/><path d="M0 440L1200 200v24L0 464z" fill="#fff" opacity=".55"/>`,
    times(
      3,
      (at) =>
        `${box(230 + at * 300, 96, 190, 16, '#fffbe6', 8)}<path d="M${230 + at * 300} 112h190l80 270h-350z" fill="#fff" opacity=".12"/>`,
    ),
    wash(490, 310, '#6b7690', '#465069') +
      '<path d="M250 520h780l140 200H110z" fill="#e9c08c"/><path d="M250 520h780l14 20H236z" fill="#fff" opacity=".3"/>',
    '<path d="M1040 520V234H1094V520" fill="none" stroke="#27304a" stroke-width="13"/><path d="M1004 310h126" stroke="#dfe4ee" stroke-width="8"/><g fill="#e8553f"><ellipse cx="1018" cy="310" rx="10" ry="42"/><ellipse cx="1116" cy="310" rx="10" ry="42"/></g>',
    plate(108, 476, 36, '#27304a') + plate(169, 486, 25, '#f2b544'),
  ].join('');
};

/** Warm wood, and snow where it belongs. */
const chalet: Draw = () =>
  [
    wash(0, 500, '#e9b27c', '#cf8a52') +
      times(6, (at) => `<path d="M0 ${70 + at * 76}h1200" stroke="#a9683a" stroke-width="5" opacity=".4"/>`),
    '<path d="M260 60h700v370H260z" fill="#8fd0f0"/><path d="M260 330L420 130l90 110 130-150 150 190 70-70 100 120v100H260z" fill="#fff"/><path d="M420 130l90 110-50 20 20 70-110-70zM640 90l150 190-70-10-10 80-80-100z" fill="#a9cfe8"/><path d="M260 370q200-60 380-20t320-20v100H260z" fill="#eaf5fb"/>',
    times(7, (at) => pine(290 + at * 106, 420 - ((at * 7) % 20), 0.5 + ((at * 5) % 4) * 0.1, '#2f7a70')),
    '<path d="M260 60h700v370H260zM493 60v370M727 60v370" fill="none" stroke="#fbf7f0" stroke-width="15"/>',
    wash(490, 310, '#dca06a', '#b57743') + boards('#8a5328') + sunPatch(420) + sunPatch(760),
    '<path d="M1018 520L1040 210q4-20 14-6M1070 520L1076 210q4-20 14-4" fill="none" stroke="#e8553f" stroke-width="17" stroke-linecap="round"/><path d="M1122 520V270" stroke="#2b3556" stroke-width="7"/>',
    '<path d="M68 520V400h126v120z" fill="#3a4358"/><path d="M86 500v-70h90v70z" fill="#ffb35c"/><path d="M130 500q-34-20-8-52 4 16 14 10 16 24-6 42" fill="#fff0b8"/><path d="M121 400V0h20v400z" fill="#3a4358"/>',
  ].join('');

export const placesInside = { studio, loft, garage, lounge, counter, office, club, chalet };

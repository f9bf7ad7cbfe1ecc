/*
 * Draws 1200 by 800 SVG pictures as strings. drawScene looks a scene up by name, hands it a fresh
 * generator from seededRandom and wraps what comes back in the svg element; isScene narrows a
 * plain string to a name that may be passed. A scene is put together back to front, since SVG
 * paints later elements over earlier ones. Nothing is kept between calls, and the generator is the
 * one source of variation.
 */
import { seededRandom } from '../core/db';

/**
 * Calls run in index order from 0 and are joined without a separator, so a draw that takes random
 * numbers gets them in a fixed order.
 */
const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join('');

/**
 * Runs straight down, as x2 is 0 and y2 is 1. ground finds it by id, so both calls must use the
 * same letter.
 */
const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * Reaches from y to the foot of the picture: ground('b', 250) is 550 high.
 */
const ground = (id: string, y = 0) => `<rect y="${y}" width="1200" height="${800 - y}" fill="url(#${id})"/>`;

type Draw = (random: () => number) => string;

const pool: Draw = (random) => {
  // Lanes close in on x 600 as they recede. The far end keeps 42% of the distance, so x 1010 at
  // the foot becomes about 772 at y 250, while x 600 stays upright.
  const lane = (x: number) =>
    `<path d="M${600 + (x - 600) * 0.42} 250L${x} 800" stroke="#e8f6f6" stroke-width="13" stroke-dasharray="30 18"/>`;
  const swimmer = Math.round(420 + random() * 240);
  return `${gradient('a', '#d9ecec', '#a5cfd3')}${gradient('b', '#2f9db0', '#0f5f78')}${ground('a')}
    ${times(5, (at) => `<rect x="${70 + at * 225}" y="40" width="165" height="150" rx="8" fill="#fff" opacity=".75"/>`)}
    <rect y="225" width="1200" height="30" fill="#6d9ca3"/>${ground('b', 250)}${times(5, (at) => lane(-220 + at * 410))}
    ${times(9, (at) => `<path d="M${(at * 173) % 1100} ${330 + at * 50}q40-16 80 0t80 0" fill="none" stroke="#fff" stroke-width="7" opacity=".28"/>`)}
    <g transform="translate(${swimmer} 520)"><path d="M-20 34q-120-6-190 26M60-20q60-120 150-60" fill="none" stroke="#e0a987" stroke-width="32" stroke-linecap="round"/>
    <circle cx="34" cy="10" r="50" fill="#f0b429"/><path d="M-50 52q90-34 190 0" fill="none" stroke="#fff" stroke-width="14" opacity=".8"/></g>`;
};

const court: Draw = (random) => {
  const ball = Math.round(360 + random() * 400);
  return `${gradient('a', '#20344a', '#4a6a80')}${gradient('b', '#3569a8', '#234a7d')}${ground('a')}
    ${times(7, (at) => `<rect x="${90 + at * 148}" y="110" width="138" height="250" fill="#bfe0ea" opacity=".2" stroke="#dcebf0" stroke-width="6"/>`)}
    <path d="M-120 800L160 360h880l280 440z" fill="url(#b)"/><path d="M600 430v370M92 560h1016M230 430h740" stroke="#fff" stroke-width="10"/>
    <path d="M60 470h1080v70H60z" fill="#0f1d2b" opacity=".55"/><path d="M60 468h1080" stroke="#fff" stroke-width="14"/>
    <circle cx="${ball}" cy="300" r="30" fill="#dff05a"/><g transform="translate(900 640) rotate(32)"><rect x="-15" y="70" width="30" height="120" rx="12" fill="#1b2430"/>
    <ellipse rx="86" ry="100" fill="#e2562f"/>${times(12, (at) => `<circle cx="${-42 + (at % 4) * 28}" cy="${-34 + Math.floor(at / 4) * 34}" r="7" fill="#7d2411"/>`)}</g>`;
};

const bikes: Draw = (random) => {
  // From 250 to 320. The beams add up to 66, and hsl wraps past 360, so 386 shows as 26.
  const hue = Math.round(250 + random() * 70);
  const bike = (
    x: number,
    y: number,
    size: number,
  ) => `<g transform="translate(${x} ${y}) scale(${size})" fill="none" stroke="#10131c" stroke-width="18" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="92" cy="70" r="66" fill="hsl(${hue},45%,58%)"/><circle cx="92" cy="70" r="18" fill="#10131c"/><path d="M-130 150h290M-90 150l28-190M92 70L56-96M-62-10L78-30M-100-46h70M36-104h66l20 26M-20 66l-30 46"/></g>`;
  // The three smaller bikes are drawn before the two larger ones, which puts the larger row in
  // front.
  return `${gradient('a', `hsl(${hue},34%,20%)`, `hsl(${hue + 20},30%,34%)`)}${ground('a')}
    ${times(4, (at) => `<path d="M${150 + at * 300} 0l-130 620h260z" fill="hsl(${hue + at * 22},80%,70%)" opacity=".16"/>`)}
    <rect y="610" width="1200" height="190" fill="#0d0f18" opacity=".6"/>${times(3, (at) => bike(220 + at * 380, 470, 0.85))}${times(2, (at) => bike(400 + at * 460, 610, 1.15))}`;
};

/** Bright, as a gym's own photos often are. */
const hall: Draw = (random) => {
  const mats = ['#3d8c84', '#d9785f', '#e5b453', '#6b7fb8'];
  // A starting point in mats. Counting on from it modulo 4 gives the four mats four different
  // colours: first 2 yields 2, 3, 0, 1.
  const first = Math.floor(random() * mats.length);
  return `${gradient('a', '#ffffff', '#f1ece2')}${gradient('b', '#e6cfa9', '#cfae7e')}${ground('a')}
    ${times(3, (at) => `<rect x="${70 + at * 375}" y="60" width="310" height="370" fill="#dcecf2" stroke="#fff" stroke-width="16"/><path d="M${225 + at * 375} 60v370" stroke="#fff" stroke-width="12"/>`)}
    ${ground('b', 500)}${times(6, (at) => `<path d="M${at * 240} 800l${(600 - at * 240) * 0.42} -300" stroke="#b8945f" stroke-width="4" opacity=".6"/>`)}
    ${times(4, (at) => `<path d="M${110 + at * 262} 730l40-130h150l-8 130z" fill="${mats[(first + at) % mats.length]}"/>`)}
    <circle cx="1010" cy="470" r="92" fill="#8fb7c9"/><path d="M950 420q40-46 90-32" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" opacity=".8"/>`;
};

const kitchen: Draw = (random) => {
  const leaf = Math.round(95 + random() * 30);
  // The 32 tiles make 4 rows of 8, one per 150 across and 105 down; the last row ends at y 416,
  // above the worktop at 470.
  return `${gradient('a', '#fdfaf3', '#efe6d6')}${gradient('b', '#d8b78c', '#b98e5c')}${ground('a')}
    ${times(32, (at) => `<rect x="${(at % 8) * 150 + 4}" y="${Math.floor(at / 8) * 105 + 4}" width="142" height="97" rx="6" fill="#fff" opacity=".75"/>`)}
    ${ground('b', 470)}<ellipse cx="470" cy="690" rx="330" ry="48" fill="#5f4021" opacity=".35"/>
    <circle cx="340" cy="470" r="86" fill="#e4572e"/><circle cx="590" cy="462" r="92" fill="#f2b33d"/><path d="M400 420q20-180 170-190 0 160-90 210z" fill="hsl(${leaf},45%,38%)"/><path d="M470 440q-60-150-190-140 20 130 120 170z" fill="hsl(${leaf},42%,48%)"/>
    <path d="M150 480h640q-10 210-320 210T150 480z" fill="#2f5d73"/><path d="M150 480h640v26H156z" fill="#3f7690"/>
    <path d="M890 690h230l-34-250H924z" fill="#e9f3f4"/><path d="M902 600h206l12 90H890z" fill="#f0a63a"/>`;
};

const street: Draw = (random) => {
  const house = (at: number) => {
    // Taken before the hue and lightness below. A house uses three numbers in this order, so a
    // change of order gives other pictures for the same seed.
    const height = Math.round(190 + random() * 210);
    const x = at * 150;
    // Two columns by three rows, with windows 0 and 3 dim. On a house only 190 high the lowest row
    // ends 6 below y 560, where the road painted later covers it.
    const windows = times(
      6,
      (each) =>
        `<rect x="${x + 26 + (each % 2) * 58}" y="${560 - height + 34 + Math.floor(each / 2) * 62}" width="32" height="38" fill="#ffe3ad" opacity="${each % 3 ? 0.85 : 0.25}"/>`,
    );
    return `<rect x="${x}" y="${560 - height}" width="144" height="${height}" fill="hsl(${Math.round(215 + random() * 40)},22%,${Math.round(28 + random() * 14)}%)"/>${windows}`;
  };
  return `${gradient('a', '#f7b28a', '#fbe3c4')}${ground('a')}<circle cx="860" cy="240" r="96" fill="#fff3d6"/>${times(8, house)}
    <rect y="560" width="1200" height="240" fill="#3b4252"/><path d="M0 690h1200" stroke="#f3e3c3" stroke-width="12" stroke-dasharray="90 60"/>
    <g transform="translate(${Math.round(380 + random() * 300)} 520)" fill="none" stroke-linecap="round" stroke-linejoin="round"><circle cx="26" cy="-120" r="34" fill="#8a5636"/>
    <path d="M12-74L-10 40" stroke="#e2562f" stroke-width="56"/><path d="M-6 50l70 60-20 96M-14 50l-46 84-90 6" stroke="#1b2430" stroke-width="34"/><path d="M14-62l70 54 60-34M2-62l-80 40 10 66" stroke="#8a5636" stroke-width="24"/></g>`;
};

const scenes = { pool, court, bikes, hall, kitchen, street };

export type Scene = keyof typeof scenes;

/**
 * hasOwn leaves out inherited names, so 'toString' is not taken for a scene.
 */
export const isScene = (name: string): name is Scene => Object.hasOwn(scenes, name);

export const drawScene = (scene: Scene, seed: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800">${scenes[scene](seededRandom(seed))}</svg>`;

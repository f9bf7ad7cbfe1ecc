import { seededRandom } from '../core/db';
import { drawFigure } from '../media/figure';
import { isMove, type Move } from '../media/moves';

const scenes = {
  plain: `<circle cx="1040" cy="140" r="240" fill="#fff" opacity=".12"/><circle cx="150" cy="700" r="330" fill="#000" opacity=".14"/>
    <path d="M-60 640L560-40M60 800L820-40M260 860L1080-40" stroke="#fff" stroke-width="22" opacity=".1"/>`,
  trail: `<circle cx="860" cy="250" r="120" fill="#fff" opacity=".85"/><path d="M0 560l260-240 190 170 240-260 510 400v170H0z" fill="#000" opacity=".22"/>
    <path d="M0 680q300-150 600-60t600-30v210H0z" fill="#000" opacity=".3"/><path d="M560 800q-40-90 60-130t20-80 50-60" fill="none" stroke="#fff" stroke-width="26" opacity=".8"/>`,
  calm: `<circle cx="800" cy="340" r="170" fill="#fff" opacity=".8"/><g fill="none" stroke="#fff" stroke-width="16" opacity=".75">
    <path d="M0 560q100-50 200 0t200 0 200 0 200 0 200 0 200 0M0 630q100-50 200 0t200 0 200 0 200 0 200 0 200 0M0 700q100-50 200 0t200 0 200 0 200 0 200 0 200 0"/></g>`,
  bowl: `<ellipse cx="600" cy="640" rx="430" ry="46" fill="#000" opacity=".25"/><circle cx="470" cy="370" r="92" fill="#f2c14e"/><circle cx="470" cy="370" r="40" fill="#fff8e1"/>
    <circle cx="640" cy="350" r="84" fill="#e4572e"/><circle cx="780" cy="385" r="70" fill="#8bc34a"/><path d="M560 300q40-150 150-160-10 130-120 180z" fill="#4c8c2b"/>
    <path d="M270 390h660q-20 240-330 240T270 390z" fill="#fff"/><path d="M300 460h600" stroke="#000" stroke-opacity=".12" stroke-width="18"/>`,
  court: `<path d="M0 800l300-420h600l300 420z" fill="#fff" opacity=".22"/><path d="M150 590h900M600 380v420" stroke="#fff" stroke-width="12"/>
    <path d="M210 380V150h780v230M405 150v230M600 150v230M795 150v230" fill="none" stroke="#fff" stroke-width="10" opacity=".6"/>
    <circle cx="800" cy="470" r="40" fill="#e6f25c"/><path d="M320 700l70-96" stroke="#22262f" stroke-width="30" stroke-linecap="round"/><ellipse cx="452" cy="520" rx="88" ry="108" transform="rotate(36 452 520)" fill="#22262f"/>`,
  book: `<ellipse cx="600" cy="650" rx="420" ry="40" fill="#000" opacity=".25"/><path d="M600 260q-150-80-340-50v380q190-30 340 50 150-80 340-50V210q-190-30-340 50z" fill="#fff"/>
    <path d="M600 260v380M320 300q110-10 210 30M320 370q110-10 210 30M320 440q110-10 210 30M880 300q-110-10-210 30M880 370q-110-10-210 30" fill="none" stroke="#000" stroke-opacity=".25" stroke-width="14"/>`,
};

/** What a product's picture shows: a scene, or someone at an exercise. */
export type Cover = keyof typeof scenes | Move;

export const cover = (subject: Cover, color: string, seed: string | number) =>
  `/media/cover/${subject}/${color.slice(1)}/${seed}.svg`;

/** In the colour of the channel. */
export function drawCover(subject: string, color: string, seed: string): string {
  const random = seededRandom(seed);
  const [x, size] = [250 + random() * 700, 260 + random() * 160];
  const scene = Object.entries(scenes).find(([name]) => name === subject)?.[1];
  const person = () =>
    `<g transform="translate(250 66) scale(1.6)">${drawFigure(isMove(subject) ? subject : 'squat', random() * 0.6 + 0.4)}</g>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800">
    <defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".34"/><stop offset="1" stop-color="#000" stop-opacity=".2"/></linearGradient></defs>
    <rect width="1200" height="800" fill="#${/^[\da-f]{6}$/i.test(color) ? color : '24508c'}"/><rect width="1200" height="800" fill="url(#g)"/>
    <circle cx="${x.toFixed()}" cy="${(160 + random() * 240).toFixed()}" r="${size.toFixed()}" fill="#fff" opacity=".14"/>
    ${scene ?? `<path d="M0 580h1200v220H0z" fill="#000" opacity=".2"/><circle cx="770" cy="360" r="260" fill="#fff" opacity=".3"/>${person()}`}</svg>`;
}

const marks = [
  'M20 50h14l8-22 12 40 8-18h14',
  'M24 60l16-28 10 16 6-8 16 20z',
  'M48 26a22 22 0 1 0 22 22M48 38a10 10 0 1 0 10 10',
  'M26 48h44M34 34v28M62 34v28',
  'M48 24l8 16 18 3-13 12 3 18-16-8-16 8 3-18-13-12 18-3z',
  'M26 58c0-30 44-30 44 0M36 58c0-16 24-16 24 0',
];

/** White strokes, for a disc in the channel's colour. */
export function drawShopLogo(seed: string): string {
  const mark = marks[Number.parseInt(seed, 10) % marks.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="192" height="192"><path d="${mark}" fill="none" stroke="#fff" stroke-width="8" stroke-linejoin="round" stroke-linecap="round"/></svg>`;
}

import { seededRandom } from '../core/db';
import { quietHue } from './quietHue';

const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`;

const hsl = (hue: number, saturation: number, lightness: number) =>
  `hsl(${Math.round(hue) % 360},${saturation}%,${lightness}%)`;

const wash = (top: string, bottom: string) =>
  `<linearGradient id="w" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
  <rect width="1200" height="800" fill="url(#w)"/>`;

export function drawPortrait(seed: string, longHair: boolean): string {
  const random = seededRandom(seed);
  const pick = (colors: string[]) => colors[Math.floor(random() * colors.length)];
  const hue = random() * 360;
  const skin = pick(['#f6d3b8', '#eebf9b', '#d9a074', '#b77a4e', '#8a5636']);
  const hair = pick(['#2b2118', '#4a2f1b', '#7a4a24', '#c9963f', '#a8452a']);
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${hsl(hue, 60, 86)}"/>
    ${longHair ? `<path d="M54 92a46 50 0 0 1 92 0l6 62H48z" fill="${hair}"/>` : ''}
    <path d="M28 200c4-36 32-50 72-50s68 14 72 50z" fill="${hsl(hue + 160, 45, 42)}"/>
    <path d="M86 120h28v32a14 12 0 0 1-28 0z" fill="${skin}"/>
    <ellipse cx="100" cy="94" rx="36" ry="42" fill="${skin}"/>
    <path d="M62 92c-6-34 16-48 38-48s46 14 38 48c-6-8-10-16-12-24-16 10-38 8-50 4-4 8-8 14-14 20z" fill="${hair}"/>
    <g fill="#2b2118"><circle cx="86" cy="96" r="3.5"/><circle cx="114" cy="96" r="3.5"/></g>
    <path d="M88 113q12 11 24 0" fill="none" stroke="#7c3a2b" stroke-width="3.5" stroke-linecap="round"/>`,
  );
}

export function drawOutdoors(seed: string): string {
  const random = seededRandom(seed);
  const hue = 165 + random() * 50;
  const ridges = [0, 1, 2, 3].map((row) => {
    const height = () => Math.round(340 + row * 110 + random() * 130);
    const curve = [1, 2, 3, 4].map((step) => `S${step * 300 - 150} ${height()} ${step * 300} ${height()}`).join('');
    return `<path d="M0 800V${height()}${curve}V800z" fill="${hsl(hue, 24, 62 - row * 13)}"/>`;
  });
  const sun = `<circle cx="${Math.round(250 + random() * 700)}" cy="300" r="90" fill="#fff6dc"/>`;
  return svg(1200, 800, wash(hsl(hue + 15, 36, 74), hsl(20 + random() * 20, 62, 84)) + sun + ridges.join(''));
}

export function drawGym(seed: string): string {
  const random = seededRandom(seed);
  const hue = quietHue(Math.floor(random() * 100));
  const [iron, plate] = [hsl(hue, 25, 14), hsl(hue + 180, 34, 66)];
  const end = `<rect x="330" y="330" width="64" height="290" rx="18" fill="${plate}"/>
    <rect x="274" y="375" width="50" height="200" rx="16" fill="${iron}"/>`;
  const barbell = `<rect x="200" y="462" width="800" height="26" rx="13" fill="${hsl(hue, 14, 58)}"/>${end}
    <g transform="matrix(-1 0 0 1 1200 0)">${end}</g>`;
  const kettlebell = (x: number, size: number, color: string) =>
    `<g transform="translate(${x} 620) scale(${size})"><path d="M-62-150l-14-90q0-34 36-34h80q36 0 36 34l-14 90" fill="none" stroke="${iron}" stroke-width="26"/>
    <path d="M-60 0a108 108 0 1 1 120 0z" fill="${color}"/></g>`;
  const kettlebells = kettlebell(370, 0.8, iron) + kettlebell(610, 1.15, plate) + kettlebell(840, 0.65, iron);
  const room = `<circle cx="600" cy="420" r="300" fill="#fff" opacity=".1"/><rect y="620" width="1200" height="180" fill="${hsl(hue, 24, 20)}"/>`;
  return svg(
    1200,
    800,
    wash(hsl(hue, 24, 46), hsl(hue + 12, 26, 28)) + room + (random() < 0.5 ? barbell : kettlebells),
  );
}

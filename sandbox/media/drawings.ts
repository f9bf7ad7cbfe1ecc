import { seededRandom } from '../core/db';

const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`;

const hsl = (hue: number, saturation: number, lightness: number) =>
  `hsl(${Math.round(hue) % 360},${saturation}%,${lightness}%)`;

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

import type { Hono } from 'hono';
import { found } from '../core/refusal';

/** A ground colour, a rim colour, and a figure of white strokes. */
const badges = {
  dumbbell: ['#F0783C', '#C8531B', 'M30 39v18M37 34v28M59 34v28M66 39v18M37 48h22'],
  mountain: ['#2FA37A', '#1B7A58', 'M27 62l15-26 9 14 6-8 12 20z'],
  flame: ['#E5486B', '#B72A4B', 'M48 28c3 10 14 14 14 25a14 14 0 0 1-28 0c0-6 3-9 6-12 1 4 3 5 4 5 0-7 1-13 4-18z'],
  heart: ['#8A63E0', '#6440B8', 'M48 65C26 51 29 35 39 35c5 0 8 3 9 6 1-3 4-6 9-6 10 0 13 16-9 30z'],
  star: ['#EDAE22', '#C4860A', 'M48 29l6 13 14 2-10 10 2 14-12-7-12 7 2-14-10-10 14-2z'],
} as const;

export type Badge = keyof typeof badges;

export const badge = (name: Badge) => `/media/badge/${name}`;

const tints = ['#F2C9A5', '#B9784A', '#5B3A29'];

/** Layers of one avatar, each in the same square. */
export const avatarLayers = {
  backgrounds: (tint: string) => `<rect width="96" height="96" fill="${tint}" opacity=".3"/>`,
  clothes: (tint: string) => `<path d="M16 96a32 26 0 0 1 64 0z" fill="${tint}"/>`,
  heads: (tint: string) => `<circle cx="48" cy="46" r="22" fill="${tint}"/>`,
  hair: (tint: string) => `<path d="M25 44a23 23 0 0 1 46 0q-23-20-46 0z" fill="${tint}"/>`,
  eyes: (tint: string) => `<path d="M40 45v1M56 45v1" stroke="${tint}" stroke-width="5" stroke-linecap="round"/>`,
  noses: (tint: string) => `<path d="M48 47l-2 6h4z" fill="${tint}"/>`,
  mouths: (tint: string) => `<path d="M41 57q7 8 14 0z" fill="${tint}"/>`,
  misc: (tint: string) => `<path d="M26 36h44" stroke="${tint}" stroke-width="5"/>`,
};

export const avatarAddresses = (layer: string) => tints.map((_, index) => `/media/avatar/${layer}/${index}`);

const svg = (content: string) =>
  new Response(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="192" height="192">${content}</svg>`,
    {
      headers: { 'Content-Type': 'image/svg+xml' },
    },
  );

const named = <T>(table: Record<string, T>, name: string) => found(new Map(Object.entries(table)).get(name), 'picture');

export function addPictures(app: Hono): void {
  app.get('/media/badge/:name', ({ req }) => {
    const [ground, rim, figure] = named<readonly string[]>(badges, req.param('name'));
    return svg(`<path d="M48 7l35 20v42L48 89 13 69V27z" fill="${ground}" stroke="${rim}" stroke-width="8" stroke-linejoin="round"/>
      <path d="${figure}" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>`);
  });
  app.get('/media/avatar/:layer/:index', ({ req }) =>
    svg(named(avatarLayers, req.param('layer'))(found(tints[Number(req.param('index'))], 'picture'))),
  );
}

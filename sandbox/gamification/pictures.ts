/*
 * Draws badge pictures as SVG and serves them under /media/badge/:name. The badge function builds
 * an address from a name in the table, and the route takes the name back out of the address, looks
 * up its colours and strokes, and lets svg wrap a hexagon and the figure in a response.
 */
import type { Hono } from 'hono';
import { found } from '../core/refusal';

/** A ground colour, a rim colour, and a figure of white strokes. */
const badges = {
  dumbbell: ['#F0783C', '#C8531B', 'M30 39v18M37 34v28M59 34v28M66 39v18M37 48h22'],
  mountain: ['#2FA37A', '#1B7A58', 'M27 62l15-26 9 14 6-8 12 20z'],
  flame: ['#E5486B', '#B72A4B', 'M47 28c2 9 17 14 17 25a16 15 0 0 1-32 0q0-6 5-12 1 5 4 5C40 39 43 33 47 28z'],
  heart: ['#8A63E0', '#6440B8', 'M48 65C26 51 29 35 39 35c5 0 8 3 9 6 1-3 4-6 9-6 10 0 13 16-9 30z'],
  star: ['#EDAE22', '#C4860A', 'M48 29l6 13 14 2-10 10 2 14-12-7-12 7 2-14-10-10 14-2z'],
} as const;

export type Badge = keyof typeof badges;

export const badge = (name: Badge) => `/media/badge/${name}`;

/** What is drawn on 96 by 96, or a part of its height. */
export const svg = (content: string, top = 0, height = 96) =>
  new Response(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 ${top} 96 ${height}" width="192" height="${2 * height}">${content}</svg>`,
    { headers: { 'Content-Type': 'image/svg+xml' } },
  );

/**
 * Going through a Map means that just the table's own entries can match: a name such as
 * "constructor", which a plain object inherits, gives undefined here.
 */
const named = <T>(table: Record<string, T>, name: string) => found(new Map(Object.entries(table)).get(name), 'picture');

export function addPictures(app: Hono): void {
  app.get('/media/badge/:name', ({ req }) => {
    const [ground, rim, figure] = named<readonly string[]>(badges, req.param('name'));
    return svg(`<path d="M48 7l35 20v42L48 89 13 69V27z" fill="${ground}" stroke="${rim}" stroke-width="8" stroke-linejoin="round"/>
      <path d="${figure}" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>`);
  });
}

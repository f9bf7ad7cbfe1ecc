/*
 * Draws avatars as SVG fragments on one shared grid. Small helpers turn path data and colours into
 * markup, the parts table collects the drawings by layer, and drawPart picks one for both the
 * picture route and drawAvatar. Fragments are laid over each other by joining their strings, so
 * drawAvatar stacks them in the order of the keys that it is given.
 */
import type { Hono } from 'hono';
import type { AvatarParts } from '@/api/gamification/records';
import { found } from '../../core/refusal';
import { svg } from '../pictures';

type Layer = keyof AvatarParts;

const SHOULDERS = 'M14 96c0-17 14-23 34-23s34 6 34 23z';

/**
 * Paints shoulders, neck, ears and face in that order, so that the face covers the top of the neck
 * and the inner halves of the ears. The bare shoulders run from 15 to 81, one unit inside the
 * shirt's 14 to 82, so a shirt hides them.
 */
const head = (skin: string, shade: string) =>
  `<path d="M15 96c0-16 14-22 33-22s33 6 33 22z" fill="${skin}"/><path d="M40 58h16v18a8 7 0 0 1-16 0z" fill="${shade}"/><path d="M28.5 46v.1M67.5 46v.1" stroke="${skin}" stroke-width="10" stroke-linecap="round"/>
  <ellipse cx="48" cy="43" rx="20" ry="23" fill="${skin}"/>`;

const shirt = (color: string, detail = '') => `<path d="${SHOULDERS}" fill="${color}"/>${detail}`;

/**
 * Several drawings use lines that are only .1 long: with round caps these become dots as wide as
 * the stroke, such as eyes of 5 units.
 */
const stroke = (d: string, color: string, width = 2.5) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const shape = (d: string, color: string) => `<path d="${d}" fill="${color}"/>`;

/**
 * Fills the whole square, so it has to be the lowest layer or it would hide what lies under it.
 */
const ground = (color: string, figure = '') => `<path d="M0 0h96v96H0z" fill="${color}"/>${figure}`;

/**
 * The lower edge turns back at height 29 while the face begins at 20, so the hair covers the crown
 * and leaves the eyes free.
 */
const SHORT = 'M26 44C20 4 76 4 70 44c-3-11-9-15-22-15s-19 4-22 15z';
const LONG = 'M25 74C14-4 82-4 71 74h-7c4-22 2-34-3-42-7-4-19-4-26 0-5 8-7 20-3 42z';

/** The parts of an avatar, each drawn on the same 96 by 96. */
const parts: Record<Layer, string[]> = {
  backgrounds: [
    ground('#CFE3F7', shape('M0 78q24-12 48-4t48-4v26H0z', '#A9CBEA')),
    ground('#FFE2A8', `<circle cx="76" cy="22" r="11" fill="#FFB84D"/>${shape('M0 74h96v22H0z', '#3FA7B5')}`),
    ground('#DCEBF5', shape('M0 96l26-44 18 26 18-32 34 50z', '#FFFFFF')),
    ground('#20264F', stroke('M14 18v.1M34 9v.1M70 14v.1M84 34v.1M9 44v.1M88 58v.1', '#F4F0B8', 3.5)),
    ground('#F4C64E', shape('M48 46L8 0h22zM48 46L66 0h22zM48 46L0 30v24zM48 46l48-16v24z', '#F9DC86')),
  ],
  heads: [
    head('#F2C9A5', '#DDAE87'),
    head('#D79B6B', '#BE8353'),
    head('#9A623B', '#82502E'),
    head('#5F3B26', '#4B2D1C'),
  ],
  hair: [
    shape(SHORT, '#6B4226'),
    shape(LONG, '#B5512B'),
    `${shape(SHORT, '#22202B')}<circle cx="48" cy="14" r="9" fill="#22202B"/>`,
    `<path d="M30 32v.1M37 24v.1M48 21v.1M59 24v.1M66 32v.1M28 42v.1M68 42v.1" stroke="#3B2417" stroke-width="15" stroke-linecap="round"/>`,
    shape(LONG, '#E3BC63'),
  ],
  eyes: [
    stroke('M40 44v1M56 44v1', '#2B2B35', 5),
    stroke('M37 45q3-4 6 0M53 45q3-4 6 0', '#2B2B35'),
    `${stroke('M40 44v.1M56 44v.1', '#FFFFFF', 9)}${stroke('M40 44.5v.1M56 44.5v.1', '#2F6E8F', 5)}`,
  ],
  noses: [stroke('M48 46l-2 6h4', '#00000055', 2), stroke('M45 52q3 2 6 0', '#00000055', 2)],
  mouths: [
    stroke('M41 57q7 6 14 0', '#7A2E2E'),
    shape('M40 56h16q-2 8-8 8t-8-8z', '#FFFFFF'),
    stroke('M43 59h10', '#7A2E2E'),
  ],
  clothes: [
    shirt('#3E6FB5'),
    shirt('#2FA3A0', stroke('M20 84q28 8 56 0M17 92q31 8 62 0', '#FFFFFF', 3)),
    shirt('#C4404F', shape('M34 70q14 12 28 0l4 10q-18 10-36 0z', '#F2F2F2')),
    shirt('#2B2F5A', stroke('M30 78l8 18M66 78l-8 18', '#C8F03C', 4)),
    shirt('#7A2E8E', `${stroke('M36 75l12 14 12-14', '#2F6E8F', 3)}<circle cx="48" cy="90" r="5" fill="#F4C64E"/>`),
  ],
  misc: [
    `${stroke('M45 45h6', '#2B2B35', 2)}<g fill="none" stroke="#2B2B35" stroke-width="2"><circle cx="39" cy="45" r="6.5"/><circle cx="57" cy="45" r="6.5"/></g>`,
    shape('M30 41h15q0 10-7 10t-8-10zM51 41h15q0 10-8 10t-7-10zM44 41h8v3h-8z', '#22202B'),
    stroke('M28 33q20-8 40 0', '#E5486B', 6),
    shape('M27 32C27 12 69 12 69 32H84v4H27z', '#2F6E8F'),
    stroke('M27 30q4-14 17-16M69 30q-4-14-17-16', '#4E9A51', 6),
  ],
};

/**
 * An address is a layer and a position, so a drawing inserted in the middle of a list changes what
 * the later addresses show, and also what the coin shop's looks wear.
 */
export const avatarPartAddresses = () =>
  Object.fromEntries(
    Object.entries(parts).map(([layer, drawings]) => [
      layer,
      drawings.map((_, index) => `/media/avatar/${layer}/${index}`),
    ]),
  );

/**
 * The map holds only the table's own layers; a plain lookup with a name such as constructor would
 * reach the object's prototype. An index that is too high or not a number gives undefined, which
 * goes to found.
 */
const drawPart = (layer: string, index: number) => found(new Map(Object.entries(parts)).get(layer)?.[index], 'picture');

export function addAvatarPictures(app: Hono): void {
  app.get('/media/avatar/:layer/:index', ({ req }) => svg(drawPart(req.param('layer'), Number(req.param('index')))));
}

/** One part of each layer, from the bottom up. */
export const drawAvatar = (chosen: Partial<Record<Layer, number>>): string =>
  Object.entries(chosen)
    .map(([layer, index]) => drawPart(layer, index))
    .join('');

import { chromium, type Page } from '@playwright/test';
import type { Device } from '../devices';
import { serveBundle } from '../picture/bundleFiles';
import type { Places } from '../places';
import type { ViewNode } from '../views';
import type { Visited } from '../visit';
import { browserPageOf, type InBrowser, READ_PLACES } from './browserPage';
import { type Finding, inkOf } from './checks';
import { isText, nameOf, type Seen } from './scene';

/** Fonts round differently, and a line may break a word sooner. */
const TOLERANCE = 6;

let tab: Promise<Page> | undefined;

async function openPage({ window }: Device): Promise<Page> {
  const browser = await chromium.connect(process.env.PHONES_BROWSER ?? '');
  const opened = await browser.newPage({ viewport: window });
  await serveBundle(opened);
  return opened;
}

interface Compared {
  seen: Seen;
  size?: string;
  place?: string;
}

/** Whether anybody would see where it ends. In a browser a drawing has a shape of its own. */
const isPainted = ({ name, props, children }: ViewNode) =>
  name === 'RCTView' || (name.includes('Gradient') && !children.length)
    ? Boolean(Number(props.backgroundColor) || props.borderWidth || props.boxShadow)
    : !/^RNSVG|ScrollContent|Screen|Provider/.test(name);

/** Far down a page, the little differences of all that stands above have added up. */
const isFar = (one: number, other: number) => Math.abs(one - other) > TOLERANCE + Math.abs(other) / 100;
const told = (what: string, here: number, there: number) =>
  `${here.toFixed()} ${what} in place of the browser's ${there.toFixed()}`;

/** Where it stands in the nearest thing around it that anybody would see. */
function placeIn(view: ViewNode, places: Places) {
  const frame = { ...places.frameOf(view) };
  let around = places.isWindow(view) ? undefined : places.parentOf(view);
  while (around && !isPainted(around)) {
    const { x, y } = places.frameOf(around);
    frame.x += x;
    frame.y += y;
    around = places.isWindow(around) ? undefined : places.parentOf(around);
  }
  return { frame, around: around?.tag };
}

/** Taken at once with the page for the browser: the app may go on while that is at work. */
function placeOnPhone(seen: Seen, places: Places) {
  const { view } = seen;
  const text = isText(view) ? places.textOf(view) : undefined;
  return { seen, text: text?.paragraph, isTight: text?.isTight(), ink: inkOf(seen, places), ...placeIn(view, places) };
}

type OnPhone = ReturnType<typeof placeOnPhone>;
type Found = { size?: string; place?: string };

/** A text may need no more lines than there. Where each letter is depends on where its lines break. */
function compareText({ seen, text, isTight, ink, frame }: OnPhone, there: InBrowser, left: number): Found {
  if (!text || !ink?.width || !there.ink || text.isCut) return {};
  const lines = Math.round((there.ink.height - text.fontHeight) / text.lineHeight) + 1;
  if (text.lines.length > lines && !isTight) return { size: told('lines long', text.lines.length, lines) };
  const x = frame.x + ink.x - seen.frame.x;
  if (text.lines.length > 1 || lines > 1 || !isFar(x, left + there.ink.x)) return {};
  return { place: told('from the left of what is around it', x, left + there.ink.x) };
}

function compareBox({ frame }: OnPhone, there: InBrowser, left: number, top: number): Found {
  const found: Found = {};
  if (isFar(frame.height, there.height)) found.size = told('high', frame.height, there.height);
  else if (isFar(frame.width, there.width)) found.size = told('wide', frame.width, there.width);
  if (isFar(frame.y, top)) found.place = told('from the top of what is around it', frame.y, top);
  else if (isFar(frame.x, left)) found.place = told('from the left of what is around it', frame.x, left);
  return found;
}

function compare(here: OnPhone, inBrowser: Record<string, InBrowser>): Compared {
  const { seen } = here;
  const there = inBrowser[seen.view.tag];
  if (!there || !isPainted(seen.view)) return { seen };
  const around = inBrowser[here.around ?? 0] ?? { x: 0, y: 0 };
  const [left, top] = [there.x - around.x, there.y - around.y];
  return { seen, ...(isText(seen.view) ? compareText(here, there, left) : compareBox(here, there, left, top)) };
}

/** Of a view and what is around it, only the inner one: the outer only follows. */
function innermost(found: Compared[]): Compared[] {
  const outer = new Set<ViewNode>();
  for (const { seen } of found) for (let { around } = seen; around; around = around.around) outer.add(around.view);
  return found.filter(({ seen }) => !outer.has(seen.view));
}

/** What a browser would lay out otherwise. It forgives what a phone does not, and so hides it from who looks there. */
export async function otherInBrowser(scene: Seen[], { views, device, fonts }: Visited): Promise<Finding[]> {
  const onPhone = scene.map((seen) => placeOnPhone(seen, views.places));
  const page = browserPageOf(views.roots(), views.places, device, fonts);
  tab ??= openPage(device);
  const opened = await tab;
  await opened.setContent(page);
  const inBrowser: Record<string, InBrowser> = await opened.evaluate(READ_PLACES);
  const compared = onPhone.map((one) => compare(one, inBrowser));
  const sizes = innermost(compared.filter(({ size }) => size));
  // One wrong size moves all that comes after it.
  const places = sizes.length ? [] : compared.filter(({ place }) => place).slice(0, 1);
  return [...sizes, ...places].map(({ seen, size, place }) => ({ what: nameOf(seen), fault: `is ${size ?? place}` }));
}

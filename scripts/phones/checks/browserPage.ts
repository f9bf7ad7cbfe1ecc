/*
 * Writes a tree of native views as one HTML page for a browser to lay out. `rulesOf` turns each
 * view's styles into CSS, texts become blocks with nested spans, and windows are left out of their
 * parents and drawn after everything else. Each drawn view carries its tag in `data-tag`, and
 * `READ_PLACES`, run in that page, returns the measured places under the same tags. Line heights
 * and the frames of windows come from `places`, so those are given to the browser and not found by
 * it.
 */
import type { Device, Frame } from '../devices';
import type { Fonts } from '../layout/fonts';
import { nativeStyles } from '../layout/nativeViews';
import type { Styles } from '../layout/styles';
import { css, escapeText, fontFaces, tag } from '../picture/html';
import { isScroller, type Places } from '../places';
import type { ViewNode } from '../views';

// The phone's own views as a page that a browser lays out, with the styles that the web build gives to its views.

const BASE = `*{box-sizing:border-box}
div{display:flex;flex-direction:column;align-items:stretch;align-content:flex-start;flex-shrink:0;flex-basis:auto;position:relative;min-width:0;min-height:0;border:0 solid}
div.t{display:block;flex-shrink:1;min-width:auto;min-height:auto;white-space:pre-wrap;overflow-wrap:break-word;font-size:14px}
span{line-height:1}
div.one{max-width:100%;overflow:hidden;text-overflow:ellipsis;white-space:nowrap}
div.more{display:-webkit-box;max-width:100%;overflow:clip;-webkit-box-orient:vertical}`;

/**
 * The order matters, as `rulesOf` lets later entries overwrite earlier ones. `margin: 10` with
 * `marginTop: 4` gives 4px at the top and 10px on the other three sides. `Start` and `End` are
 * taken as left and right, for text that runs from left to right, and win over `Left` and `Right`.
 */
const SIDES: Record<string, string[]> = {
  '': ['top', 'right', 'bottom', 'left'],
  Vertical: ['top', 'bottom'],
  Horizontal: ['left', 'right'],
  Top: ['top'],
  Right: ['right'],
  Bottom: ['bottom'],
  Left: ['left'],
  Start: ['left'],
  End: ['right'],
};

/**
 * Only these names are copied over as they stand, so a colour or a transform never gets into the
 * rules. Margins, paddings and borders are missing here because they are spread over their sides
 * first.
 */
const AS_THEY_ARE =
  /^(width|height|(min|max)(Width|Height)|flex(Basis|Grow|Shrink|Direction|Wrap)?|aspectRatio|(row|column)?[gG]ap|justifyContent|align(Items|Self|Content)|position|boxSizing|top|right|bottom|left|letterSpacing|lineHeight|fontSize|textTransform|textAlign)$/;

/**
 * Other numbers become pixels: `flex: 1` stays `1`, while `lineHeight: 20` becomes `20px`, which
 * CSS would otherwise take for twenty times the font size.
 */
const WITHOUT_UNIT = /^(flex(Grow|Shrink)?|aspectRatio)$/;

const kebab = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
const written = (name: string, value: unknown) =>
  typeof value === 'number' && !WITHOUT_UNIT.test(name) ? `${value}px` : String(value);

function rulesOf(styles: Styles): string {
  const rules: Record<string, string> = {};
  // What names a single side wins over what names several, whatever their order.
  for (const [suffix, sides] of Object.entries(SIDES)) {
    for (const kind of ['margin', 'padding', 'border']) {
      const value = styles[kind === 'border' ? `border${suffix}Width` : `${kind}${suffix}`];
      // Zero is a value here, so `marginTop: 0` still undoes a `margin: 10`.
      if (value == null) continue;
      for (const side of sides)
        rules[kind === 'border' ? `border-${side}-width` : `${kind}-${side}`] = written('', value);
    }
  }
  // A browser has no line thinner than a point. In its place, the room for it grows.
  for (const side of SIDES[''] ?? []) {
    const { [`border-${side}-width`]: line = '', [`padding-${side}`]: padding = '0px' } = rules;
    // Written with a negation because a side without a border parses to NaN, which has to be
    // skipped as well. A line of 0.5px beside a padding of 8px becomes no border and `calc(8px +
    // 0.5px)`, so the content stays where it was.
    if (!(Number.parseFloat(line) < 1)) continue;
    rules[`border-${side}-width`] = '0';
    rules[`padding-${side}`] = `calc(${padding} + ${line})`;
  }
  for (const [name, value] of Object.entries(styles)) {
    if (value == null || typeof value === 'object' || typeof value === 'boolean' || !AS_THEY_ARE.test(name)) continue;
    rules[kebab(name)] = written(name, value);
  }
  if (styles.fontFamily) rules['font-family'] = `'${styles.fontFamily}'`;
  // What scrolls is cut in the same way, so no scrollbar takes room from the content.
  if (styles.overflow === 'hidden' || styles.overflow === 'scroll') rules.overflow = 'hidden';
  return css(rules);
}

function textIn(view: ViewNode): string {
  if (view.name === 'RCTRawText') return escapeText(String(view.props.text ?? ''));
  return tag('span', { style: rulesOf(view.props) }, view.children.map(textIn).join(''));
}

export function browserPageOf(roots: ViewNode[], places: Places, { window }: Device, fonts: Fonts): string {
  // Windows that `draw` comes across wait here instead of being drawn inside their parents.
  const presented: ViewNode[] = [];
  const at = ({ x, y, width, height }: Frame) =>
    `position:absolute;left:${x}px;top:${y}px;width:${width}px;height:${height}px;`;

  function draw(view: ViewNode): string {
    const { name, props } = view;
    // Where both name a style, the one from `nativeStyles` wins.
    const styles: Styles = { ...props, ...nativeStyles(view) };
    // The engine takes it for nothing.
    if (styles.flex === 0) delete styles.flex;
    // Such a view gets no element, and neither does anything in it, so their tags are absent from
    // what the page reports.
    if (styles.display === 'none') return '';
    let style = rulesOf(styles);
    if (name === 'RCTText') {
      // Zero or nothing means no limit. A single line is kept from wrapping, and a higher number
      // is cut by the line clamp.
      const lines = Number(props.numberOfLines ?? 0);
      const kind = lines === 1 ? 't one' : lines ? 't more' : 't';
      if (lines > 1) style += `;-webkit-line-clamp:${lines}`;
      const text = places.textOf(view);
      // Its height may not depend on how each side rounds, nor on the browser's way to squeeze texts.
      const { lineHeight = 0, lines: shown = [] } = text?.paragraph ?? {};
      // There, the least height comes without the padding.
      const { top = 0, bottom = 0 } = (props.boxSizing !== 'content-box' && text) || {};
      // A tight text has to hold all its lines, any other just one. With three lines of 20 and a
      // padding of 4 at the top and bottom, that is 68 or 28. A larger `minHeight` wins, and one
      // that is not a number counts as 0.
      const least = top + (text?.isTight() ? shown.length : 1) * lineHeight + bottom;
      style += `;line-height:${lineHeight}px;min-height:${Math.max(least, Number(props.minHeight) || 0)}px`;
      return tag('div', { 'data-tag': view.tag, class: kind, style }, view.children.map(textIn).join(''));
    }
    // Stays empty for an SVG view, so its shapes get no places of their own.
    let inner = '';
    if (name.includes('TextInput')) {
      const text = places.textOf(view)?.paragraph;
      // A bare box gives the input its height: two lines of 18 make 36px, and without a known text
      // it is 0.
      const height = (text?.lineHeight ?? 0) * (text?.lines.length ?? 1);
      inner = tag('div', { style: `width:60px;height:${height}px` });
    } else if (!name.startsWith('RNSVGSvgView')) {
      const children = isScroller(view) ? view.children : places.shownIn(view);
      presented.push(...children.filter(places.isWindow));
      inner = children
        .filter((child) => !places.isWindow(child))
        .map(draw)
        .join('');
    }
    // Comes after the view's own rules, because the later declaration wins within one style
    // attribute.
    if (places.isWindow(view)) style += `;${at(places.frameOf(view))}`;
    return tag('div', { 'data-tag': view.tag, style }, inner);
  }

  let page = roots.map(draw).join('');
  // A window inside a window joins the end of the queue while this runs, so it is drawn as well.
  for (let view = presented.shift(); view; view = presented.shift()) page += draw(view);
  const body = `body{margin:0;position:relative;display:flex;flex-direction:column;width:${window.width}px;height:${window.height}px}`;
  return `<!doctype html><meta charset="utf-8"><style>${fontFaces(fonts).join('')}${BASE}${body}</style>${page}`;
}

/**
 * What `READ_PLACES` gives for one tag. `ink` is absent for views that are not texts and for texts
 * without letters.
 */
export interface InBrowser extends Frame {
  /** Of a text's letters, from its left edge. */
  ink?: { x: number; width: number; height: number };
}

/** Runs in the page: where each view lies, by its tag. */
export const READ_PLACES = `document.fonts.ready.then(() => Object.fromEntries(
  [...document.querySelectorAll('[data-tag]')].map((view) => {
    const { x, y, width, height } = view.getBoundingClientRect();
    if (!view.classList.contains('t')) return [view.dataset.tag, { x, y, width, height }];
    const texts = document.createTreeWalker(view, NodeFilter.SHOW_TEXT);
    const letters = [];
    while (texts.nextNode()) {
      const range = document.createRange();
      range.selectNodeContents(texts.currentNode);
      letters.push(...range.getClientRects());
    }
    const left = Math.min(...letters.map((one) => one.left));
    const right = Math.max(...letters.map((one) => one.right));
    const high = Math.max(...letters.map((one) => one.bottom)) - Math.min(...letters.map((one) => one.top));
    const ink = letters.length ? { x: left - x, width: right - left, height: high } : undefined;
    return [view.dataset.tag, { x, y, width, height, ink }];
  })))`;

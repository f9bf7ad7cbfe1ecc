/*
 * Turns the tree of native views into one string of HTML with inline styles. pageOf puts together
 * the fonts, the painted views, the keyboard and the system's bars, in that order, so that later
 * parts cover earlier ones. paintAll goes down the tree, asks places for frames, scroll offsets
 * and visible children, and wraps what a view draws in a div at its frame. The functions for
 * pictures, gradients and borders return an empty string when a view has nothing of their kind, so
 * their results can simply be joined.
 */
import { isRecord } from '@/lib/records';
import type { Device, Frame } from '../devices';
import type { Fonts } from '../layout/fonts';
import type { Run } from '../layout/paragraph';
import { isScroller, type Places } from '../places';
import type { ViewNode, Views } from '../views';
import { drawSvg } from './drawing';
import { colorOf, css, escapeText, fontFaces, tag } from './html';

// Paints what a phone shows, as a page for a browser. The browser lays out nothing: each view gets its place.

type Props = ViewNode['props'];

const px = (value: unknown) => (typeof value === 'number' ? `${value}px` : undefined);
/**
 * A string such as '50%' passes unchanged; what is neither number nor string becomes undefined,
 * which css leaves out.
 */
const lengthOf = (value: unknown) => px(value) ?? (typeof value === 'string' ? value : undefined);

const SIDES = ['Top', 'Right', 'Bottom', 'Left'] as const;
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'] as const;

/**
 * Steps keep their order, on which the result depends: [{ translateX: 10 }, { rotate: '45deg' }]
 * becomes 'translateX(10px) rotate(45deg)'. Moves and perspective get px, while a scale must stay
 * a bare number. Without steps the result is undefined, so that no empty rule is written.
 */
function transformOf({ transform }: Props): string | undefined {
  if (!Array.isArray(transform)) return undefined;
  const steps = transform.flatMap((step: Record<string, unknown>) => Object.entries(step));
  const written = steps.map(([name, value]) => {
    if (Array.isArray(value)) return `${name === 'matrix' && value.length === 16 ? 'matrix3d' : name}(${value})`;
    return `${name}(${/^(translate|perspective)/.test(name) ? lengthOf(value) : value})`;
  });
  return written.length ? written.join(' ') : undefined;
}

interface Shadow {
  offsetX: number;
  offsetY: number;
  blurRadius?: number;
  spreadDistance?: number;
  color?: number;
  inset?: boolean;
}

const shadowOf = ({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color, inset }: Shadow) =>
  `${inset ? 'inset ' : ''}${offsetX}px ${offsetY}px ${blurRadius}px ${spreadDistance}px ${colorOf(color) ?? 'black'}`;

/** The border lies on top, where it moves nothing. */
function borderOf(props: Props): string {
  // A side's own width and colour win over the general ones. A width of zero or none gives no
  // rule, and without rules no element is made.
  const rules = SIDES.map((side) => {
    const width = px(props[`border${side}Width`] ?? props.borderWidth);
    const color = colorOf(props[`border${side}Color`] ?? props.borderColor) ?? 'black';
    return [`border-${side.toLowerCase()}`, width && width !== '0px' ? `${width} solid ${color}` : undefined];
  });
  if (rules.every(([, rule]) => !rule)) return '';
  return tag('i', { style: `position:absolute;inset:0;border-radius:inherit;${css(Object.fromEntries(rules))}` });
}

/**
 * Frames count from the parent's corner, and so does an absolute div within its parent's div.
 */
const boxOf = ({ x, y, width, height }: Frame) => ({
  left: `${x}px`,
  top: `${y}px`,
  width: `${width}px`,
  height: `${height}px`,
});

const looksOf = (props: Props) => ({
  'background-color': colorOf(props.backgroundColor),
  ...Object.fromEntries(
    CORNERS.map((corner) => {
      const name = corner.replace(/(?!^)(?=[A-Z])/, '-').toLowerCase();
      return [`border-${name}-radius`, lengthOf(props[`border${corner}Radius`] ?? props.borderRadius)];
    }),
  ),
  opacity: typeof props.opacity === 'number' ? props.opacity : undefined,
  transform: transformOf(props),
  'backface-visibility': props.backfaceVisibility === 'hidden' ? 'hidden' : undefined,
  overflow: props.overflow === 'hidden' || props.overflow === 'scroll' ? 'hidden' : undefined,
  'box-shadow': Array.isArray(props.boxShadow) ? props.boxShadow.map(shadowOf).join(',') : undefined,
});

function sourceOf({ source, src }: Props): string | undefined {
  // The source may be one object or a list; flat makes both a list, of which the first counts.
  const [given] = [source ?? src].flat();
  return isRecord(given) && typeof given.uri === 'string' ? given.uri : undefined;
}

function drawImage(props: Props): string {
  const address = sourceOf(props);
  if (!address) return '';
  const fit = String(props.contentFit ?? props.resizeMode ?? 'cover').replace('stretch', 'fill');
  const tint = colorOf(props.tintColor);
  const place = 'position:absolute;inset:0;width:100%;height:100%';
  if (!tint) return tag('img', { src: address, style: `${place};object-fit:${fit}` });
  // The picture serves as a mask over a plain ground, so its shape shows in the tint and its own
  // colours do not.
  return tag('i', { style: `${place};background:${tint};mask:url('${address}') center/${fit} no-repeat` });
}

function drawGradient(
  { colors, locations, startPoint, endPoint, borderRadii }: Props,
  { width, height }: Frame,
  id: number,
): string {
  if (!Array.isArray(colors)) return '';
  const [from, to] = [startPoint ?? [0.5, 0], endPoint ?? [0.5, 1]].map((point) => [point].flat().map(Number));
  const stops = colors.map((color, index) => {
    const offset = Array.isArray(locations) ? locations[index] : index / (colors.length - 1);
    return tag('stop', { offset, 'stop-color': colorOf(color) });
  });
  // Points are shares of the view, so the default line in a view of 200 by 100 runs from (100, 0)
  // to (100, 100). In user space the colours change at right angles to a slanted line; measured
  // against the bounding box, they would be skewed by the view's proportions.
  const line = {
    x1: (from?.[0] ?? 0) * width,
    y1: (from?.[1] ?? 0) * height,
    x2: (to?.[0] ?? 0) * width,
    y2: (to?.[1] ?? 0) * height,
  };
  const gradient = tag('linearGradient', { id: `g${id}`, gradientUnits: 'userSpaceOnUse', ...line }, stops.join(''));
  const area = tag('rect', { width: '100%', height: '100%', fill: `url(#g${id})` });
  // Android's gradient has the corners of the view around it: two radii for each.
  const corners = Array.isArray(borderRadii) ? [0, 2, 4, 6].map((at) => px(borderRadii[at]) ?? 0).join(' ') : 'inherit';
  const style = `position:absolute;inset:0;border-radius:${corners}`;
  return tag('svg', { width: '100%', height: '100%', style }, gradient + area);
}

/** Views that only the system can draw: enough to see where they are. */
const OF_THE_SYSTEM: [RegExp, (props: Props) => string][] = [
  [
    /Switch$/,
    ({ value }) =>
      `<i style="position:absolute;inset:2px;border-radius:99px;background:${value ? '#34c759' : '#c7c7cc'}"></i><i style="position:absolute;top:4px;bottom:4px;aspect-ratio:1;${value ? 'right' : 'left'}:4px;border-radius:99px;background:white"></i>`,
  ],
  [
    /Slider$/,
    ({ value, minimumValue, maximumValue, minimumTrackTintColor }) => {
      const [low, high] = [Number(minimumValue ?? 0), Number(maximumValue ?? 1)];
      // A value of 5 between 0 and 20 gives 25. Where both ends are equal, dividing by 1 avoids
      // NaN.
      const share = ((Number(value ?? low) - low) / (high - low || 1)) * 100;
      return `<i style="position:absolute;left:0;right:0;top:50%;height:3px;background:#c7c7cc"></i><i style="position:absolute;left:0;width:${share}%;top:50%;height:3px;background:${colorOf(minimumTrackTintColor) ?? '#888'}"></i><i style="position:absolute;left:calc(${share}% - 11px);top:calc(50% - 10px);width:22px;height:22px;border-radius:99px;background:white;box-shadow:0 1px 4px #0006"></i>`;
    },
  ],
  [
    /ActivityIndicator|ProgressBar/,
    ({ animating, color }) =>
      animating === false
        ? ''
        : `<i style="position:absolute;inset:10%;border-radius:99px;border:2px dotted ${colorOf(color) ?? '#888'}"></i>`,
  ],
  [/Video|Camera/, () => '<i style="position:absolute;inset:0;background:#111"></i>'],
  [/Map$|MapView/, () => '<i style="position:absolute;inset:0;background:#dfe8d8"></i>'],
];

function drawRun({ text, x, style, size }: Run, top: number, height: number): string {
  const look = css({
    position: 'absolute',
    left: `${x}px`,
    top: `${top}px`,
    'white-space': 'pre',
    font: `${size}px/${height}px '${style.fontFamily ?? 'Brand-Regular'}',system-ui`,
    'letter-spacing': px(style.letterSpacing),
    // As the layout measures it, letter by letter: a font's wider dash between digits would push the last one out.
    'font-variant-ligatures': 'no-contextual',
    color: colorOf(style.color) ?? 'black',
    'text-decoration': typeof style.textDecorationLine === 'string' ? style.textDecorationLine : undefined,
  });
  return tag('span', { style: look }, escapeText(text));
}

/**
 * The share of a line's free room that goes to its left; other alignments count as 0.
 */
const ALIGNED: Record<string, number> = { center: 0.5, right: 1 };

function drawText(view: ViewNode, { width, height }: Frame, places: Places): string {
  const text = places.textOf(view);
  if (!text) return '';
  const { paragraph, left, right } = text;
  const room = width - left - right;
  const isField = view.name.includes('TextInput');
  const isEmpty = isField && !view.props.text;
  // A field of one line has it in its middle.
  const top = isField && !view.props.multiline ? (height - paragraph.lineHeight) / 2 : text.top;
  return paragraph.lines
    .flatMap((line, index) =>
      line.runs.map((run) => {
        // With 200 of room, a centred line of 120 starts 40 further right. A line wider than the
        // room starts at the left edge instead of moving out past it.
        const x = left + run.x + Math.max(0, room - line.width) * (ALIGNED[String(view.props.textAlign)] ?? 0);
        const style = isEmpty ? { ...run.style, color: view.props.placeholderTextColor } : run.style;
        // A smaller text within another stands on the same baseline.
        const lowered = paragraph.baseline - paragraph.lineHeight / 2 - run.drop;
        // A span centres its letters in the line's height, so run.drop is taken from the middle:
        // with a line height of 20, a baseline of 15 and a drop of 4, the run moves down by 15 -
        // 10 - 4 = 1.
        return drawRun({ ...run, x, style }, top + index * paragraph.lineHeight + lowered, paragraph.lineHeight);
      }),
    )
    .join('');
}

/** What the system presents over the rest, such as a sheet, comes after all that lies in the page. */
function paintAll(roots: ViewNode[], places: Places): string {
  const presented: ViewNode[] = [];

  function paint(view: ViewNode): string {
    const { name, props } = view;
    if (props.display === 'none' || /HeaderConfig|InputAccessory/.test(name)) return '';
    const frame = places.frameOf(view);
    const children = places
      .shownIn(view)
      .filter((child) => {
        // The filter also collects: a window is queued here and left out of its parent, so that
        // the parent's div cannot clip it.
        if (places.isWindow(child)) presented.push(child);
        return !places.isWindow(child);
      })
      .sort((one, other) => Number(one.props.zIndex ?? 0) - Number(other.props.zIndex ?? 0));

    let inner: string;
    if (name === 'RCTText' || name.includes('TextInput')) inner = drawText(view, frame, places);
    else if (name.startsWith('RNSVGSvgView')) inner = drawSvg(view);
    else {
      // What the view draws itself comes before its children and so lies below them.
      const own =
        drawImage(props) +
        (name.includes('Gradient') ? drawGradient(props, frame, view.tag) : '') +
        (OF_THE_SYSTEM.find(([names]) => names.test(name))?.[1](props) ?? '');
      inner = own + children.map(paint).join('');
    }
    // The contents move inside the view's own div, which stays in place with its ground and
    // border: an offset of y 300 shifts them up by 300px.
    if (isScroller(view)) {
      const { x, y } = places.offsetOf(view);
      inner = tag('div', { style: `position:absolute;inset:0;translate:${-x}px ${-y}px` }, inner);
    }
    const style = css({ ...boxOf(frame), ...looksOf(props) });
    return tag('div', { style }, inner + borderOf(props));
  }

  let page = roots.map(paint).join('');
  // The roots must be painted first, as that fills the queue. Painting a presented view may add
  // further ones, so the loop runs until none is left, and those lie above it.
  for (let view = presented.shift(); view; view = presented.shift()) {
    // A window that starts below the top edge leaves the page in sight behind it, so the page is
    // dimmed and the window gets round upper corners.
    const isSheet = places.frameOf(view).y > 0;
    if (isSheet) page += '<div style="inset:0;background:#0003"></div>';
    // With a string as its pattern, replace changes the first style alone, which is that of the
    // window's outermost div.
    page += isSheet
      ? paint(view).replace('style="', 'style="border-radius:10px 10px 0 0;overflow:hidden;')
      : paint(view);
  }
  return page;
}

/** What the phone draws over every app. */
function drawBars({ system, window, insets }: Device): string {
  if (system === 'ios')
    return `<i style="left:120px;top:0;width:150px;height:30px;border-radius:0 0 18px 18px;background:black"></i><i style="left:128px;bottom:8px;width:134px;height:5px;border-radius:3px;background:#0008"></i>`;
  // Android lays its own pale ground below its three buttons.
  const buttons = tag('span', { style: 'font:18px/48px system-ui;word-spacing:90px;color:#0009' }, '◁ ○ □');
  return `<i style="left:${window.width / 2 - 12}px;top:2px;width:20px;height:20px;border-radius:99px;background:black"></i><i style="left:0;right:0;bottom:0;height:${insets.bottom}px;text-align:center;background:#ffffffe6">${buttons}</i>`;
}

export function pageOf({ roots, places, keyboard }: Views, device: Device, fonts: Fonts): string {
  // These are the phone's own units; the zoom by density in the style turns them into pixels, so
  // frames need no conversion.
  const { width, height } = device.window;
  const keys = `<i style="inset:${keyboard.top()}px 0 0;background:#ced2d9"></i>`;
  return `<!doctype html><meta charset="utf-8"><style>${fontFaces(fonts).join('')}
html{zoom:${device.density}}
body{margin:0;position:relative;width:${width}px;height:${height}px;overflow:hidden;background:white}
div,body>i{position:absolute;isolation:isolate}i{box-sizing:border-box}</style>${paintAll(roots(), places)}${keys}${drawBars(device)}`;
}

/*
 * Walks down the tree of SVG views under one root and returns it as a string of markup. Paint is
 * worked out on the way: groups get no paint attributes of their own, so what stands on their
 * lists is handed down to the elements within. Names of gradients, masks and clips carry the
 * root's tag both where they are given and where they are referred to, so that several drawings
 * can share a page.
 */
import { isRecord } from '@/lib/records';
import type { ViewNode } from '../views';
import { colorOf, escapeText, tag } from './html';

// Drawings, as their native views describe them, become what they were: SVG.

const ELEMENTS: Record<string, string> = {
  RNSVGGroup: 'g',
  RNSVGPath: 'path',
  RNSVGCircle: 'circle',
  RNSVGEllipse: 'ellipse',
  RNSVGRect: 'rect',
  RNSVGLine: 'line',
  RNSVGDefs: 'defs',
  RNSVGClipPath: 'clipPath',
  RNSVGMask: 'mask',
  RNSVGPattern: 'pattern',
  RNSVGSymbol: 'symbol',
  RNSVGUse: 'use',
  RNSVGLinearGradient: 'linearGradient',
  RNSVGRadialGradient: 'radialGradient',
  RNSVGText: 'text',
  RNSVGTSpan: 'tspan',
};

const AS_THEY_ARE = ['d', 'cx', 'cy', 'r', 'rx', 'ry', 'fx', 'fy', 'width', 'height', 'x1', 'y1', 'x2', 'y2'];

/**
 * The views give these as numbers, which serve as indexes here: a strokeLinecap of 1 is 'round'. A
 * missing one makes the index NaN and the result undefined, and tag leaves the attribute out.
 */
const CAPS = ['butt', 'round', 'square'];
const JOINS = ['miter', 'round', 'bevel'];
const RULES = ['evenodd', 'nonzero'];
const UNITS = ['objectBoundingBox', 'userSpaceOnUse'];

type Attributes = Record<string, unknown>;

/** The first of a list: letters may each have a place. */
const first = (value: unknown) => (Array.isArray(value) ? value[0] : value);

export function drawSvg(view: ViewNode): string {
  /** Each drawing has its own names. */
  const nameOf = (name: unknown) => `${view.tag}-${name}`;

  // A number is a colour itself, a record of type 1 refers to another element by name, and type 0
  // wraps a colour. What is no number and no record must say 'none', as SVG fills a shape without
  // the attribute in black. Other types take the colour set in the svg element's style.
  function brush(value: unknown): string | undefined {
    if (typeof value === 'number') return colorOf(value);
    if (!isRecord(value)) return 'none';
    if (value.type === 1) return `url(#${nameOf(value.brushRef)})`;
    return value.type === 0 ? colorOf(value.payload) : 'currentColor';
  }

  const paint = (props: Attributes): Attributes => ({
    fill: brush(props.fill),
    'fill-opacity': props.fillOpacity,
    'fill-rule': RULES[Number(props.fillRule)],
    stroke: brush(props.stroke),
    'stroke-width': props.strokeWidth,
    'stroke-opacity': props.strokeOpacity,
    'stroke-linecap': CAPS[Number(props.strokeLinecap)],
    'stroke-linejoin': JOINS[Number(props.strokeLinejoin)],
    'stroke-dasharray': props.strokeDasharray || undefined,
    'stroke-dashoffset': props.strokeDashoffset,
  });

  function stops(gradient: unknown): string {
    if (!Array.isArray(gradient)) return '';
    // Offsets and colours alternate in one flat list: in [0, a, 1, b] the second offset is at
    // index 2, and its colour at 2 * 1 + 1 = 3.
    const places = gradient.filter((_, index) => index % 2 === 0);
    return places
      .map((offset, index) => tag('stop', { offset, 'stop-color': colorOf(gradient[2 * index + 1]) }))
      .join('');
  }

  function draw({ name, props, children }: ViewNode, inherited: Attributes = {}): string {
    const element = ELEMENTS[name];
    // A view that the table does not know is dropped together with its children.
    if (!element) return '';
    // What is on an element's own list wins over what those around it have on theirs.
    const own = Array.isArray(props.propList) ? props.propList : [];
    // The result also goes on to the children. A property that is set but not listed yields to an
    // inherited one, since paint gets these on top of props.
    const listed = { ...inherited, ...Object.fromEntries(own.map((key) => [key, props[key]])) };
    const font = isRecord(props.font) ? props.font : {};
    const matrix = props.matrix ?? props.gradientTransform ?? props.patternTransform;
    const attributes: Attributes = {
      ...Object.fromEntries(AS_THEY_ARE.map((key) => [key, props[key]])),
      ...(element === 'g' ? {} : paint({ ...props, ...listed })),
      x: first(props.x),
      y: first(props.y),
      dx: first(props.dx),
      dy: first(props.dy),
      id: props.name == null ? undefined : nameOf(props.name),
      href: props.href == null ? undefined : `#${nameOf(props.href)}`,
      opacity: props.opacity,
      'clip-path': props.clipPath ? `url(#${nameOf(props.clipPath)})` : undefined,
      mask: props.mask ? `url(#${nameOf(props.mask)})` : undefined,
      gradientUnits: props.gradient ? UNITS[Number(props.gradientUnits ?? 0)] : undefined,
      patternUnits: element === 'pattern' ? UNITS[Number(props.patternUnits ?? 0)] : undefined,
      patternContentUnits: element === 'pattern' ? UNITS[Number(props.patternContentUnits ?? 1)] : undefined,
      'font-family': font.fontFamily,
      'font-size': font.fontSize,
      'text-anchor': font.textAnchor,
      [element.endsWith('Gradient') ? 'gradientTransform' : element === 'pattern' ? 'patternTransform' : 'transform']:
        Array.isArray(matrix) ? `matrix(${matrix})` : undefined,
    };
    const text = props.content == null ? '' : escapeText(String(props.content));
    return tag(
      element,
      attributes,
      `${text}${stops(props.gradient)}${children.map((child) => draw(child, listed)).join('')}`,
    );
  }

  // A meetOrSlice of 2 stretches the drawing to its box, 1 fills the box and cuts off the rest,
  // and anything else fits it inside.
  const { minX = 0, minY = 0, vbWidth, vbHeight, align, meetOrSlice, color, tintColor } = view.props;
  return tag(
    'svg',
    {
      width: '100%',
      height: '100%',
      viewBox: vbWidth ? `${minX} ${minY} ${vbWidth} ${vbHeight}` : undefined,
      preserveAspectRatio:
        meetOrSlice === 2 ? 'none' : `${align ?? 'xMidYMid'} ${meetOrSlice === 1 ? 'slice' : 'meet'}`,
      style: `position:absolute;inset:0;color:${colorOf(color ?? tintColor) ?? 'black'}`,
    },
    view.children.map((child) => draw(child)).join(''),
  );
}

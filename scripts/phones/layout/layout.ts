import { Edge, loadYoga, MeasureMode, type Yoga, type Node as YogaNode } from 'yoga-layout/load';
import type { Device, Frame } from '../devices';
import type { ViewNode } from '../views';
import type { Fonts } from './fonts';
import { nativeStyles, ownFrame } from './nativeViews';
import { layOutText, type Paragraph } from './paragraph';
import { applyStyles, type Styles } from './styles';

// Tells where each view lies on the phone, by React Native's own engine.

interface Held {
  view: ViewNode;
  node: YogaNode;
  styles: Styles;
  /** The most that a text was offered. */
  room: number;
  parent?: Held;
  children: Held[];
  /** Those that take part in its layout. */
  inFlow: Held[];
  /** For what the system presents in a window of its own. */
  own?: Frame;
}

export type Layout = ReturnType<typeof createLayout>;

const isText = ({ name }: ViewNode) => name === 'RCTText';
const isField = ({ name }: ViewNode) => name.includes('TextInput');
const isLeaf = (view: ViewNode) => isText(view) || isField(view) || view.name.startsWith('RNSVGSvgView');

/** A hidden view would stay unfinished in the engine, which then overlooks it when it comes back. */
const isInFlow = ({ own, styles }: Held) => !own && styles.display !== 'none';

let engine: Yoga;
let phones = 0;

/** Its nodes are never given back: freeing them breaks it. So it is left behind with all of them, now and then. */
const PHONES_PER_ENGINE = 10;

/** To be awaited before a phone starts. */
export async function loadLayout(): Promise<void> {
  if (phones % PHONES_PER_ENGINE === 0) engine = await loadYoga();
  phones += 1;
}

export function createLayout(device: Device, fonts: Fonts) {
  // The next phones may get another one.
  const { Config, Node, ERRATA_ALL } = engine;
  const config = Config.create();
  // By itself, the engine rounds what it has rounded before, and texts grow with every frame.
  config.setPointScaleFactor(0);
  config.setUseWebDefaults(false);
  // React Native keeps all faults that apps have come to rely on.
  config.setErrata(ERRATA_ALL);

  const kept = new Map<number, Held>();
  let roots: Held[] = [];
  const toPixel = (points: number, round = Math.round) => round(points * device.density) / device.density;

  const paragraphs = new WeakMap<ViewNode, Map<number, Paragraph>>();
  function paragraphOf(view: ViewNode, width: number): Paragraph {
    const known = paragraphs.get(view) ?? new Map<number, Paragraph>();
    paragraphs.set(view, known);
    const paragraph = known.get(width) ?? layOutText(view, fonts, width);
    known.set(width, paragraph);
    return paragraph;
  }

  function measure(held: Held, width: number, mode: MeasureMode) {
    const { view } = held;
    const room = mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width;
    if (mode !== MeasureMode.Undefined) held.room = Math.max(held.room, width);
    const { lines, ...text } = paragraphOf(view, isField(view) ? Number.POSITIVE_INFINITY : room);
    const needed = isField(view) ? Math.min(room, 60) : toPixel(text.width - 0.004, Math.ceil);
    return {
      width: mode === MeasureMode.Exactly ? width : needed,
      height: toPixel(text.lineHeight * lines.length - 0.004, Math.ceil),
    };
  }

  function create(view: ViewNode): Held {
    const node = Node.createWithConfig(config);
    const held: Held = { view, node, styles: {}, room: 0, children: [], inFlow: [] };
    if (isText(view) || isField(view)) node.setMeasureFunc((width, mode) => measure(held, width, mode));
    kept.set(view.tag, held);
    return held;
  }

  function detach(held: Held): void {
    held.parent?.node.removeChild(held.node);
    held.parent = undefined;
  }

  /** React shares what has not changed between one tree and the next, and the engine keeps its places. */
  function update(view: ViewNode): Held {
    const known = kept.get(view.tag);
    if (known?.view === view) return known;
    const held = known ?? create(view);
    const styles = { ...view.props, ...nativeStyles(view) };
    applyStyles(held.node, styles, held.styles);
    held.styles = styles;
    held.view = view;
    held.own = ownFrame(view, device);
    if (isText(view) || isField(view)) {
      held.room = 0;
      held.node.markDirty();
    }
    if (isLeaf(view)) return held;

    const children = view.children.map(update);
    const inFlow = children.filter(isInFlow);
    const before = held.inFlow;
    if (inFlow.length !== before.length || inFlow.some((child, index) => child !== before[index])) {
      for (const child of [...before, ...inFlow]) detach(child);
      inFlow.forEach((child, index) => {
        held.node.insertChild(child.node, index);
        child.parent = held;
      });
    }
    held.children = children;
    held.inFlow = inFlow;
    return held;
  }

  const windows = (held: Held): Held[] => [...(held.own ? [held] : []), ...held.children.flatMap(windows)];

  return {
    update(views: ViewNode[]): void {
      roots = views.map(update);
      for (const root of roots) {
        root.node.calculateLayout(device.window.width, device.window.height);
        for (const { node, own } of windows(root)) node.calculateLayout(own?.width, own?.height);
      }
    },
    /** Within its parent, or within the phone's window for what the system presents there. */
    frameOf({ tag }: ViewNode): Frame | undefined {
      const held = kept.get(tag);
      if (!held) return undefined;
      if (held.own) return held.own;
      const { left, top, width, height } = held.node.getComputedLayout();
      // Nothing is known of what is hidden.
      const [x, y] = [toPixel(left || 0), toPixel(top || 0)];
      return { x, y, width: toPixel(left + width || 0) - x, height: toPixel(top + height || 0) - y };
    },
    isWindow: ({ tag }: ViewNode) => kept.get(tag)?.own !== undefined,
    /** A text's lines, and how far they stand from its edges. */
    textOf(view: ViewNode) {
      const { node, room = 0 } = kept.get(view.tag) ?? {};
      if (!node) return undefined;
      const inset = (edge: Edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge);
      const [left, right] = [inset(Edge.Left), inset(Edge.Right)];
      const linesIn = (width: number) => paragraphOf(view, width).lines.length;
      return {
        paragraph: paragraphOf(view, node.getComputedWidth() - left - right),
        left,
        top: inset(Edge.Top),
        right,
        bottom: inset(Edge.Bottom),
        /** Whether another phone's rounding could break its lines elsewhere. */
        isTight: () => room > 0 && linesIn(room * 0.97) !== linesIn(room * 1.03),
      };
    },
  };
}

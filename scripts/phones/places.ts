import { type Device, type Frame, type Insets, insetsOf } from './devices';
import type { Keyboard } from './keyboard';
import type { Layout } from './layout/layout';
import type { ViewNode } from './views';

// Where the views are on the phone, and how far its lists are scrolled.

interface Offset {
  x: number;
  y: number;
}

const AT_START: Offset = { x: 0, y: 0 };

export const isScroller = ({ name }: ViewNode) => name.endsWith('ScrollView');

/** An iPhone's refresh control stands before them. */
export const contentsOf = ({ children }: ViewNode) => children.find(({ name }) => !name.includes('Refresh'));

const isSame = (one: object | undefined, other: object) => JSON.stringify(one) === JSON.stringify(other);

function movedBy(transform: unknown, frame: Frame): Frame {
  if (!Array.isArray(transform)) return frame;
  const steps: Record<string, unknown>[] = transform;
  const sum = (name: string) => steps.reduce((total, step) => total + (Number(step[name]) || 0), 0);
  return { ...frame, x: frame.x + sum('translateX'), y: frame.y + sum('translateY') };
}

interface Host {
  device: Device;
  /** Without it, every view is as large as the window, so that lists draw their first items. */
  layout?: Layout;
  keyboard: Keyboard;
  send(node: ViewNode, type: string, event: object): void;
  soon(run: () => void): void;
}

export type Places = ReturnType<typeof createPlaces>;

export function createPlaces({ device, layout, keyboard, send, soon }: Host) {
  /** As React handed them over last. */
  const current = new Map<number, ViewNode>();
  const parents = new Map<number, ViewNode | undefined>();
  const told = new Map<number, object>();
  const offsets = new Map<number, Offset>();
  let hasBars = true;
  let latest: ViewNode[] = [];
  /** The page that a pager shows. */
  const pages = new Map<number, number>();

  const frameOf = (node: ViewNode): Frame => (layout ? layout.frameOf(node) : undefined) ?? device.window;
  const parentOf = ({ tag }: ViewNode) => parents.get(tag);
  const isWindow = (node: ViewNode) => layout?.isWindow(node) ?? false;

  const offsetOf = (node: ViewNode): Offset =>
    offsets.get(node.tag) ?? { ...AT_START, ...Object(node.props.contentOffset) };

  /** In the phone's window. */
  function placeOf(node: ViewNode): Frame {
    const frame = movedBy(node.props.transform, frameOf(node));
    const parent = parentOf(node);
    if (!layout || !parent || isWindow(node)) return frame;
    const around = placeOf(parent);
    const offset = isScroller(parent) ? offsetOf(parent) : AT_START;
    return { ...frame, x: around.x + frame.x - offset.x, y: around.y + frame.y - offset.y };
  }

  /** How far a list can be scrolled past its contents. */
  function insetOf(scroller: ViewNode): Insets {
    const { top = 0, right = 0, bottom = 0, left = 0 }: Partial<Insets> = Object(scroller.props.contentInset);
    const inset = { top, right, bottom, left };
    if (device.system !== 'ios' || !scroller.props.automaticallyAdjustKeyboardInsets) return inset;
    const { y, height } = placeOf(scroller);
    return { ...inset, bottom: Math.max(inset.bottom, y + height - keyboard.top()) };
  }

  /** The children that can be seen: a pager shows one page, and a stack what its top screen leaves to be seen. */
  function shownIn({ tag, name, props, children }: ViewNode): ViewNode[] {
    if (name === 'RNSScreenStack') {
      const isOpaque = (child: ViewNode) =>
        !isWindow(child) && !/transparent/i.test(String(child.props.stackPresentation));
      return children.slice(Math.max(0, children.findLastIndex(isOpaque)));
    }
    if (name !== 'RNCViewPager') return children.filter((child) => child.props.activityState !== 0);
    const page = pages.get(tag) ?? Number(props.initialPage ?? 0);
    return children.slice(page, page + 1);
  }

  /** What is to be told of the latest tree, all at once as a phone does: lists would trip over half of it. */
  let events: (() => void)[] = [];

  function tell(node: ViewNode, type: string, event: object): void {
    if (isSame(told.get(node.tag), event)) return;
    told.set(node.tag, event);
    events.push(() => send(node, type, event));
  }

  function tellAll(): void {
    const due = events;
    events = [];
    if (due.length)
      soon(() => {
        for (const run of due) run();
      });
  }

  /** Takes note of a new tree. Some screens draw nothing before they hear where they are. */
  function update(nodes: ViewNode[], parent?: ViewNode): void {
    for (const node of nodes) {
      current.set(node.tag, node);
      parents.set(node.tag, parent);
      if (node.props.onLayout) tell(node, 'topLayout', { layout: frameOf(node) });
      else if (node.name === 'RNCSafeAreaProvider') {
        const frame = placeOf(node);
        const insets = hasBars ? insetsOf(device, frame) : { top: 0, right: 0, bottom: 0, left: 0 };
        tell(node, 'topInsetsChange', { insets, frame });
      }
      update(node.children, node);
    }
  }

  function scrollTo(scroller: ViewNode, wanted: Offset): void {
    const { width, height } = frameOf(scroller);
    const contents = contentsOf(scroller);
    const size = contents ? frameOf(contents) : { width, height };
    const inset = insetOf(scroller);
    const clamp = (value: number, before: number, most: number, after: number) =>
      Math.max(-before, Math.min(value, most + after));
    const contentOffset = {
      x: clamp(wanted.x, inset.left, size.width - width, inset.right),
      y: clamp(wanted.y, inset.top, size.height - height, inset.bottom),
    };
    offsets.set(scroller.tag, contentOffset);
    const contentSize = { width: size.width, height: size.height };
    const event = { contentOffset, contentSize, layoutMeasurement: { width, height }, zoomScale: 1 };
    soon(() => send(scroller, 'topScroll', event));
  }

  return {
    frameOf,
    placeOf,
    offsetOf,
    insetOf,
    shownIn,
    parentOf,
    textOf: (node: ViewNode) => layout?.textOf(node),
    isWindow,
    update(roots: ViewNode[]): void {
      latest = roots;
      layout?.update(roots);
      update(roots);
      tellAll();
    },
    /** Whether the system's bars are over the app. */
    showBars(are: boolean): void {
      hasBars = are;
      update(latest);
      tellAll();
    },
    /** What the app tells a view to do. */
    command({ tag }: ViewNode, name: string, args: number[]): void {
      const node = current.get(tag);
      if (!node || !layout) return;
      const [x = 0, y = 0] = args;
      if (name.startsWith('setPage')) {
        pages.set(tag, x);
        soon(() => send(node, 'topPageSelected', { position: x }));
      }
      if (!isScroller(node)) return;
      if (name === 'scrollTo') scrollTo(node, { x, y });
      if (name === 'scrollToEnd') scrollTo(node, { x: Number.MAX_VALUE, y: Number.MAX_VALUE });
    },
  };
}

import type { Device, Frame } from './devices';
import { createKeyboard } from './keyboard';
import type { Layout } from './layout/layout';
import { createPlaces } from './places';

// The tree of views that React hands to the native side, and the events that come back from there.

export interface ViewNode {
  tag: number;
  name: string;
  /** By which React knows the view. */
  handle: object;
  props: Record<string, unknown>;
  children: ViewNode[];
}

export const textOf = ({ props, children }: ViewNode): string => `${props.text ?? ''}${children.map(textOf).join('')}`;

type Receiver = (handle: object, type: string, event: object) => void;

interface Host {
  device: Device;
  layout?: Layout;
  soon(run: () => void): void;
  emit(name: string, event: object): void;
  report(error: unknown): void;
  /** Gets each frame as React hands it over. */
  onFrame?(roots: ViewNode[]): void;
}

/** How high the lines of the highest typeface are, for a size of 1. */
const LOWEST_LINE = 1.4;

/** What a phone makes of props with which a browser does better. */
function flawOf(name: string, props: Record<string, unknown>): string | undefined {
  const { fontSize, lineHeight, role, accessible, focusable, importantForAccessibility, accessibilityLabel } = props;
  // Android's web view gives whatever the member has allowed the app to any page, unless a switch forbids it.
  if (name === 'RNCWebView' && props.javaScriptEnabled !== false && props.geolocationEnabled !== false)
    return "A web page could read the member's position";
  if (Number(lineHeight) < LOWEST_LINE * Number(fontSize))
    return `An iPhone cuts the dots off an Ö of ${fontSize} in lines of ${lineHeight}`;
  if (role && name.includes('ScrollView'))
    return `TalkBack doesn't scroll what is a ${role}: give that role to a view in it`;
  if (role === 'slider') return 'VoiceOver sets only what is `adjustable`';
  if (accessible && focusable === false && importantForAccessibility !== 'no-hide-descendants')
    return `Android lets no keyboard or switch press "${accessibilityLabel}": it has a negative tabIndex`;
}

export type Views = ReturnType<typeof createViews>;

export function createViews({ device, layout, soon, emit, report, onFrame }: Host) {
  let roots: ViewNode[] = [];
  /** Made with the wish for the focus, and not yet on the screen. */
  let eager: ViewNode | undefined;
  let receive: Receiver = () => {};

  const send = (node: ViewNode, type: string, event: object) =>
    receive(node.handle, type, { target: node.tag, ...event });

  const keyboard = createKeyboard({ device, send, emit, soon });
  const places = createPlaces({ device, layout, keyboard, send, soon });

  const clone = (node: ViewNode, props?: object, children: ViewNode[] = []): ViewNode => ({
    ...node,
    props: { ...node.props, ...props },
    children,
  });

  /** React never changes a view. It clones one for each change, and then hands over the whole tree. */
  const fabric = {
    registerEventHandler(handler: Receiver) {
      receive = handler;
    },
    createNode(tag: number, name: string, _root: number, props: Record<string, unknown>, handle: object): ViewNode {
      const flaw = flawOf(name, props ?? {});
      if (flaw) report(new Error(flaw));
      const node = { tag, name, handle, props: { ...props }, children: [] };
      if (props?.autoFocus && name.includes('TextInput')) eager = node;
      return node;
    },
    cloneNodeWithNewChildren: (node: ViewNode) => clone(node),
    cloneNodeWithNewProps: (node: ViewNode, props: object) => clone(node, props, node.children),
    cloneNodeWithNewChildrenAndProps: (node: ViewNode, props: object) => clone(node, props),
    appendChild(parent: ViewNode, child: ViewNode) {
      // A release build says nothing of it, and a phone draws nothing.
      if (child.name === 'RCTRawText' && !parent.name.includes('Text'))
        report(new Error(`"${child.props.text}" stands outside <Text>, in ${parent.name}`));
      parent.children.push(child);
      return parent;
    },
    createChildSet: (): ViewNode[] => [],
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot(_root: number, children: ViewNode[]) {
      roots = children;
      onFrame?.(roots);
      places.update(roots);
      if (eager) keyboard.focus(eager);
      eager = undefined;
    },
    dispatchCommand(node: ViewNode, name: string, args: number[]) {
      places.command(node, name, args);
      keyboard.command(node, name);
    },
    configureNextLayoutAnimation() {},
    setIsJSResponder() {},
  };

  /** As the app measures it: from the top of its window, such as an iPhone's sheet. */
  function inWindow(node: ViewNode): Frame {
    const place = places.placeOf(node);
    let window: ViewNode | undefined = node;
    while (window && !places.isWindow(window)) window = places.parentOf(window);
    const { x, y } = window ? places.frameOf(window) : { x: 0, y: 0 };
    return { ...place, x: place.x - x, y: place.y - y };
  }

  /** The same tree by another way. Events climb it: without `getParentNode` no press reaches its button. */
  const dom = {
    getParentNode: (node: ViewNode) => places.parentOf(node)?.handle,
    measure(node: ViewNode, tell: (...place: number[]) => void) {
      const { x, y, width, height } = places.frameOf(node);
      const there = inWindow(node);
      tell(x, y, width, height, there.x, there.y);
    },
    measureInWindow(node: ViewNode, tell: (...place: number[]) => void) {
      const { x, y, width, height } = inWindow(node);
      tell(x, y, width, height);
    },
    /** Headers grow with it. Where nothing is laid out, each would be as high as the window. */
    getBoundingClientRect(node: ViewNode): number[] {
      const { x, y, width, height } = inWindow(node);
      return layout ? [x, y, width, height] : [0, 0, 0, 0];
    },
  };

  const withInner = (node: ViewNode): ViewNode[] => [node, ...node.children.flatMap(withInner)];
  return { fabric, dom, send, places, keyboard, roots: () => roots, all: () => roots.flatMap(withInner) };
}

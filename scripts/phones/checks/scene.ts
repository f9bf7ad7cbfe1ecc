import type { Frame } from '../devices';
import { contentsOf, isScroller, type Places } from '../places';
import { textOf, type ViewNode } from '../views';

// What a member has before them: the page on top, with the places of its parts in the phone's window.

export interface Seen {
  view: ViewNode;
  frame: Frame;
  /** How far scrolling can still move it, up and down. */
  up: number;
  down: number;
  /** What those around it leave of the window for it. Scrolling moves this too. */
  clip: Frame;
  /** Whether its end fades out, so that nobody takes it for whole. */
  fades?: boolean;
  around?: Seen;
}

export const isText = ({ name }: ViewNode) => name === 'RCTText';
export const isPressable = ({ props }: ViewNode) => Boolean(props.onClick) && props.pointerEvents !== 'none';

const isHidden = ({ name, props }: ViewNode) =>
  props.display === 'none' || props.opacity === 0 || /HeaderConfig|InputAccessory/.test(name);

export function cut(one: Frame, other: Frame): Frame {
  const [x, y] = [Math.max(one.x, other.x), Math.max(one.y, other.y)];
  const right = Math.min(one.x + one.width, other.x + other.width);
  const bottom = Math.min(one.y + one.height, other.y + other.height);
  return { x, y, width: Math.max(0, right - x), height: Math.max(0, bottom - y) };
}

/** On Android a gradient lies in a view of its own. */
const isFade = (view: ViewNode | undefined): boolean =>
  view !== undefined && (view.name.includes('Gradient') || isFade(view.children[0]));

const EVERYWHERE: Frame = { x: -1e6, y: -1e6, width: 2e6, height: 2e6 };

function room(view: ViewNode, frame: Frame, places: Places) {
  const contents = contentsOf(view);
  const { y } = places.offsetOf(view);
  const inset = places.insetOf(view);
  const { width, height } = contents ? places.frameOf(contents) : { width: 0, height: 0 };
  const most = Math.max(0, height + inset.bottom - frame.height);
  return { up: Math.max(0, most - y), down: Math.max(0, y + inset.top), isWide: width > frame.width };
}

/** Parents come before their children. */
export function sceneOf(roots: ViewNode[], places: Places, window: Frame): Seen[] {
  const scene: Seen[] = [];
  let top: Seen[] | undefined;

  function look(view: ViewNode, around: Seen | undefined): void {
    if (isHidden(view)) return;
    const frame = places.placeOf(view);
    const seen: Seen = { up: 0, down: 0, clip: window, ...around, view, frame, around };
    scene.push(seen);
    // What is in a text has no place of its own.
    if (isText(view)) return;
    const inner = { ...seen };
    if (isScroller(view)) {
      const { up, down, isWide } = room(view, frame, places);
      const still = cut(inner.clip, frame);
      // What can be scrolled into sight is not cut.
      const { x, width } = isWide ? EVERYWHERE : still;
      const { y, height } = up + down > 0 ? EVERYWHERE : still;
      Object.assign(inner, { up: inner.up + up, down: inner.down + down, clip: { x, y, width, height } });
    } else if (view.props.overflow === 'hidden') {
      inner.clip = cut(inner.clip, frame);
      inner.fades ||= isFade(view.children.at(-1));
    }
    const children = places.shownIn(view);
    for (const child of view.name === 'RNSScreenStack' ? children.slice(-1) : children) {
      if (!places.isWindow(child)) look(child, inner);
      else {
        const before = scene.length;
        look(child, undefined);
        top = scene.slice(before);
      }
    }
  }

  for (const root of roots) look(root, undefined);
  return top ?? scene;
}

const labelOf = ({ props }: ViewNode) => props.accessibilityLabel ?? props['aria-label'];

/** By what a member would call it. */
export function nameOf({ view, around }: Seen): string {
  const inner = (node: ViewNode): string =>
    String(labelOf(node) || (isText(node) ? textOf(node) : node.props.placeholder) || '') ||
    node.children.map(inner).find(Boolean) ||
    '';
  const name = inner(view).replaceAll('\n', ' ');
  if (name) return `"${name.length > 40 ? `${name.slice(0, 40)}…` : name}"`;
  return around ? `something in ${nameOf(around)}` : 'the page';
}

import type { Device, Frame } from '../devices';
import type { Places } from '../places';
import { textOf, type Views } from '../views';
import { cut, isPressable, isText, nameOf, type Seen } from './scene';

// What a member would see at once. Each tells what it has found, in words that lead to the place.

export interface Finding {
  /** Its name, as a member would call it. */
  what: string;
  fault: string;
}

const tell = (seen: Seen, fault: string): Finding[] => [{ what: nameOf(seen), fault }];

/** Less than this nobody sees. */
const SLIGHT = 2;

/** What lies under a bar of the system, however far the page is scrolled. */
function underBars(scene: Seen[], { window, insets }: Device): Finding[] {
  return scene.flatMap((seen) => {
    const { view, up, down } = seen;
    if (!isPressable(view) && !isText(view)) return [];
    const frame = cut(seen.frame, seen.clip);
    if (frame.width === 0 || frame.height === 0 || frame.x >= window.width || frame.x + frame.width <= 0) return [];
    const above = insets.top - (frame.y + down);
    const below = frame.y + frame.height - up - (window.height - insets.bottom);
    const isUnder = (covered: number) => covered > SLIGHT && covered > frame.height / 4 && covered < frame.height + 60;
    if (isUnder(above)) return tell(seen, 'lies under the bar at the top');
    return isUnder(below) ? tell(seen, 'lies under the bar at the bottom') : [];
  });
}

/** What the keyboard covers of what is typed, or could be pressed. */
function underKeyboard(scene: Seen[], { window }: Device, { keyboard, all }: Views): Finding[] {
  const field = keyboard.field();
  if (!field) return [];
  const barId = field.props.inputAccessoryViewID;
  const bar = barId ? all().find(({ props }) => props.nativeID === barId) : undefined;
  return scene.flatMap((seen) => {
    const { view, up } = seen;
    const isField = view.tag === field.tag;
    // An iPhone's keyboard covers the tab bar in every app, and a "Done" bar on it frees what lies below. Where it comes
    // by itself, nobody should have to press that first: the bar has the same button.
    const isFreed =
      view.props.role === 'tab' || (bar && (!field.props.autoFocus || textOf(bar).includes(textOf(view))));
    if (!isField && (!isPressable(view) || isFreed)) return [];
    const { y, width, height } = cut(seen.frame, seen.clip);
    if (width === 0 || y - up >= window.height) return [];
    const covered = y + height - up - keyboard.top();
    // What lies behind a popup and closes it is large enough.
    return covered > (isField ? SLIGHT : height / 2) ? tell(seen, 'lies under the keyboard') : [];
  });
}

/** Where its letters are. */
export function inkOf({ view, frame }: Seen, places: Places): Frame | undefined {
  const text = places.textOf(view);
  if (!text) return undefined;
  const { paragraph, left, right, top } = text;
  const free = Math.max(0, frame.width - left - right - paragraph.width);
  const share = { center: 0.5, right: 1 }[String(view.props.textAlign)] ?? 0;
  const height = paragraph.lines.length * paragraph.lineHeight;
  return { x: frame.x + left + free * share, y: frame.y + top, width: paragraph.width, height };
}

function cutTexts(scene: Seen[], places: Places): Finding[] {
  return scene.flatMap((seen) => {
    const { view, frame, clip } = seen;
    const ink = isText(view) && !seen.fades ? inkOf(seen, places) : undefined;
    if (!ink?.width) return [];
    if (ink.height > frame.height + SLIGHT) return tell(seen, 'is higher than its place');
    const sides = [clip.x - ink.x, ink.x + ink.width - clip.x - clip.width];
    const ends = [clip.y - ink.y, ink.y + ink.height - clip.y - clip.height];
    // What is all outside is hidden on purpose.
    const isCut = (over: number, size: number) => over > SLIGHT && over < size;
    if (sides.some((over) => isCut(over, ink.width))) return tell(seen, 'is cut at its side');
    return ends.some((over) => isCut(over, ink.height)) ? tell(seen, 'is cut at its top or bottom') : [];
  });
}

/** What cuts a control also keeps the touches from the rest of it. */
function cutControls(scene: Seen[]): Finding[] {
  return scene.flatMap((seen) => {
    const { frame, clip } = seen;
    const left = cut(frame, clip);
    const share = (left.width * left.height) / (frame.width * frame.height);
    return isPressable(seen.view) && share > 0 && share < 0.75 ? tell(seen, 'can be pressed in a part only') : [];
  });
}

export const checksOf = (scene: Seen[], views: Views, device: Device): Finding[] => [
  ...underBars(scene, device),
  ...underKeyboard(scene, device, views),
  ...cutTexts(scene, views.places),
  ...cutControls(scene),
];

/** Two looks at a page, with the system's bars and without them: nothing may make room for the same bar twice. */
export function roomTwice(withBars: Seen[], without: Seen[], insets: { top: number; bottom: number }): Finding[] {
  const before = new Map(without.map(({ view, frame }) => [view.tag, frame]));
  return withBars.flatMap((seen) => {
    const was = before.get(seen.view.tag);
    // What scrolls may stand elsewhere for other reasons.
    if (!was || seen.up + seen.down > 0 || !(isPressable(seen.view) || isText(seen.view))) return [];
    const moved = seen.frame.y - was.y;
    if (moved > insets.top + SLIGHT) return tell(seen, 'makes room twice for the bar at the top');
    return -moved > insets.bottom + SLIGHT ? tell(seen, 'makes room twice for the bar at the bottom') : [];
  });
}

/*
 * Turns pointer, wheel, double-click and key events on an element into functions from one map
 * position to the next, and hands these to `onMove`. The position itself stays with the caller;
 * only the pressed fingers are remembered here, from press to release. Points are measured from
 * the middle of the element.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { type MapPosition, moveBy, zoomBy } from './mapPosition.web';

const STEP = 80;

/**
 * An arrow moves the map as a drag the opposite way would: ArrowRight equals dragging it 80 to the
 * left. "=" zooms in as well, since on many keyboards it is the plus key without Shift.
 */
const KEYS: Partial<Record<string, (position: MapPosition) => MapPosition>> = {
  ArrowLeft: (position) => moveBy(position, STEP, 0),
  ArrowRight: (position) => moveBy(position, -STEP, 0),
  ArrowUp: (position) => moveBy(position, 0, STEP),
  ArrowDown: (position) => moveBy(position, 0, -STEP),
  '+': (position) => zoomBy(position, 2),
  '=': (position) => zoomBy(position, 2),
  '-': (position) => zoomBy(position, 0.5),
};

/**
 * Gives NaN for an empty list, so a grip needs at least one finger.
 */
const average = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Where the fingers are together, and how far they are apart. One alone never zooms. */
function gripOf(fingers: { right: number; down: number }[]) {
  const right = average(fingers.map((finger) => finger.right));
  const down = average(fingers.map((finger) => finger.down));
  // The mean distance to the middle: fingers at 100 and 300 on one height have their middle at 200
  // and are 100 apart. Spread to 50 and 350 they are 150 apart, which zooms by 1.5.
  const apart = average(fingers.map((finger) => Math.hypot(finger.right - right, finger.down - down)));
  // A lone finger is 0 from its own middle. Counted as 1 before and after, it gives a zoom of 1,
  // and nothing is divided by zero.
  return { right, down, apart: apart || 1 };
}

type Move = (position: MapPosition) => MapPosition;

/** Moves a map by dragging, pinching, the wheel, a double click and the keyboard. Single steps glide. */
export function useMapInput(ref: RefObject<unknown>, onMove: (move: Move, glides: boolean) => void): void {
  // Calls the latest `onMove` without the listeners being set up again at each drawing.
  const change = useEffectEvent(onMove);

  useEffect(() => {
    const map = ref.current;
    if (!(map instanceof HTMLElement)) return;
    const fromMiddle = ({ clientX, clientY }: MouseEvent) => {
      const { left, top, width, height } = map.getBoundingClientRect();
      return { right: clientX - left - width / 2, down: clientY - top - height / 2 };
    };
    const fingers = new Map<number, ReturnType<typeof fromMiddle>>();
    const listening = new AbortController();
    const { signal } = listening;

    map.addEventListener(
      'pointerdown',
      (event) => {
        if (event.button !== 0) return;
        // Keeps the moves and the release coming when the pointer leaves the map; a missed release
        // would leave a finger behind in `fingers`.
        map.setPointerCapture(event.pointerId);
        fingers.set(event.pointerId, fromMiddle(event));
      },
      { signal },
    );
    map.addEventListener(
      'pointermove',
      (event) => {
        // A mouse also tells of moves with no button pressed.
        if (!fingers.has(event.pointerId)) return;
        const before = gripOf([...fingers.values()]);
        fingers.set(event.pointerId, fromMiddle(event));
        const { right, down, apart } = gripOf([...fingers.values()]);
        change(
          (position) =>
            zoomBy(moveBy(position, right - before.right, down - before.down), apart / before.apart, right, down),
          false,
        );
      },
      { signal },
    );
    for (const type of ['pointerup', 'pointercancel'] as const) {
      map.addEventListener(type, ({ pointerId }) => fingers.delete(pointerId), { signal });
    }
    map.addEventListener(
      'wheel',
      (event) => {
        event.preventDefault();
        const { right, down } = fromMiddle(event);
        // Equal turns back and forth cancel out: a `deltaY` of 100 zooms by about 0.72, one of
        // -100 by about 1.40.
        change((position) => zoomBy(position, Math.exp(-event.deltaY / 300), right, down), false);
      },
      { signal, passive: false },
    );
    map.addEventListener(
      'dblclick',
      (event) => {
        const { right, down } = fromMiddle(event);
        change((position) => zoomBy(position, 2, right, down), true);
      },
      { signal },
    );
    map.addEventListener(
      'keydown',
      (event) => {
        const move = KEYS[event.key];
        if (!move) return;
        event.preventDefault();
        change(move, true);
      },
      { signal },
    );
    return () => listening.abort();
  }, [ref]);
}

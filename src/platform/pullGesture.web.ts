/** How far the spinner must have come for letting go to refresh. It moves at half the pointer's speed. */
export const PULL_TO_REFRESH = 60;
const SLACK = 10;

function canStart(target: EventTarget | null, frame: HTMLElement): boolean {
  if (!(target instanceof Element) || target.closest('input, textarea')) return false;
  for (let node: Element | null = target; node && node !== frame; node = node.parentElement) {
    if (node.scrollTop > 0) return false;
  }
  return true;
}

/** A drag that ends over the row it began on must not also press that row. */
function swallowNextClick() {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

/**
 * Follows downward drags that begin with the contents scrolled to the top; in a list that is turned over, upward ones
 * from the bottom. Returns the way to stop.
 */
export function watchPull(
  frame: HTMLElement,
  onMove: (distance: number) => void,
  onPulled: () => void,
  turnedOver = false,
): () => void {
  let origin: { x: number; y: number } | null = null;
  let distance = 0;
  const pointOf = (event: MouseEvent | TouchEvent) => {
    const point = 'touches' in event ? event.touches[0] : event;
    return { x: point?.clientX ?? 0, y: point?.clientY ?? 0 };
  };

  const start = (event: MouseEvent | TouchEvent) => {
    const mainButton = !('button' in event) || event.button === 0;
    origin = mainButton && canStart(event.target, frame) ? pointOf(event) : null;
  };
  const move = (event: MouseEvent | TouchEvent) => {
    if (!origin) return;
    const { x, y } = pointOf(event);
    const down = turnedOver ? origin.y - y : y - origin.y;
    if (distance === 0 && (down < -SLACK || Math.abs(x - origin.x) > Math.max(down, SLACK))) {
      origin = null;
      return;
    }
    distance = Math.min(Math.max(0, down - SLACK) / 2, PULL_TO_REFRESH * 1.4);
    if (distance > 0) getSelection()?.removeAllRanges();
    onMove(distance);
  };
  const end = (event: Event) => {
    if (distance > 0) {
      swallowNextClick();
      onMove(0);
    }
    if (distance >= PULL_TO_REFRESH && event.type !== 'touchcancel') onPulled();
    origin = null;
    distance = 0;
  };

  const watch = new AbortController();
  const options = { signal: watch.signal, passive: true, capture: true };
  for (const type of ['mousedown', 'touchstart'] as const) frame.addEventListener(type, start, options);
  for (const type of ['mousemove', 'touchmove'] as const) window.addEventListener(type, move, options);
  for (const type of ['mouseup', 'touchend', 'touchcancel']) window.addEventListener(type, end, options);
  return () => watch.abort();
}

/*
 * Lets a mouse drag and the arrow keys turn a pager in a browser. A press on the pager waits for
 * the release and compares the two places; an arrow key steps and then moves the focus along. The
 * listeners share one abort signal, so cleaning up also ends a drag that is under way.
 */
import { useEffect, useEffectEvent } from 'react';
import type * as Phone from './usePagerInput';

/** Wider than an item, so that a drag is never also a click. */
const DRAG = 64;

export const usePagerInput: typeof Phone.usePagerInput = (ref, { onTurn, onStep }) => {
  const turn = useEffectEvent(onTurn);
  const step = useEffectEvent(onStep);

  useEffect(() => {
    const pager: unknown = ref.current;
    if (!(pager instanceof HTMLElement)) return;
    const listening = new AbortController();
    const options = { signal: listening.signal, capture: true };

    const onDown = (down: PointerEvent) => {
      if (down.pointerType !== 'mouse') return;
      const onUp = ({ clientX }: PointerEvent) => {
        // Pressed at 300 and released at 200, the pages move on by 1; at a distance of 64 or less
        // nothing turns.
        if (Math.abs(clientX - down.clientX) > DRAG) turn(clientX < down.clientX ? 1 : -1);
      };
      // On the document, since the release may fall outside the pager.
      document.addEventListener('pointerup', onUp, { ...options, once: true });
    };
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'ArrowLeft' && event.key !== 'ArrowRight') return;
      event.preventDefault();
      step(event.key === 'ArrowRight' ? 1 : -1);
      // A frame later, to give the step time to mark the newly selected item.
      requestAnimationFrame(() =>
        pager.querySelector<HTMLElement>('[aria-selected=true]')?.focus({ preventScroll: true }),
      );
    };
    pager.addEventListener('pointerdown', onDown, options);
    pager.addEventListener('keydown', onKey, options);
    return () => listening.abort();
  }, [ref]);
};

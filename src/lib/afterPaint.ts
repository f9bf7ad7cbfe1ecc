/** Runs the work once the coming frame is on the screen, so that it cannot hold it up. Returns how to call it off. */
export function afterPaint(work: () => void): () => void {
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(() => work());
  });
  return () => cancelAnimationFrame(frame);
}

/** For what is fetched only once the first screen stands. */
export const painted = (): Promise<void> => new Promise((resolve) => void afterPaint(resolve));

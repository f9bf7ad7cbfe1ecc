import { useEffect, useState } from 'react';

/** What is typed, debounced: once it has stood unchanged for a while. An emptied field counts at once. */
export function useSettled(text: string, pauseMs: number): string {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    // Or what is typed next would begin with the old text.
    const timer = setTimeout(() => setSettled(text), text === '' ? 0 : pauseMs);
    return () => clearTimeout(timer);
  }, [text, pauseMs]);
  return text === '' ? '' : settled;
}

import { useEffect, useState } from 'react';

const PAUSE_MS = 1000;

/** What is typed into a search. `settled` is the same a pause after the last key, and empty until then. */
export function useSearchText(pause = PAUSE_MS) {
  const [text, setText] = useState('');
  const [settled, setSettled] = useState('');

  function change(typed: string) {
    // A suggestion may be what the field holds already.
    if (typed === text) return;
    setSettled('');
    setText(typed);
  }

  useEffect(() => {
    if (text.trim() === '') return;
    const timer = setTimeout(() => setSettled(text), pause);
    return () => clearTimeout(timer);
  }, [text, pause]);

  return { text, settled, change, isActive: text.trim() !== '' };
}

import { useState } from 'react';
import { useSettled } from '@/lib/useSettled';

const PAUSE_MS = 1000;

/** What is typed into a search. `settled` is the same a pause after the last key, and empty until then. */
export function useSearchText(pause = PAUSE_MS) {
  const [text, change] = useState('');
  const latest = useSettled(text, pause);
  const isActive = text.trim() !== '';
  return { text, settled: isActive && latest === text ? text : '', change, isActive };
}

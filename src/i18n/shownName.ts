import { textOf } from '@/lib/text';
import { strings } from './strings';

/** What the app itself names is stored in English, as "Block 2" and "Strength training". Members read it in their language. */
export function shownName(name: unknown): string {
  const text = textOf(name);
  const [, block] = /^Block (\d+)$/.exec(text) ?? [];
  if (block) return strings('workout.block_x', { count: Number(block) });
  return text === 'Strength training' ? strings('workouts.strength_training') : text;
}

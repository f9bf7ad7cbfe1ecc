import type { LetterParts, LetterRecord } from '@/api/letters/records';
import { strings } from '@/i18n/strings';

/** In the order in which they are written. */
export const partNames = ['part1', 'part2', 'part3', 'part4'] as const;

export const partsOf = (letter: LetterParts): string[] => partNames.map((name) => letter[name] ?? '');

export const hasSameText = (letter: LetterParts, other: LetterParts): boolean =>
  partNames.every((name) => letter[name] === other[name]);

/** A part can be written once the one before it is. What has been written can always be rewritten. */
export const isPartEditable = (parts: readonly string[], index: number): boolean =>
  Boolean(parts[index]) || index === 0 || Boolean(parts[index - 1]);

export const partTitle = (number: number): string => `${strings('letter.part')} ${number}`;

export const isComplete = (letter: LetterRecord): boolean => partsOf(letter).every(Boolean);

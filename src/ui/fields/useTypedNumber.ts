import { useState } from 'react';

/** What a field shows, and the value that this stands for. */
export interface TypedNumber {
  text: string;
  value: number;
}

export interface NumberField extends TypedNumber {
  /** Null ignores the keystroke. */
  read: (text: string) => TypedNumber | null;
  onChange: (value: number) => void;
}

/**
 * What the field of a whole number shows. A fraction stays as it was typed until the field is left: without its comma,
 * "2,5" would become 25.
 */
export const wholeText = (typed: string, text: string): string => (/^\d+[.,]\d*$/.test(typed) ? typed : text);

/**
 * Keeps what is being typed as it is, until `settle` is called or the value is set otherwise. Redrawn from the
 * number, "12.0" would lose its end before the "5" of 12.05 was typed.
 */
export function useTypedNumber({ text, value, read, onChange }: NumberField) {
  const [typed, setTyped] = useState<TypedNumber>();
  const onChangeText = (input: string) => {
    // The start of ".5", which is no number yet.
    if (/^[.,]$/.test(input)) return setTyped({ text: input, value });
    const next = read(input);
    if (!next) return;
    setTyped(next);
    onChange(next.value);
  };
  return { shown: typed?.value === value ? typed.text : text, onChangeText, settle: () => setTyped(undefined) };
}

const endsIn = (count: number, first: number, last: number): boolean =>
  count % 10 >= first && count % 10 <= last && Math.floor((count % 100) / 10) !== 1;

/** Croatian has a form for 2 to 4, 22 to 24 and so on; 21 and 31 go with 1. */
export function croatianForm(count: number): 'one' | 'few' | 'other' {
  if (!Number.isInteger(count)) return 'other';
  if (endsIn(count, 1, 1)) return 'one';
  return endsIn(count, 2, 4) ? 'few' : 'other';
}

/** The text for a count. Only Croatian texts have a form for "few". */
export function pluralForm(forms: Record<string, unknown>, count: number): unknown {
  if (count === 0) return forms.zero ?? forms.other;
  if (forms.few !== undefined) return forms[croatianForm(count)];
  return count === 1 ? (forms.one ?? forms.other) : forms.other;
}

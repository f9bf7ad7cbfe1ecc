/** What stays in a number field after a change: digits and a point, for which a comma may be typed. */
export function filterNumberText(typed: string): string {
  const text = typed.replace(',', '.');
  const last = text.lastIndexOf('.');
  const single = last === text.indexOf('.') ? text : text.slice(0, last) + text.slice(last + 1);
  return single.replace(/[^\d.]/g, '');
}

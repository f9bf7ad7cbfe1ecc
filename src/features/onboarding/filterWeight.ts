/** Keeps what is typed into a weight field a decimal number. */
export function filterWeight(typed: string): string {
  const text = typed.replace(',', '.');
  const lastDot = text.lastIndexOf('.');
  const oneDotLess = lastDot > text.indexOf('.') ? text.slice(0, lastDot) + text.slice(lastDot + 1) : text;
  return oneDotLess.replace(/[^\d.]/g, '');
}

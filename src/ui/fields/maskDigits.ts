/** What stays of a typed number in a field with a mask: "199" for "1-99" in "9999-99". Each 9 stands for one digit. */
export function maskDigits(typed: string, mask: string): string {
  const digits = typed.replace(/\D/g, '');
  let used = 0;
  let text = '';
  for (const place of mask) {
    if (used === digits.length) break;
    text += place === '9' ? digits[used++] : place;
  }
  return text;
}

/** A one-page PDF with a heading over a few lines of plain ASCII. */
export function drawPdf(heading: string, lines: readonly string[]): string {
  // Brackets and backslashes would end or escape a PDF string, so they become spaces like anything
  // outside printable ASCII. That also keeps one character to one byte, which the lengths below
  // rely on.
  const shown = (text: string) => `(${text.replace(/[^ -~]|[\\()]/g, ' ')})`;
  const content = `BT /F1 30 Tf 60 760 Td ${shown(heading)} Tj /F1 18 Tf 34 TL T* ${lines.map((line) => `${shown(line)} '`).join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];

  let body = '%PDF-1.4\n';
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [at, object] of objects.entries()) {
    // Noted before the object is appended, so body.length is the offset where it starts; the
    // padding keeps an entry 20 bytes long.
    index += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${at + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${body}${index}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
}

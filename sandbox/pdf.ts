/** A one-page PDF with a few lines of Latin text, as Base64. */
export function pdf(...lines: string[]): string {
  // Lines sit 28 points apart: the third is at 760 - 56 = 704. Characters other than printable
  // ASCII become `?`, which keeps string lengths equal to byte counts.
  const text = lines.map((line, i) =>
    `1 0 0 1 60 ${760 - i * 28} Tm (${line.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&')}) Tj`).join('\n');
  const page = `BT /F1 16 Tf\n${text}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  // The table below needs the byte offset of each object. The header takes 9 bytes, so object 1
  // gets `0000000009`; every entry must be 20 bytes long.
  const places = objects.map((object, i) => {
    const place = file.length;
    file += `${i + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`
    + `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, 'latin1').toString('base64');
}

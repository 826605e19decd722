/** The Polish letters that the usual encoding lacks, with their names in the standard fonts. */
const letters = {
  ą: 'aogonek',
  ć: 'cacute',
  ę: 'eogonek',
  ł: 'lslash',
  ń: 'nacute',
  ś: 'sacute',
  ź: 'zacute',
  ż: 'zdotaccent',
  Ą: 'Aogonek',
  Ć: 'Cacute',
  Ę: 'Eogonek',
  Ł: 'Lslash',
  Ń: 'Nacute',
  Ś: 'Sacute',
  Ź: 'Zacute',
  Ż: 'Zdotaccent',
  '–': 'endash',
  '„': 'quotedblbase',
  '”': 'quotedblright',
};
/**
 * Codes from here on go to `letters` in their order: ą is 128, ć is 129, the closing quote 146.
 * `encoding` and `pdfText` both rely on that order.
 */
const firstCode = 128;
const known = Object.keys(letters);

const encoding = `<< /Type /Encoding /BaseEncoding /WinAnsiEncoding /Differences [${firstCode} ${Object.values(letters)
  .map((name) => `/${name}`)
  .join(' ')}] >>`;

function pdfText(line: string): string {
  const codes = [...line].map((letter) => {
    const index = known.indexOf(letter);
    const code = index < 0 ? letter.charCodeAt(0) : firstCode + index;
    // What has no code in one byte, such as an emoji, is printed as a question mark.
    return code > 255 ? 63 : code;
  });
  // Written in hex, brackets and backslashes in the text need no escaping.
  return `<${Buffer.from(codes).toString('hex')}>`;
}

/** One page of text, the first two lines larger. */
export function makePdf(lines: string[]): Uint8Array<ArrayBuffer> {
  const text = lines.map((line, index) => `/F ${index < 2 ? 18 : 12} Tf ${pdfText(line)} Tj T*`).join('\n');
  // Lines are not wrapped and go down by 26 from 760, so a 31st would start below the page.
  const content = `BT 60 760 Td 26 TL\n${text}\nET`;
  // An object's number is its index plus one; references such as `4 0 R` break if the order
  // changes.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    `<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding ${encoding} >>`,
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // A place is a byte offset. `length` can give it because each character here becomes one byte;
    // the first object starts at 9.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return new Uint8Array(Buffer.from(file, 'latin1'));
}

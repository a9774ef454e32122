const LINES_PER_PAGE = 44;

/** A plain document: a heading, then lines; an empty line makes a gap. */
export function pdf(title: string, lines: string[]): Buffer {
  const pages = Array.from(
    { length: Math.max(1, Math.ceil(lines.length / LINES_PER_PAGE)) },
    (_, page) => lines.slice(page * LINES_PER_PAGE, (page + 1) * LINES_PER_PAGE),
  );
  // Objects 1 to 4 are the catalogue, the list of pages and the two fonts; each page takes two more.
  const pageNumber = (page: number) => 5 + page * 2;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, page) => `${pageNumber(page)} 0 R`).join(' ')}] >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((page, number) => {
      const drawing = draw(title, page);
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents ${pageNumber(number) + 1} 0 R ` +
          '/Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> >>',
        `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
      ];
    }),
  ];
  return assemble(objects);
}

const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

/** An orange bar, the heading in navy, the lines in grey. */
function draw(title: string, lines: string[]) {
  return [
    '0.89 0.32 0.02 rg 0 772 612 20 re f',
    `0 0.15 0.47 rg BT /F2 20 Tf 48 728 Td (${escape(title)}) Tj ET`,
    '0.2 0.2 0.2 rg BT /F1 11 Tf 48 698 Td 15 TL',
    ...lines.map((line) => `(${escape(line)}) Tj T*`),
    'ET',
  ].join('\n');
}

const escape = (text: string) =>
  text
    .replaceAll('’', "'")
    .replaceAll(/[^\x20-\x7e\xa0-\xff]/g, '?')
    .replaceAll(/[\\()]/g, '\\$&');

function assemble(objects: string[]) {
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}

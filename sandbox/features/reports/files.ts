import type { FastifyReply } from 'fastify';

/** The first row names the columns. */
export type Table = string[][];

export interface Paper {
  title: string;
  facts: string[];
  sections: { heading: string; table: Table }[];
}

export interface SandboxFile {
  type: string;
  content: Buffer;
}

export function toSeparatedFile(table: Table, format: 'CSV' | 'TSV'): SandboxFile {
  const [separator, name] = format === 'CSV' ? [',', 'csv'] : ['\t', 'tab-separated-values'];
  const quote = (cell: string) => (/[",\s]/.test(cell) ? `"${cell.replaceAll('"', '""')}"` : cell);
  const text = table.map((row) => `${row.map(quote).join(separator)}\r\n`).join('');
  return { type: `text/${name}; charset=utf-8`, content: Buffer.from(text) };
}

/** A4 on its side, in points. */
const PAGE = { width: 842, height: 595, margin: 40, fontSize: 7, lineHeight: 11, lines: 46 };

function toLines(table: Table): string[] {
  if (table.length < 2) return ['None'];
  const widthOf = (column: number) => Math.max(...table.map((row) => row[column]?.length ?? 0));
  const widths = table[0]?.map((_name, column) => widthOf(column)) ?? [];
  const [names = '', ...rows] = table.map((row) =>
    row.map((cell, column) => cell.padEnd(widths[column] ?? 0)).join('  '),
  );
  return [names, '-'.repeat(names.length), ...rows];
}

function toPageStream(lines: string[]): string {
  const { fontSize, lineHeight, margin, height } = PAGE;
  const shown = lines.map((line) => `(${line.trimEnd().replace(/[\\()]/g, '\\$&')}) Tj T*`);
  const start = `BT /F1 ${fontSize} Tf ${lineHeight} TL ${margin} ${height - margin} Td`;
  const stream = [start, ...shown, 'ET'].join('\n');
  return `<< /Length ${stream.length} >>\nstream\n${stream}\nendstream`;
}

/** In one built-in font of fixed width, so that columns line up without any measuring. */
export function toPdfFile({ title, facts, sections }: Paper): SandboxFile {
  const lines = [
    title,
    ...facts,
    ...sections.flatMap(({ heading, table }) => ['', heading.toUpperCase(), ...toLines(table)]),
  ];
  const pages = Array.from({ length: Math.ceil(lines.length / PAGE.lines) }, (_unused, page) =>
    lines.slice(page * PAGE.lines, (page + 1) * PAGE.lines),
  );
  // Objects count from 1: three for the whole file, then a page and its content in turns.
  const numberOf = (page: number) => 4 + page * 2;
  const kids = pages.map((_lines, page) => `${numberOf(page)} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Courier /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((pageLines, page) => [
      `<< /Type /Page /Parent 2 0 R /Resources << /Font << /F1 3 0 R >> >> /Contents ${numberOf(page) + 1} 0 R >>`,
      toPageStream([...pageLines, '', `Page ${page + 1} of ${pages.length}`]),
    ]),
  ];

  let body = '%PDF-1.4\n';
  let offsets = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    offsets += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  const end = `xref\n0 ${size}\n${offsets}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  // One byte to a letter, which the offsets count on.
  return { type: 'application/pdf', content: Buffer.from(body + end, 'latin1') };
}

/** Stands where an answer would give its result: the app reads the file as a blob. */
export async function sendFile(reply: FastifyReply, { type, content }: SandboxFile): Promise<Blob> {
  await reply.type(type).send(content);
  return new Blob([new Uint8Array(content)], { type });
}

const EXTENSIONS = new Map([
  ['application/pdf', '.pdf'],
  ['application/zip', '.zip'],
  ['text/csv', '.csv'],
  ['text/tab-separated-values', '.tsv'],
]);

const LONGEST_NAME = 80;

/** Names come from outside, and none may lead out of its folder or hide the file. */
export const toSafeName = (name: string) =>
  [...name.replace(/[\p{Cc}/\\:*?"<>|%#]+/gu, '-').replace(/^[\s.-]+|[\s.]+$/g, '')]
    .slice(0, LONGEST_NAME)
    .join('') || 'document';

export const mediaTypeOf = ({ type }: Pick<Blob, 'type'>) => type.split(';')[0] ?? '';

export function toFileName(name: string, file: Pick<Blob, 'type'>): string {
  const safe = toSafeName(name);
  const extension = EXTENSIONS.get(mediaTypeOf(file)) ?? '';
  return safe.toLowerCase().endsWith(extension) ? safe : safe + extension;
}

/** The form in which languages are counted: "en-US" for "en_us". */
export function normalizeLanguageCode(code: string | null | undefined): string | undefined {
  if (!code) return undefined;
  const tag = code.replace('_', '-');
  const [language = '', ...rest] = tag.split('-');
  return rest.length === 0 ? tag : `${language.toLowerCase()}-${rest.join('-').toUpperCase()}`;
}

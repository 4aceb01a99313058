/** Screen readers choose their voice by it, and browsers whether to offer a translation. */
export function announceLanguage(language: string): void {
  document.documentElement.lang = language;
}

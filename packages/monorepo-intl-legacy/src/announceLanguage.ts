/** Phones take the language of their screen reader from the system. */
export function announceLanguage(_language: string): void {}

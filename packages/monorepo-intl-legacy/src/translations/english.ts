import common from '../languages/en';

/** The English texts of all code that has run so far. The engine reads this very object. */
export const english: Record<string, string> = { ...common };

export function addEnglish(table: Readonly<Record<string, string>>): void {
  // A correction that came over the air stays, but a text that is being edited must show.
  const isEdited = process.env.NODE_ENV === 'development';
  for (const [key, text] of Object.entries(table)) {
    if (isEdited || !Object.hasOwn(english, key)) english[key] = text;
  }
}

/** Markdown for a screen reader, without the signs that only form it. */
export const toSpokenText = (markdown: string): string => markdown.replace(/[*_`#|]+/g, ' ');

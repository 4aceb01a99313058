/** Scripts that run from right to left, whose letters must stay together. */
const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufefc]/;

/** The parts of a text that move on their own: each digit, and what stands between digits. */
export const splitGlyphs = (text: string): string[] =>
  RIGHT_TO_LEFT.test(text) ? [text] : (text.match(/\d|\D+/g) ?? []);

export interface GlyphChange {
  text: string;
  /** What stood in the same place, if that was something else. */
  replaced?: string;
}

/** Compares two texts place by place from the left. */
export function changedGlyphs(previous: string, current: string): GlyphChange[] {
  const before = splitGlyphs(previous);
  return splitGlyphs(current).map((text, place) =>
    text === before[place] ? { text } : { text, replaced: before[place] ?? '' },
  );
}

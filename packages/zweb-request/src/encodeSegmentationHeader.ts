/** Packs four byte-sized numbers into one text, the first in the lowest byte. */
export const encodeSegmentationHeader = (
  first: number,
  second: number,
  third: number,
  fourth: number,
): string => (first + second * 256 + third * 65_536 + fourth * 16_777_216).toString(32);

/** An outline alone, or an outline, a filled area and the width of the outline's line. */
export type Picture = string | readonly [outline: string, area: string, lineWidth?: number];

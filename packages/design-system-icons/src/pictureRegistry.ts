import { pictures } from './generated/pictures';

/** An outline alone, or an outline, a filled area and the width of the outline's line. */
export type Picture = string | readonly [outline: string, area: string, lineWidth?: number];

interface DrawnPicture {
  outline: string;
  area: string;
  lineWidth: number;
}

const PREFIX = 'vds_';
const PRO_PREFIX = 'vds_pro_';
const LINE_WIDTH = 2;
/** The Pro front-end shows the same pictures with a finer line. */
const PRO_LINE_SHARE = 0.8;
/** Stands in for a name without a picture: a dashed circle, which means nothing by itself. */
const FALLBACK = pictures.circleempty ?? '';

export function getPictureName(iconName: string, colorTheme: string): string {
  const prefix = colorTheme.includes('pro-fe') ? PRO_PREFIX : PREFIX;
  return `${prefix}${iconName}`.toLowerCase();
}

const keyOf = (pictureName: string) => pictureName.replace(/^vds_(pro_)?/, '');

export const hasPicture = (pictureName: string): boolean =>
  Object.hasOwn(pictures, keyOf(pictureName));

export function getPicture(pictureName: string): DrawnPicture {
  const isPro = pictureName.startsWith(PRO_PREFIX);
  const picture = (hasPicture(pictureName) && pictures[keyOf(pictureName)]) || FALLBACK;
  const [outline, area, lineWidth = LINE_WIDTH] =
    typeof picture === 'string' ? [picture, ''] : picture;
  return { outline, area, lineWidth: isPro ? lineWidth * PRO_LINE_SHARE : lineWidth };
}

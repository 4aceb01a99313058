import { assetPictures } from './generated/assetPictures';
import type { Picture } from './picture';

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
const FALLBACK =
  'M8.56 3.69a9 9 0 0 0-2.92 1.95M3.69 8.56a9 9 0 0 0-.69 3.44M3.69 15.44a9 9 0 0 0 1.95 2.92M8.56 20.31a9 9 0 0 0 3.44 .69M15.44 20.31a9 9 0 0 0 2.92-1.95M20.31 15.44a9 9 0 0 0 .69-3.44M20.31 8.56a9 9 0 0 0-1.95-2.92M15.44 3.69a9 9 0 0 0-3.44-.69';

/** The marks of the assets, and the picture of each icon from when its component is made. */
const pictures = new Map(Object.entries(assetPictures));

export function getPictureName(iconName: string, colorTheme: string): string {
  const prefix = colorTheme.includes('pro-fe') ? PRO_PREFIX : PREFIX;
  return `${prefix}${iconName}`.toLowerCase();
}

const keyOf = (pictureName: string) => pictureName.replace(/^vds_(pro_)?/, '');

export function addPicture(iconName: string, picture: Picture): void {
  pictures.set(iconName.toLowerCase(), picture);
}

export const hasPicture = (pictureName: string): boolean => pictures.has(keyOf(pictureName));

export function getPicture(pictureName: string): DrawnPicture {
  const isPro = pictureName.startsWith(PRO_PREFIX);
  const picture = pictures.get(keyOf(pictureName)) ?? FALLBACK;
  const [outline, area, lineWidth = LINE_WIDTH] =
    typeof picture === 'string' ? [picture, ''] : picture;
  return { outline, area, lineWidth: isPro ? lineWidth * PRO_LINE_SHARE : lineWidth };
}

// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Passes an array whose second entry holds a disc, a dot and a hook as closed contours; each
 * relative move counts from the previous contour's start, so 12,2 leads to 12,15 and then
 * 13.37,8.33.
 */
export const QuestionMarkCircleFilled = createIconComponent(Stub, 'QuestionMarkCircleFilled', [
  '',
  'M12 2c5.52 0 10 4.48 10 10a10 10 0 0 1-19.99 .32l0-.32 0-.28c.15-5.39 4.57-9.72 10-9.72zm0 13a1 1 0 0 0-.99 .88l-.01 .12 .01 .13a1 1 0 0 0 1.99 0l.01-.12-.01-.13a1 1 0 0 0-.99-.88zm1.37-6.67a2.98 2.98 0 0 0-3.63 .73 1 1 0 0 0 1.44 1.38l.17-.18a.98 .98 0 0 1 1.11-.15 1 1 0 0 1-.34 1.89l-.23 .01a1 1 0 0 0 .11 1.99 3 3 0 0 0 1.37-5.67z',
]);

// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Close scaled to 0.7 about (12, 12): the cross spans 8.4 units instead of 12.
 */
export const CloseSmall = createIconComponent(
  Stub,
  'CloseSmall',
  'M16.2 7.8l-8.4 8.4M7.8 7.8l8.4 8.4',
);

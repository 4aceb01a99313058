// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Passes an array: the first path draws the head, antenna, eyes and smile, and the second repeats
 * just the two eye circles at 9,13 and 15,13, so moving an eye means editing both strings.
 */
export const LogoReddit = createIconComponent(Stub, 'LogoReddit', [
  'M12 8c2.65 0 5.03 .83 6.68 2.14a2.5 2.5 0 0 1 2.33 4.36c0 3.59-4.03 6.5-9 6.5-4.87 0-8.85-2.8-9-6.29l-1-.21a2.5 2.5 0 0 1 2.33-4.36c1.65-1.31 4.03-2.14 6.67-2.14l1 0M12 8l1-5 6 1M18 4a1 1 0 1 0 2 0 1 1 0 1 0-2 0M8.5 13a.5 .5 0 1 0 1 0 .5 .5 0 1 0-1 0M14.5 13a.5 .5 0 1 0 1 0 .5 .5 0 1 0-1 0M10 17c.67 .33 1.33 .5 2 .5s1.33-.17 2-.5',
  'M8.5 13a.5 .5 0 1 0 1 0 .5 .5 0 1 0-1 0M14.5 13a.5 .5 0 1 0 1 0 .5 .5 0 1 0-1 0',
]);

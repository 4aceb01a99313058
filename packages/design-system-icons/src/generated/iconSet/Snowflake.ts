// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Repeats one branched arm six times at 60-degree steps. Arm tips lie 10 units from the centre, so
 * the upper right one is at (20.66,7).
 */
export const Snowflake = createIconComponent(
  Stub,
  'Snowflake',
  'M10 4l2 1 2-1M12 2v6.5l3 1.72M17.93 6.27l.13 2.23 1.87 1.23M20.66 7l-5.63 3.25 .01 3.46M19.93 14.27l-1.87 1.23-.13 2.23M20.66 17l-5.63-3.25-2.99 1.74M14 20l-2-1-2 1M12 22v-6.5l-3-1.72M6.07 17.73l-.13-2.23-1.87-1.23M3.34 17l5.63-3.25-.01-3.46M4.07 9.73l1.87-1.23 .13-2.23M3.34 7l5.63 3.25 2.99-1.74',
);

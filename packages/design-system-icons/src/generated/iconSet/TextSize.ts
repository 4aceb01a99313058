// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Sets a large T beside a small one, both standing on y = 19.
 */
export const TextSize = createIconComponent(
  Stub,
  'TextSize',
  'M3 7v-2h13v2M10 5v14M12 19h-4M15 13v-1h6v1M18 12v7M17 19h2',
);

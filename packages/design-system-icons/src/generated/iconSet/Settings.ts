// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Traces an eight-lobed gear around a 3-unit hub. The rim uses relative steps, so changing one
 * shifts every later rim point; the hub stays put because it starts with an absolute M.
 */
export const Settings = createIconComponent(
  Stub,
  'Settings',
  'M10.33 4.32c.43-1.76 2.92-1.76 3.35 0a1.72 1.72 0 0 0 2.57 1.07c1.54-.94 3.31 .83 2.37 2.37a1.72 1.72 0 0 0 1.07 2.57c1.76 .43 1.76 2.92 0 3.35a1.72 1.72 0 0 0-1.07 2.57c.94 1.54-.83 3.31-2.37 2.37a1.72 1.72 0 0 0-2.57 1.07c-.43 1.76-2.92 1.76-3.35 0a1.72 1.72 0 0 0-2.57-1.07c-1.54 .94-3.31-.83-2.37-2.37a1.72 1.72 0 0 0-1.06-2.57c-1.76-.43-1.76-2.92 0-3.35a1.72 1.72 0 0 0 1.07-2.57c-.94-1.54 .83-3.31 2.37-2.37 1 .61 2.3 .07 2.57-1.06M9 12a3 3 0 1 0 6 0 3 3 0 0 0-6 0',
);

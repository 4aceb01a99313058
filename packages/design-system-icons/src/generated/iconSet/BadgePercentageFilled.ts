// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The outline runs clockwise, while the two dots and the slanted bar run the other way, so SVG's
 * default fill rule cuts them out as holes. Each of them starts with a relative move, so changing
 * an earlier end point shifts all that follow.
 */
export const BadgePercentageFilled = createIconComponent(Stub, 'BadgePercentageFilled', [
  '',
  'M12.01 2.01c.85 0 1.67 .34 2.27 .94l.7 .7a1.2 1.2 0 0 0 .85 .35h1a3.2 3.2 0 0 1 3.2 3.2v1c0 .32 .13 .62 .35 .84l.7 .7a3.2 3.2 0 0 1 0 4.54l-.7 .7a1.2 1.2 0 0 0-.35 .85v1a3.2 3.2 0 0 1-3.2 3.2h-1a1.2 1.2 0 0 0-.84 .35l-.7 .7a3.2 3.2 0 0 1-4.54 0l-.7-.7a1.2 1.2 0 0 0-.84-.35h-1a3.2 3.2 0 0 1-3.2-3.2v-1a1.2 1.2 0 0 0-.35-.84l-.7-.7a3.2 3.2 0 0 1 0-4.54l.7-.7a1.2 1.2 0 0 0 .35-.84v-1l.01-.18a3.2 3.2 0 0 1 3.2-3.02h1a1.2 1.2 0 0 0 .84-.35l.7-.7a3.2 3.2 0 0 1 2.27-.94m2.49 10.99a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3m1.21-4.71a1 1 0 0 0-1.41 0l-6 6a1 1 0 0 0 1.41 1.41l6-6a1 1 0 0 0 0-1.41m-6.21-.29a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3',
]);

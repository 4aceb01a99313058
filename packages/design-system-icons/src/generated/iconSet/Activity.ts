// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Activity = createIconComponent(Stub, 'Activity', 'M3 12h4l3 8 4-16 3 8h4');

// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const LineChart = createIconComponent(Stub, 'LineChart', 'M3 17l5.5-6.5l4.5 4l8-9');

// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Info = createIconComponent(Stub, 'Info', 'M12 6.5h.01M10 11h2v6.5M9.5 17.5h5');

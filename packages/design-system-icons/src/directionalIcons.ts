import { isRightToLeft } from '@frontend/design-system-core';
import { createRTLMirroredIcon } from './createRTLMirroredIcon';
import * as icons from './generated/iconSet';

// Read once: the layout direction of the app only changes with a restart.
const isMirrored = isRightToLeft();

export const ArrowBackward = isMirrored ? icons.ArrowRight : icons.ArrowLeft;
export const ArrowForward = isMirrored ? icons.ArrowLeft : icons.ArrowRight;
export const ChevronBackward = isMirrored ? icons.ChevronRight : icons.ChevronLeft;
export const ChevronForward = isMirrored ? icons.ChevronLeft : icons.ChevronRight;
export const ChevronForwardSmall = isMirrored ? icons.ChevronLeftSmall : icons.ChevronRightSmall;
export const LogOut = createRTLMirroredIcon(icons.LogOut);

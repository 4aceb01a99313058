/*
 * Names icons by reading direction instead of by left and right. Arrows and chevrons pick one of
 * two opposite drawings when the module loads, so in a right-to-left app ArrowBackward is
 * ArrowRight; LogOut has its single drawing flipped at render instead.
 */
import { isRightToLeft } from '@frontend/design-system-core';
import { createRTLMirroredIcon } from './createRTLMirroredIcon';
import {
  ArrowLeft,
  ArrowRight,
  ChevronLeft,
  ChevronLeftSmall,
  ChevronRight,
  ChevronRightSmall,
  LogOut as PlainLogOut,
} from './generated/iconSet';

// Read once: the layout direction of the app only changes with a restart.
const isMirrored = isRightToLeft();

export const ArrowBackward = isMirrored ? ArrowRight : ArrowLeft;
export const ArrowForward = isMirrored ? ArrowLeft : ArrowRight;
export const ChevronBackward = isMirrored ? ChevronRight : ChevronLeft;
export const ChevronForward = isMirrored ? ChevronLeft : ChevronRight;
export const ChevronForwardSmall = isMirrored ? ChevronLeftSmall : ChevronRightSmall;
export const LogOut = createRTLMirroredIcon(PlainLogOut);

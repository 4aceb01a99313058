/*
 * Sets the height and icon size that discover cards share.
 */
import { ICON_SIZE } from '@frontend/design-system-core';

export const DISCOVERABILITY_CARD_HEIGHT = 60;
export const DISCOVERABILITY_CARD_ICON_SIZE = ICON_SIZE.sm;

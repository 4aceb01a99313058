/*
 * Fits the card to the window: 375 gives 295, 400 gives 300.
 */
import { useAppDimensions } from '@frontend/design-system-core';

const LARGEST = 300;
const MARGINS = 80;

export const useCardWidth = (): number => Math.min(LARGEST, useAppDimensions().width - MARGINS);

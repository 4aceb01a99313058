/*
 * Tells whether the current theme includes "trade", which decides the nav bar's icon tone.
 */
import { useTheme } from '@frontend/design-system-core';

export const useIsTradeTheme = (): boolean => useTheme().includes('trade');

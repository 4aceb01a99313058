import type { SpacingStep } from '@frontend/design-system-core';
import { createContext } from 'react';

/** The spacing step between a sheet's edges and its content. */
export const BOTTOM_SHEET_SPACING: SpacingStep = 6;

/** True inside a sheet. */
export const BottomSheetContext = createContext(false);

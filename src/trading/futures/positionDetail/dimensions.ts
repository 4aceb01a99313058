import { isScreenNarrow, WINDOW_HEIGHT } from '@frontend/design-system-core';

export const CHART_HEIGHT = WINDOW_HEIGHT * (isScreenNarrow ? 0.25 : 0.35);
export const HEADER_HEIGHT = 64;

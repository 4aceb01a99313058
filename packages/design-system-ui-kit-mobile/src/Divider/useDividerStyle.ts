import { readColor, readPoints, useTheme } from '@frontend/design-system-core';

export const useDividerStyle = () => ({
  backgroundColor: readColor('divider', useTheme(), 'DEFAULT'),
  /** Between the line and its label. */
  labelMargin: readPoints('divider', 'spacing', 'DEFAULT'),
});

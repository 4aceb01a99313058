import { useIsDarkTheme } from '@frontend/design-system-core';
import type { GradientViewProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactElement } from 'react';

export type GradientProps = Pick<GradientViewProps, 'colors' | 'locations' | 'start' | 'end'>;

export interface GradientMaskedTextProps {
  /** Whose shape is filled, typically a text. */
  maskElement: ReactElement;
  /** Gives the gradient its size, where that differs from the shape's. */
  contentElement?: ReactElement;
  gradientProps?: GradientProps;
}

export const DEFAULT_GRADIENT: GradientProps = {
  colors: ['rgba(95, 94, 140, 0)', 'rgba(95, 94, 140, 0.5)', 'rgba(95, 94, 140, 0.5)'],
  locations: [0, 0.5, 1],
  start: { x: 0, y: 0.5 },
  end: { x: 1, y: 0.5 },
};

/** What shows through the translucent parts of the gradient. */
export const useGradientBackdrop = () => (useIsDarkTheme() ? '#FFFFFF' : '#000000');

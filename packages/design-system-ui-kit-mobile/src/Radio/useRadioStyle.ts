/*
 * Turns a radio's size, emphasis and state into measures, text types and theme colours. The table
 * holds what depends on size alone; the hook adds the rest.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import type { MarkSize } from '../Checkbox/LabelledMark';

const SIZES = {
  sm: { buttonSize: 16, selectionDotSize: 6, contentGap: 4, high: 'label3', low: 'body3' },
  md: { buttonSize: 16, selectionDotSize: 6, contentGap: 4, high: 'label2', low: 'body2' },
  lg: { buttonSize: 20, selectionDotSize: 6, contentGap: 5, high: 'label2', low: 'body2' },
  xl: { buttonSize: 24, selectionDotSize: 10, contentGap: 5, high: 'label1', low: 'body1' },
} as const;

/** `contentGap` is a spacing step; the other measures are points. */
export function useRadioStyle({
  selected,
  emphasis,
  size,
  error,
}: {
  selected: boolean;
  emphasis: 'high' | 'low';
  size: MarkSize;
  error?: boolean;
}) {
  const theme = useTheme();
  // `high` and `low` are held back from the result, which offers the chosen one as `labelType`.
  // For `md` with low emphasis, label and description are both `body2`.
  const { high, low, ...measures } = SIZES[size];
  // Forms the colour's key: selected with an error reads `checked-error`.
  const state = selected ? 'checked' : 'unchecked';
  return {
    ...measures,
    backgroundColor: readColor('radio', theme, error ? `${state}-error` : state),
    selectionDotColor: readColor('radio', theme, 'content-icon'),
    labelType: emphasis === 'high' ? high : low,
    descriptionType: low,
    buttonOffset: size === 'md' ? Foundation.spacing[1] : 0,
  };
}

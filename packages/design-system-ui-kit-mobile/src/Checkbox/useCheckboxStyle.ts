/*
 * Turns a checkbox's size, emphasis and the presence of texts into the look that `Checkbox` reads
 * and passes on to `LabelledMark`. Colours follow the current theme, while measures depend on the
 * size alone or on size and texts together.
 */
import { readColor, readPoints, type TextType, useTheme } from '@frontend/design-system-core';
import type { MarkSize } from './LabelledMark';

const TEXT_TYPES: Record<MarkSize, Record<'high' | 'low' | 'description', TextType>> = {
  sm: { high: 'label3', low: 'body3', description: 'body3' },
  md: { high: 'label2', low: 'body2', description: 'body3' },
  lg: { high: 'label2', low: 'body2', description: 'body2' },
  xl: { high: 'label1', low: 'body1', description: 'body2' },
};

/**
 * Beside a text the box is one size smaller: `lg` takes the icon size of `md`. `sm` has nothing
 * below it and stays.
 */
const NEXT_SMALLER = { sm: 'sm', md: 'sm', lg: 'md', xl: 'lg' } as const;

export function useCheckboxStyle({
  emphasis,
  hasLabel,
  size,
}: {
  emphasis: 'high' | 'low';
  hasLabel: boolean;
  size: MarkSize;
}) {
  const theme = useTheme();
  // `xl` shares the measures of `lg` and differs only in its text types.
  const key = size === 'xl' ? 'lg' : size;
  // `Checkbox` builds the names of the background colours from state and mood, so renaming one
  // here means changing that template too.
  return {
    uncheckedBackgroundColor: readColor('checkbox', theme, 'unchecked'),
    uncheckedErrorBackgroundColor: readColor('checkbox', theme, 'unchecked-error'),
    uncheckedHoverBackgroundColor: readColor('checkbox', theme, 'unchecked-hover'),
    checkedBackgroundColor: readColor('checkbox', theme, 'checked'),
    checkedErrorBackgroundColor: readColor('checkbox', theme, 'checked-error'),
    checkedHoverBackgroundColor: readColor('checkbox', theme, 'checked-hover'),
    borderRadius: readPoints('checkbox', 'shape', key === 'lg' ? 'lg' : 'sm'),
    gap: readPoints('checkbox', 'spacing', `${key}/gap`),
    labelType: TEXT_TYPES[size][emphasis],
    labelColor: readColor('checkbox', theme, 'content-label'),
    descriptionType: TEXT_TYPES[size].description,
    descriptionColor: readColor('checkbox', theme, 'content-description'),
    iconSize: readPoints('checkbox', 'spacing', `${hasLabel ? NEXT_SMALLER[size] : key}/icon-size`),
    iconColor: readColor('checkbox', theme, 'content-icon'),
    iconMargin: size === 'md' && hasLabel ? 2 : undefined,
  };
}

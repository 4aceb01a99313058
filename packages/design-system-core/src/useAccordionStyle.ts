import { useTheme } from './themeContexts';
import { readColor, readPoints, type TextType } from './tokens';

export type AccordionSize = 'sm' | 'md' | 'lg' | 'xl';

const TEXT_TYPES: Record<AccordionSize, TextType> = {
  sm: 'label3',
  md: 'body2',
  lg: 'body1',
  xl: 'editorial4',
};

export function useAccordionStyle({ size }: { size: AccordionSize }) {
  const theme = useTheme();
  const key = size === 'xl' ? 'lg' : size;
  return {
    dividerColor: readColor('accordion', theme, 'border'),
    iconColor: readColor('accordion', theme, 'content-icon'),
    iconHoverColor: readColor('accordion', theme, 'content-icon-hover'),
    textColor: readColor('accordion', theme, 'content-text'),
    textHoverColor: readColor('accordion', theme, 'content-text-hover'),
    gap: readPoints('accordion', 'spacing', `${key}/icon-gap`),
    iconSize: readPoints('accordion', 'spacing', `${key}/icon-size`),
    padding: readPoints('accordion', 'spacing', `${key}/padding`),
    textType: TEXT_TYPES[size],
  };
}

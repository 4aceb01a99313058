import {
  readColor,
  readPoints,
  type TextType,
  useTheme,
  vdsVariables,
  withOpacity,
} from '@frontend/design-system-core';
import { useContainerBackgroundColor } from '../Container';
import { useBorderStyle } from '../DropdownButton/useDropdownButtonStyle';
import { type GroupPosition, useControlPadding } from '../primitives';
import { useOutlineColor } from '../Screen/useOutlineColor';

export type TextInputSize = 'sm' | 'md' | 'lg' | 'xl' | 'xxl';
export type TextInputVariant = 'default' | 'on-background' | 'ghost';

const TEXT_TYPES: Record<TextInputSize, { text: TextType; label: TextType }> = {
  sm: { text: 'body2', label: 'body4' },
  md: { text: 'body2', label: 'body4' },
  lg: { text: 'body1', label: 'body4' },
  xl: { text: 'body1', label: 'body4' },
  xxl: { text: 'body1', label: 'body3' },
};

/** The ground and measures of a field, which fit those of a dropdown button of the same size. */
export function useTextInputStyle({
  size,
  variant,
  groupPosition,
  horizontalGroupPosition,
}: {
  size: TextInputSize;
  variant: TextInputVariant;
  groupPosition?: GroupPosition;
  horizontalGroupPosition?: GroupPosition;
}) {
  const theme = useTheme();
  const hoverColor = readColor('dropdown-button', theme, 'hover');
  const restingColors = {
    default: readColor('dropdown-button', theme, 'DEFAULT'),
    'on-background': useContainerBackgroundColor(),
    // Not "transparent", a transparent black that would darken the way to the hover colour.
    ghost: withOpacity(hoverColor, 0),
  };
  return {
    backgroundColor: restingColors[variant],
    hoverColor,
    corners: useBorderStyle({ groupPosition, horizontalGroupPosition, size }),
    gap: readPoints('dropdown-button', 'spacing', `${size}/gap`),
    paddingHorizontal: readPoints('dropdown-button', 'spacing', `${size}/horizontal`),
    paddingVertical: useControlPadding(
      readPoints('dropdown-button', 'spacing', `${size}/vertical`),
    ),
    types: TEXT_TYPES[size],
  };
}

/** The outline tells what is going on in the field. */
export function useTextInputColors({
  variant,
  error,
  isFocused,
}: {
  variant: TextInputVariant;
  error: boolean;
  isFocused: boolean;
}) {
  const theme = useTheme();
  const { brand, negative, neutral, primary } = vdsVariables['TYPE&ICONS'][theme].color;
  const outlineColor = useOutlineColor();
  const restingBorder = variant === 'on-background' ? outlineColor : 'transparent';
  return {
    border: {
      borderColor: error ? negative : isFocused ? brand : restingBorder,
      borderWidth: isFocused ? 2 : 1,
    },
    caretColor: brand,
    labelColor: error ? negative : neutral,
    placeholderColor: neutral,
    textColor: primary,
  };
}

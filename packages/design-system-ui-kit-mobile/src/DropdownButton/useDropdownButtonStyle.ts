/*
 * Works out colours, measures and corners for the dropdown buttons from the theme and the design
 * variables. The base look carries resting and hover colours side by side; the trigger's look
 * builds on it and settles each pair into one final colour. Corners have a hook of their own, as
 * they depend on the size and the place in a group, not on emphasis or state.
 */
import {
  type ButtonSize,
  type Emphasis,
  Foundation,
  parsePoints,
  readColor,
  readPoints,
  useShapeThemeRaw,
  useTextThemeRaw,
  useTheme,
  vdsVariables,
} from '@frontend/design-system-core';
import type { ViewStyle } from 'react-native';
import { type GroupPosition, groupedCorners, useControlPadding } from '../primitives';

/**
 * These sizes have an icon size of their own for buttons without emphasis.
 */
const hasBareIconSize = (size: ButtonSize) => size === 'sm' || size === 'md' || size === 'lg';

/**
 * Bare buttons share one gap and padding whatever their size, so the size matters only to the
 * icon. A bare `md` reads `emphasis:none/gap` and `emphasis:none/md-icon-size`, while a bare `xl`
 * reads the same gap but `xl/icon-size`.
 */
function useMeasures(size: ButtonSize, isBare: boolean) {
  const key = isBare ? 'emphasis:none' : size;
  return {
    gap: readPoints('dropdown-button', 'spacing', `${key}/gap`),
    paddingHorizontal: readPoints('dropdown-button', 'spacing', `${key}/horizontal`),
    paddingVertical: useControlPadding(readPoints('dropdown-button', 'spacing', `${key}/vertical`)),
    iconSize: readPoints(
      'dropdown-button',
      'spacing',
      isBare && hasBareIconSize(size) ? `emphasis:none/${size}-icon-size` : `${size}/icon-size`,
    ),
  };
}

interface Look {
  emphasis: Emphasis;
  size: ButtonSize;
}

/** The look of `BaseDropdownButton`. */
export function useDropdownButtonStyle({ emphasis, size }: Look) {
  const theme = useTheme();
  return {
    ...useMeasures(size, emphasis === 'none'),
    backgroundColor: readColor('dropdown-button', theme, 'DEFAULT'),
    hoverBackgroundColor: readColor('dropdown-button', theme, 'hover'),
    placeholderColor: readColor('dropdown-button', theme, 'content-placeholder'),
    hoverPlaceholderColor: readColor('dropdown-button', theme, 'content-placeholder-hover'),
    iconColor: readColor('dropdown-button', theme, 'content-icon'),
    hoverIconColor: readColor('dropdown-button', theme, 'content-icon-hover'),
    textColor: readColor('dropdown-button', theme, 'content-text'),
    textType: vdsVariables.button[useTextThemeRaw()].font[size].horizontal,
    iconMargin: size === 'xl' || size === 'xxl' ? 1 : undefined,
  };
}

/** The look of `DropdownButtonTrigger`, which goes without a ground only in the middle sizes. */
export function useDropdownButtonStyles({
  active = false,
  emphasis,
  selected,
  size,
}: Look & { active?: boolean; selected: boolean }) {
  // Emphasis `none` alone isn't enough: at `xl` the trigger is drawn as `medium`, with a ground
  // and the padding of its size.
  const isBare = emphasis === 'none' && hasBareIconSize(size);
  const look = useDropdownButtonStyle({ emphasis: isBare ? 'none' : 'medium', size });
  // A pressed or open trigger borrows the hover colours.
  const ground = active ? look.hoverBackgroundColor : look.backgroundColor;
  const placeholderColor = active ? look.hoverPlaceholderColor : look.placeholderColor;
  // A bare ground stays transparent while active, so only the icon and the placeholder show the
  // change. The text of a selected value keeps one colour in both states.
  return {
    ...useMeasures(size, isBare),
    backgroundColor: isBare ? 'transparent' : ground,
    iconColor: active ? look.hoverIconColor : look.iconColor,
    textColor: selected ? look.textColor : placeholderColor,
    textType: look.textType,
  };
}

export function useBorderStyle({
  groupPosition,
  horizontalGroupPosition,
  size,
}: {
  groupPosition?: GroupPosition;
  horizontalGroupPosition?: GroupPosition;
  size: ButtonSize;
}): ViewStyle {
  // Only the place in a column counts here, not the one in a row. The first and last field go
  // without the continuous curve; single, middle and ungrouped ones have it.
  const isEnd = groupPosition === 'first' || groupPosition === 'last';
  return {
    ...groupedCorners({
      vertical: groupPosition,
      horizontal: horizontalGroupPosition,
      outer: parsePoints(vdsVariables['dropdown-button'][useShapeThemeRaw()].shape[size]),
      inner: Foundation.borderRadius[2],
    }),
    ...(!isEnd && { borderCurve: 'continuous' }),
  };
}

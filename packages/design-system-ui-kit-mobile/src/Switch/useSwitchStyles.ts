import { useCoreColors, useIsDarkTheme } from '@frontend/design-system-core';

/** `scale`, `top` and `right` fit a switch of the phone's own size into the box. */
const SIZES = {
  sm: { width: 24, height: 16, scale: 0.59, top: -6, right: -14 },
  lg: { width: 44, height: 24, scale: 0.88, top: -2, right: -4 },
};

export type SwitchSize = keyof typeof SIZES;

export function useSwitchStyles({ selected, size }: { selected: boolean; size: SwitchSize }) {
  const { grey, white } = useCoreColors();
  const restingThumb = useIsDarkTheme() ? grey[500] : white.pure;
  return {
    ...SIZES[size],
    thumbColor: selected ? grey[100] : restingThumb,
    trackColor: grey['opacity-32'],
  };
}

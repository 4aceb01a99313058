import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { Foundation } from './foundation';
import { useTextColor } from './textStyle';
import { ICON_SIZE } from './useSize';
import { type SpacingProps, useSpacingStyle } from './useSpacingStyle';

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
const OVERLAP = 0.25;

/** The look of two asset icons side by side, the second one over the first or after an arrow. */
export function useAssetConversionStyles<Props extends SpacingProps>({
  iconSize,
  spacingProps,
}: {
  /** In layout points. */
  iconSize: number;
  spacingProps: Props;
}) {
  const { spacingStyle, restProps } = useSpacingStyle(spacingProps);
  const convertIconColor = useTextColor({ tone: 'primary' });
  const borderWidth = iconSize > ICON_SIZE.xs ? 3 : 2;

  const rowStyles = useMemo(
    () => ({
      containerStyle: [row, spacingStyle],
      arrowContainerStyle: [row, { gap: Foundation.spacing[3] }, spacingStyle],
    }),
    [spacingStyle],
  );
  const borderStyle = useMemo(
    () => ({
      borderColor: convertIconColor,
      borderWidth,
      borderRadius: iconSize / 2 + borderWidth,
    }),
    [convertIconColor, borderWidth, iconSize],
  );
  const secondIconStyle = useMemo(() => ({ marginLeft: -iconSize * OVERLAP }), [iconSize]);

  return { ...rowStyles, borderStyle, secondIconStyle, convertIconColor, restProps };
}

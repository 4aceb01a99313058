import type { SpacingStyle } from '@frontend/design-system-core';
import type { ViewStyle } from 'react-native';

export const MIN_TOUCH_TARGET = 44;

const missing = (length: number) => Math.max(0, (MIN_TOUCH_TARGET - length) / 2);

/**
 * Makes a small control's touchable frame at least 44 points without moving its neighbours: the
 * frame's padding is taken back by its margins, to which the control's own margins are added.
 */
export function touchTargetStyle(
  margins: SpacingStyle,
  { width = MIN_TOUCH_TARGET, height }: { width?: number; height: number },
): ViewStyle {
  const horizontal = missing(width);
  const vertical = missing(height);
  const { marginTop = 0, marginBottom = 0, marginLeft = 0, marginRight = 0 } = margins;
  return {
    ...margins,
    ...(vertical > 0 && {
      paddingVertical: vertical,
      marginTop: marginTop - vertical,
      marginBottom: marginBottom - vertical,
    }),
    ...(horizontal > 0 && {
      paddingHorizontal: horizontal,
      marginLeft: marginLeft - horizontal,
      marginRight: marginRight - horizontal,
    }),
  };
}

/*
 * Reduces the tones to two sets of colours: `negative` gets a filled box without a visible border,
 * and the others get the colour of the screen with a grey outline.
 */
import { Foundation, readColor, useColorTheme } from '@frontend/design-system-core';
import { useScreenBackgroundColor } from '../../Screen/useScreenBackgroundColor';
import type { NotificationTone } from '../useNotificationColors';

/** The flat notification knows two looks: an alert, and anything else. */
export function useNotificationColors({ tone }: { tone: NotificationTone }) {
  const theme = useColorTheme();
  const screenColor = useScreenBackgroundColor();
  const isAlert = tone === 'negative';
  // `negative` reads `content-negative-low`; `warning`, `info` and the rest read
  // `content-neutral-low`.
  const contentColor = readColor('badge', theme, `content-${isAlert ? tone : 'neutral'}-low`);
  return {
    titleColor: contentColor,
    textColor: contentColor,
    backgroundColor: isAlert ? readColor('notification', theme, 'negative') : screenColor,
    borderColor: isAlert ? Foundation.color.transparent : Foundation.color.grey['opacity-24'],
  };
}

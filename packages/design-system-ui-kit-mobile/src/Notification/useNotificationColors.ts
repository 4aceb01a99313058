/*
 * Builds the names of the colours from the tone: `info` reads `info`, `info-hover`,
 * `content-title-info` and `content-text-info`. Only `absoluteBackgroundColor` ignores the tone
 * and follows the container, so a new tone needs all four names.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { useContainerBackgroundColor } from '../Container';

export type NotificationTone = 'negative' | 'warning' | 'neutral' | 'info' | 'primary' | 'positive';

export function useNotificationColors({ tone }: { tone: NotificationTone }) {
  const theme = useTheme();
  return {
    backgroundColor: readColor('notification', theme, tone),
    absoluteBackgroundColor: useContainerBackgroundColor(),
    activeBackgroundColor: readColor('notification', theme, `${tone}-hover`),
    titleColor: readColor('notification', theme, `content-title-${tone}`),
    textColor: readColor('notification', theme, `content-text-${tone}`),
  };
}

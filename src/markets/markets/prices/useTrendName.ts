import type { Tone } from '@frontend/design-system-core';
import type { ViewProps } from 'react-native';
import { useTranslation } from '../texts';

/** Names an arrow for those who see neither it nor its colour. */
export function useTrendName(trend: Tone): ViewProps {
  const { t } = useTranslation();
  if (trend !== 'positive' && trend !== 'negative') return { 'aria-hidden': true };
  return { accessible: true, 'aria-label': t(`ASSETS.TREND.${trend}`), role: 'img' };
}

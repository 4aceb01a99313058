/*
 * Shows a short label as a small badge, neutral unless told otherwise.
 */
import { Badge } from '@frontend/design-system-ui-kit-mobile';
import type { MetricTone } from './labels';

export const MetricChip = ({ label, tone = 'neutral' }: { label: string; tone?: MetricTone }) => (
  <Badge emphasis="low" size="sm" text={label} tone={tone} />
);

/*
 * Writes the time left until a given moment, either as bare text or in a badge. Both take their
 * text from useTimeLeft, which reads the countdown and gives undefined once the total is zero
 * seconds, so each of them disappears at the end without help from its caller.
 */
import { Badge } from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings } from '@frontend/formatting-core';
import { formatClock, formatDuration } from '@frontend/formatting-core/duration';
import { useCountdown } from '@frontend/hooks';
import { useTranslation } from '../texts';

/**
 * The timestamp is the moment at which the countdown ends, not its length.
 */
interface DurationRemainingProps {
  /** In milliseconds. */
  timestamp: number;
  format?: 'x-left' | 'mm:ss';
}

function useTimeLeft({ timestamp, format = 'x-left' }: DurationRemainingProps) {
  const { t } = useTranslation();
  const { language } = useFormattingSettings();
  const left = useCountdown(timestamp);
  if (left.totalSeconds === 0) return undefined;
  if (format === 'mm:ss') return formatClock(left);
  // At most two units are written: 2 days, 59 minutes and 59 seconds read as 2 days 59 minutes.
  return t('WITHDRAWALS.HOLDS.HOLD_EXPIRY', { duration: formatDuration(left, 2, language) });
}

/** A piece of a text. */
export const DurationRemaining = (props: DurationRemainingProps) => useTimeLeft(props);

/** Goes away with the time, rather than stay as an empty badge. */
export function CountdownBadge({
  countdownTill,
  format,
}: { countdownTill: Date } & Pick<DurationRemainingProps, 'format'>) {
  const text = useTimeLeft({ timestamp: countdownTill.getTime(), format });
  return text && <Badge alignSelf="start" emphasis="low" size="sm" text={text} tone="primary" />;
}

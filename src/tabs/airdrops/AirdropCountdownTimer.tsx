/*
 * Draws the time left until an instant as four columns, each with a number above its unit.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useCountdown } from '@frontend/hooks';
import { useTranslation } from './texts';

interface CountdownTimerProps {
  /**
   * An instant in milliseconds since the epoch, as `Date.getTime()` gives it, not a length of
   * time.
   */
  endTimeMs: number;
  isLoading?: boolean;
}

export function AirdropCountdownTimer({ endTimeMs, isLoading }: CountdownTimerProps) {
  const { t } = useTranslation();
  const { days, hours, minutes, seconds } = useCountdown(endTimeMs);
  // Numbers are padded to two digits, so 4 days read as `04`. The unit's text is also the key of
  // its column, so the four translations have to differ.
  const parts = [
    [days, t('AIRDROP.COUNTDOWN.DAYS')],
    [hours, t('AIRDROP.COUNTDOWN.HOURS')],
    [minutes, t('AIRDROP.COUNTDOWN.MINUTES')],
    [seconds, t('AIRDROP.COUNTDOWN.SECONDS')],
  ] as const;
  return (
    <Layout accessible horizontal justify="between" role="timer">
      {parts.map(([value, unit]) => (
        <Layout key={unit} align="center" flex>
          <Text skeleton={isLoading} skeletonWidth={32} type="heading3">
            {String(value).padStart(2, '0')}
          </Text>
          <Text tone="neutral" type="caption1">
            {unit}
          </Text>
        </Layout>
      ))}
    </Layout>
  );
}

/*
 * Draws the time left as a row of days, hours and minutes. The hook supplies the seconds, which
 * are split into two-digit texts here and dimmed once they reach 0.
 */
import { isPro } from '@frontend/design-system-core';
import { Container, Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { useTranslation } from '../texts';
import { getTimeLeftFromSeconds } from './timeLeft';
import { useRefereeCountdown } from './useRefereeCountdown';

/**
 * A fixed width keeps the columns in place while the digits change.
 */
const CELL_WIDTH = 60;

interface TimeSectionProps {
  label: string;
  value: string;
  textTone: TextProps['tone'];
}

export const TimeSection = ({ label, value, textTone }: TimeSectionProps) => (
  <Layout align="center" style={{ width: CELL_WIDTH }}>
    <Text tone={textTone} type={isPro ? 'editorial3' : 'heading3'}>
      {value}
    </Text>
    <Text tone="neutral" type="caption2">
      {label}
    </Text>
  </Layout>
);

/**
 * The order on screen. Each name is both a key of the split time and the end of a translation key,
 * so the three must match.
 */
const UNITS = ['days', 'hours', 'minutes'] as const;

export const TimeSections = memo(function TimeSections({ secondsLeft }: { secondsLeft: number }) {
  const { t } = useTranslation();
  // For example, 93,784 seconds give '01' day, '02' hours and '03' minutes; the 4 seconds left
  // over aren't shown.
  const timeLeft = getTimeLeftFromSeconds(secondsLeft);
  return (
    <Layout horizontal justify="center">
      {UNITS.map((unit) => (
        <TimeSection
          key={unit}
          label={t(`refereeScreen.countdown.${unit}`)}
          textTone={secondsLeft > 0 ? 'primary' : 'dimmed'}
          value={timeLeft[unit]}
        />
      ))}
    </Layout>
  );
});

interface RefereeCountdownProps {
  expiryDate: Date | string;
  onExpired: () => void;
}

/** How long the customer still has for the steps of the plan. */
export const RefereeCountdown = ({ expiryDate, onExpired }: RefereeCountdownProps) => (
  <Layout align="center">
    <Container elevation="2">
      <TimeSections secondsLeft={useRefereeCountdown(expiryDate, onExpired)} />
    </Container>
  </Layout>
);

/*
 * Shows at most one line about where an order stands: that it is being placed or confirmed, or
 * else the seconds for which its price still holds. The placement's status decides first, so a
 * running order hides the countdown.
 */
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { useCountdown } from '@frontend/hooks';
import { Trans, useTranslation } from './texts';
import type { OrderPlacement } from './useOrderPlacement';

/** No price holds for longer: a device whose clock is that far off shows no countdown. */
const LONGEST_HOLD_SECONDS = 120;

const Line = (props: Pick<TextProps, 'accessibilityRole' | 'children'>) => (
  <Text textAlign="center" tone="neutral" type="body3" {...props} />
);

/** Only for show: the backend says when a price has expired. */
export function PriceHold({ expiresAt }: { expiresAt: number }) {
  // `expiresAt` is multiplied by 1000 because the countdown takes milliseconds: 1,700,000,000
  // becomes 1,700,000,000,000.
  const { totalSeconds: seconds } = useCountdown(expiresAt * 1000);
  // With 120 seconds left the line still shows; with 121 or 0 it doesn't.
  if (seconds === 0 || seconds > LONGEST_HOLD_SECONDS) return null;
  return (
    <Line>
      <Trans
        components={{ time: <Text tone="primary" type="label3" /> }}
        i18nKey="PTL.CONFIRM.PRICE_HOLDS"
        values={{ seconds }}
      />
    </Line>
  );
}

export function OrderProgress({
  placement,
  isEstimate,
}: {
  placement: OrderPlacement;
  isEstimate: boolean;
}) {
  const { t } = useTranslation();
  const { state, quote, isExpired } = placement;
  if (state.status === 'submitting' || state.status === 'confirming') {
    const step = state.status === 'submitting' ? 'PLACING' : 'CONFIRMING';
    return <Line accessibilityRole="alert">{t(`PTL.CONFIRM.${step}`)}</Line>;
  }
  // A missing quote, or one without an expiry, counts nothing down either.
  if (isEstimate || isExpired || !quote?.expires_at || state.status === 'succeeded') return null;
  return <PriceHold expiresAt={quote.expires_at} />;
}

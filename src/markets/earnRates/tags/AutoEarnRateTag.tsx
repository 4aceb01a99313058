/*
 * Draws a small badge with the range that an asset's strategies pay, looked up under a key such as
 * "BTC_currency". While there is no range it draws nothing.
 */
import { useTap } from '@frontend/app-core';
import { Badge } from '@frontend/design-system-ui-kit-mobile';
import { assetEarnStrategyRange$ } from '../earnObservables';
import { useFormatRate } from '../rates/useFormatRate';
import { useIsAprToApyEnabled } from '../useIsAprToApyEnabled';

/** What an asset earns by itself, whatever else it could earn. */
export function AutoEarnRateTag({ asset }: { asset: string }) {
  const range = useTap(assetEarnStrategyRange$(`${asset}_currency`));
  const formatRate = useFormatRate();
  // Handed to the formatter along with the range, so that figure and label come from one call.
  const type = useIsAprToApyEnabled() ? 'APY' : 'APR';
  return range ? <Badge size="sm" text={formatRate({ ...range, type })} tone="positive" /> : null;
}

/*
 * Joins a quoted rate, the countdown to its renewal and the margin in one centred caption. A
 * single query gives both the rate and the time it was read: the first feeds the price, the
 * sentence and the margin, the second the moment `CountdownTill` runs towards.
 */
import type { FundingSDKMethod } from '../../../core/types';
import { getFxPrice } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { getFxRateRenewalTime } from '../../data/fxRate/fxRateOptions';
import { useFxRateOfMethod } from '../../data/fxRate/useFxRate';
import { useTranslation } from './amountTexts';
import { CountdownTill } from './CountdownTill';
import { useFormattedFxMargin } from './useFormattedFxMargin';
import { useFxRateText } from './useFxRateText';

/** The quoted rate of a method that converts, and when the next one takes its place. */
export function FxRateCaption({ sdkMethod }: { sdkMethod: FundingSDKMethod }) {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { data: rate, dataUpdatedAt } = useFxRateOfMethod(sdkMethod);
  const price = getFxPrice(sdkMethod.mode, rate);
  const text = useFxRateText({ base: rate?.fx_base, quote: rate?.fx_quote, price });
  const margin = useFormattedFxMargin(rate);
  // Stands after the hooks, which must run in the same order on each render. A rate from USD to
  // USD converts nothing, so it shows no caption.
  if (!rate || !price || rate.fx_base === rate.fx_quote) return null;
  const renewsAt = getFxRateRenewalTime(rate, dataUpdatedAt);
  return (
    <Text textAlign="center" tone="neutral" type="body3">
      {text}
      {renewsAt !== undefined && (
        <>
          {` · ${t('OneFunding.NextFxRate')} `}
          <CountdownTill date={new Date(renewsAt)} />
        </>
      )}
      {margin && `\n${t('OneFunding.FxMargin', { margin })}`}
    </Text>
  );
}

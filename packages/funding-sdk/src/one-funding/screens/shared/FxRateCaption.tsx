import type { FundingSDKMethod } from '../../../core/types';
import {
  formatNumber,
  getFxPrice,
  getNumberLocale,
  normalizeOneFundingAssetName,
} from '../../../core/utils';
import { useFundingSDKContext, useOneFundingDepComponents } from '../../context';
import { getFxRateRenewalTime } from '../../data/fxRate/fxRateOptions';
import { useFxRateOfMethod } from '../../data/fxRate/useFxRate';
import { useTranslation } from './amountTexts';
import { CountdownTill } from './CountdownTill';

/** Below ten units, cents are too coarse for a price. */
const getPlaces = (price: string) => (Number(price) < 10 ? 4 : 2);

/** The quoted rate of a method that converts, and when the next one takes its place. */
export function FxRateCaption({ sdkMethod }: { sdkMethod: FundingSDKMethod }) {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { sdkConfig } = useFundingSDKContext();
  const { data: rate, dataUpdatedAt } = useFxRateOfMethod(sdkMethod);
  const price = getFxPrice(sdkMethod.mode, rate);
  if (!rate || !price || rate.fx_base === rate.fx_quote) return null;
  const renewsAt = getFxRateRenewalTime(rate, dataUpdatedAt);
  return (
    <Text textAlign="center" tone="neutral" type="body3">
      {t('OneFunding.FxRate', {
        base: normalizeOneFundingAssetName(rate.fx_base),
        price: formatNumber(price, {
          decimals: getPlaces(price),
          isFixedDecimals: true,
          locale: getNumberLocale(sdkConfig),
        }),
        asset: normalizeOneFundingAssetName(rate.fx_quote),
      })}
      {renewsAt !== undefined && (
        <>
          {` · ${t('OneFunding.NextFxRate')} `}
          <CountdownTill date={new Date(renewsAt)} />
        </>
      )}
    </Text>
  );
}

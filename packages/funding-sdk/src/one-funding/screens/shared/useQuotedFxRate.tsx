import type { FundingSDKMethod } from '../../../core/types';
import { useOneFundingDepComponents } from '../../context';
import { useFxRateOfMethod } from '../../data/fxRate/useFxRate';
import { useTranslation } from './amountTexts';

/**
 * The rate at which a method that converts would move the money now. The backend refuses one that
 * has expired, whatever this device's clock says.
 */
export function useQuotedFxRate(sdkMethod: FundingSDKMethod | undefined) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const { data: rate, isError, refetch } = useFxRateOfMethod(sdkMethod);
  return {
    fxQuoteId: rate?.fx_quote_id,
    notice: !rate && isError && (
      <Notification
        buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: () => void refetch() }]}
        text={t('OneFunding.NoFxRate')}
        tone="negative"
      />
    ),
  };
}

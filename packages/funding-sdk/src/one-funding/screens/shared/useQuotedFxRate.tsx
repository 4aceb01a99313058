import { useHasPassed } from '@frontend/hooks';
import type { ReactNode } from 'react';
import type { FundingSDKMethod } from '../../../core/types';
import { useOneFundingDepComponents } from '../../data/context';
import { useFxRateOfMethod } from '../../data/fxRate/useFxRate';
import { useTranslation } from './amountTexts';

interface QuotedFxRate {
  /** Missing while there is no rate that can be used. */
  fxQuoteId?: string;
  /** Where the renewal has failed. */
  notice?: ReactNode;
}

/** The rate at which a method that converts would move the money now. */
export function useQuotedFxRate(sdkMethod: FundingSDKMethod | undefined): QuotedFxRate {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const { data: rate, isError, refetch } = useFxRateOfMethod(sdkMethod);
  const expiresAt = rate?.fx_rate_expires_at;
  const hasExpired = useHasPassed(expiresAt ? Date.parse(expiresAt) : undefined);
  if (rate && !hasExpired) return { fxQuoteId: rate.fx_quote_id };
  if (!isError && !hasExpired) return {};
  return {
    notice: (
      <Notification
        buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: () => void refetch() }]}
        text={t('OneFunding.FxRateExpired')}
        tone="negative"
      />
    ),
  };
}

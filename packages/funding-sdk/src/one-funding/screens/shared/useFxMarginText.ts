import { useFormattedPercent } from '@frontend/formatting-core';
import type { FundingFxRate } from '../../../core/types';
import { getFxMargin } from '../../../core/utils';
import { useTranslation } from './amountTexts';

/** What an exchange costs beside any fee; nothing where that isn't known. */
export function useFxMarginText(rate: FundingFxRate | undefined): string | undefined {
  const { t } = useTranslation();
  const share = getFxMargin(rate);
  const margin = useFormattedPercent(share);
  return share === undefined ? undefined : t('OneFunding.FxMargin', { margin });
}

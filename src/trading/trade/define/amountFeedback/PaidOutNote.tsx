import { USDG, useDisplayCurrency } from '../../../../markets/markets';
import { InfoNote } from '../../panels/InfoNote';
import { useTranslation } from '../texts';

/** Of a sale that doesn't bring the currency in which the customer sees values. */
export function PaidOutNote({ currency }: { currency: string | undefined }) {
  const { t } = useTranslation();
  const isExpected = currency === useDisplayCurrency() || currency === USDG;
  if (!currency || isExpected) return null;
  return <InfoNote tone="neutral">{t('PTL.INPUT.INFO.PAID_OUT', { currency })}</InfoNote>;
}

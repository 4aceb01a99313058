/*
 * Splits the fee of a quote into table rows: our own part first, then the membership saving if the
 * quote has a discount, then the processing cost if it is above zero. The quote's `fee` is taken
 * to include its `payment_fee`, so our part is the difference of the two. For an equity, the fees
 * from `useEquityFees` are listed in an alert that opens from the first row.
 */
import type { PtlQuote } from '@frontend/cts-core';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useRootNavigation } from '../../../../base/navigation';
import { useTranslation } from '../texts';
import type { ReviewedOrder } from '../useReviewedOrder';
import { useEquityFees, useFormattedFee } from './fees';
import { TextRow } from './SimpleTableRow';

interface FeeRowProps {
  order: ReviewedOrder;
  quote: PtlQuote;
  fee: NonNullable<PtlQuote['fee']>;
  isApproximate: boolean;
}

/** Our fee, and apart from it what a card or a wallet costs. */
export function FeeRow({ order: { params, isEquity }, quote, fee, isApproximate }: FeeRowProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const processing = new Decimal(quote.payment_fee?.amount ?? 0);
  // A fee of 2.50 with a payment fee of 1.00 leaves 1.50 here. Without a payment fee, the whole
  // fee is ours.
  const own = new Decimal(fee.amount).minus(processing);
  const ownText = useFormattedFee(own.toFixed(), fee.asset);
  const processingText = useFormattedFee(processing.toFixed(), fee.asset);
  // The regulatory parts come unrounded and can be smaller than a cent, hence the six decimals.
  const formatFine = useAssetFormatter(fee.asset, { decimals: 6 });
  // The fee is added back to what is received, so that rates on the proceeds apply to the amount
  // before it: 199 received and a fee of 1 make 200. Until the rates arrive the list is empty, and
  // the alert shows its general text.
  const { data: regulatory = [] } = useEquityFees({
    enabled: isEquity,
    tradeType: params.tradeType,
    spendAmount: quote.spend.amount,
    receiveAmount: Decimal.add(quote.receive.amount, fee.amount).toFixed(),
  });
  const about = isApproximate ? '≈ ' : '';

  function explain() {
    const parts = regulatory.map(([name, part]) => `${name}: ${formatFine(part.fee)}`);
    const body =
      isEquity && parts.length > 0
        ? [t('PTL.CONFIRM.INFO.REGULATORY_FEES'), '', ...parts].join('\n')
        : t('PTL.CONFIRM.INFO.FEE_BODY');
    showAlert({ title: t('PTL.CONFIRM.INFO.FEE'), body });
  }

  const discount = quote.fee_discount;
  // Hooks must run on each render, so without a discount this formats a zero that no row shows.
  const discountText = useFormattedFee(discount?.amount ?? '0', discount?.asset ?? fee.asset);

  return (
    <>
      <TextRow
        label={t('PTL.CONFIRM.INFO.FEE')}
        onExplain={own.isZero() ? undefined : explain}
        value={own.isZero() ? t('PTL.CONFIRM.INFO.NO_FEE') : about + ownText}
      />
      {discount && (
        <TextRow label={t('PTL.CONFIRM.INFO.MEMBERSHIP_SAVING')} value={about + discountText} />
      )}
      {processing.gt(0) && (
        <TextRow
          label={t('PTL.CONFIRM.INFO.PROCESSING_FEE')}
          onExplain={() => navigation.navigate('FeeHolidayInfoSheet')}
          value={about + processingText}
        />
      )}
    </>
  );
}

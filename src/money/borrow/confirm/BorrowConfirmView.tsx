/*
 * Lays out the amount, costs, due date, collateral and terms of a loan that has yet to be asked
 * for. It keeps no state of its own: the figures come in with the entry and its simulation, and
 * the tick on the terms is held by the caller, which hears of each change through a callback.
 * Hooks first gather formatters, the fee wording and the disclosure variant; then the derived
 * figures are worked out, and the rows show them. A figure that isn't known yet reaches its row as
 * undefined instead of as zero, so that a gap is never told as a cost of nothing.
 */
import { useIsDense } from '@frontend/design-system-core';
import {
  Card,
  Checkbox,
  Divider,
  Layout,
  TableRow,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  useFormattingSettings,
  useNumberFormatter,
  usePercentFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { estimateFourHourInterest } from '../amount/amountSteps';
import type { BorrowAmount } from '../amount/BorrowDefineView';
import { getBorrowDisclosureVariant } from '../amount/disclosure';
import type { CollateralAssetChoice } from '../amount/useCollateralAssets';
import { useEnableFirstEeaBorrowCheckbox } from '../borrowExperiments';
import { getDisplayAsset } from '../borrowTypes';
import { resolveLoanDueDate } from '../dueDates';
import { AssetStack } from '../LoanCentre/AssetStack';
import { formatDateMedium } from '../LoanCentre/formats';
import { useLoanAmountFormatter } from '../LoanCentre/useLoanAmountFormatter';
import { useOriginationFeeText } from '../useOriginationFeeText';
import { useTranslation } from './texts';

interface BorrowConfirmViewProps {
  entry: BorrowAmount;
  borrowAsset: string;
  termInDays: number;
  /**
   * Undefined as long as no rate is known for this term; the rate row then gets no value.
   */
  rate: number | undefined;
  collateral: readonly CollateralAssetChoice[];
  /**
   * Matters only for the choice of the disclosure text.
   */
  hasEverBorrowed: boolean;
  acknowledged: boolean;
  onToggleAcknowledged: () => void;
}

/** All that the loan brings and costs, and what the customer accepts with it. */
export function BorrowConfirmView({
  entry,
  borrowAsset,
  termInDays,
  rate,
  collateral,
  hasEverBorrowed,
  acknowledged,
  onToggleAcknowledged,
}: BorrowConfirmViewProps) {
  const { t } = useTranslation();
  const isDense = useIsDense();
  const format = useLoanAmountFormatter(borrowAsset);
  // In whole cents, a small loan's interest would be told a third short, or as nothing.
  const formatInterest = usePriceFormatter(getDisplayAsset(borrowAsset) ?? borrowAsset);
  const formatRate = usePercentFormatter();
  const formatLeverage = useNumberFormatter();
  const { dateFormat } = useFormattingSettings();
  const feeText = useOriginationFeeText();
  // The result becomes the last part of a BORROW_FLOW.DISCLOSURE key, so each variant needs its
  // own text. The flag hook sits inside the argument but still runs on every render, as hooks
  // must; don't move it behind a condition.
  const disclosure = getBorrowDisclosureVariant({
    borrowCurrency: borrowAsset,
    hasEverBorrowed,
    isEeaCheckboxFlagEnabled: useEnableFirstEeaBorrowCheckbox(),
  });
  const { amount, simulation } = entry;
  // The fee is taken out of what is paid out: with an amount of 1000 and a fee of 5, the customer
  // receives 995. A fee of 0 is a known fee and shows the full 1000; only an undefined one leaves
  // the receive row without a value.
  const { costs, maxWithdrawableLoanAmount } = simulation;
  const interest = estimateFourHourInterest(amount, rate);
  // The loan has no start yet, so the present moment is handed over as its start.
  const due = resolveLoanDueDate({
    start_ts: new Date(useNow()).toISOString(),
    period_days: termInDays,
  });
  // The order matters: first the leverage of today, then the one with this loan. Each is rounded
  // to two decimals before it is formatted, so 1.234 goes in as '1.23'. Undefined and 0 pass
  // through unformatted, and as both are falsy, either of them hides the leverage row below.
  const leverage = [simulation.portfolioLeverage, simulation.projectedLeverage].map(
    (value) => value && formatLeverage(value.toFixed(2)),
  );
  // Some rows come and go. Without collateral, its divider goes too. The withdrawable row shows
  // only where the limit is below the amount: 800 of 1000 is told, while a limit of exactly 1000
  // is left out, since it holds nothing back.
  return (
    <Layout gap={isDense ? 3 : 5} spacingVertical={isDense ? 0 : 4}>
      <Layout align="center" gap={1}>
        <Text tone="neutral">{t('BORROW_FLOW.CONFIRM.BORROW')}</Text>
        <Text adjustsFontSizeToFit numberOfLines={1} type={isDense ? 'heading3' : 'heading1'}>
          {format(amount)}
        </Text>
      </Layout>
      <Card paddingSize="none">
        <Layout spacingHorizontal={5} spacingVertical={2}>
          <TableRow.Fact
            label={t('BORROW_FLOW.CONFIRM.RECEIVE', { asset: borrowAsset })}
            value={costs.fee === undefined ? undefined : format(amount - costs.fee)}
          />
          <TableRow.Fact
            label={t('BORROW_FLOW.CONFIRM.FEE', { fee: feeText })}
            value={format(costs.fee)}
          />
          <TableRow.Fact
            label={t('BORROW_FLOW.CONFIRM.RATE')}
            value={rate === undefined ? undefined : formatRate(rate)}
          />
          <TableRow.Fact
            label={t('BORROW_FLOW.CONFIRM.INTEREST')}
            value={interest === undefined ? undefined : formatInterest(interest)}
          />
          <Divider />
          <TableRow.Fact
            label={t('BORROW_FLOW.CONFIRM.DUE')}
            value={due && formatDateMedium(due, dateFormat)}
          />
          <TableRow.Fact label={t('BORROW_FLOW.CONFIRM.TOTAL_COST')} value={format(costs.total)} />
          {collateral.length > 0 && (
            <>
              <Divider />
              <TableRow>
                <TableRow.LeftCell>
                  <TableRow.LeftLabel>{t('BORROW_FLOW.CONFIRM.SECURED_BY')}</TableRow.LeftLabel>
                </TableRow.LeftCell>
                <TableRow.RightCell>
                  <AssetStack
                    assets={collateral.map(({ assetName, assetClass }) => ({
                      asset: assetName,
                      assetClass,
                    }))}
                  />
                </TableRow.RightCell>
              </TableRow>
            </>
          )}
          {leverage[0] && leverage[1] && (
            <TableRow.Fact
              label={t('BORROW_FLOW.CONFIRM.LEVERAGE')}
              value={t('BORROW_FLOW.CONFIRM.LEVERAGE_CHANGE', {
                before: leverage[0],
                after: leverage[1],
              })}
            />
          )}
          {maxWithdrawableLoanAmount !== undefined && maxWithdrawableLoanAmount < amount && (
            <TableRow.Fact
              label={t('BORROW_FLOW.CONFIRM.WITHDRAWABLE')}
              value={format(maxWithdrawableLoanAmount)}
            />
          )}
        </Layout>
      </Card>
      <Text textAlign="center" tone="neutral" type="body2">
        {t('BORROW_FLOW.CONFIRM.EARLY')}
      </Text>
      <Checkbox
        label={t(`BORROW_FLOW.DISCLOSURE.${disclosure}`)}
        onChange={onToggleAcknowledged}
        selected={acknowledged}
      />
    </Layout>
  );
}

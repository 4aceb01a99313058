/*
 * Buttons that lead on from a receipt: to the breakdown of a bundle trade, to a weekly repeat of a
 * purchase, and to the transaction in a block explorer. Each is drawn only if the transaction has
 * what it needs.
 */
import { OpenNew } from '@frontend/design-system-icons';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { absDecimalText } from '@frontend/portfolio-sdk';
import { useRootNavigation } from '../../../../base/navigation';
import { useAssetUses } from '../../../../markets/markets';
import { aWeekAfter, type TradeOptions, useTradeCallbacks } from '../../../trade';

import type { ReceiptProps } from '../fields/useReceiptFields';
import {
  canBeMadeRecurring,
  mapAuxiliaryLedgersToAssetBreakdownData,
  toReference,
} from '../receiptRules';
import { useTranslation } from '../texts';

/** A dust sweep lists its assets on the receipt itself; a bundle has too many for that. */
export function AmountsAndFeesButton({
  transaction: { type, tradeType, bundle, auxiliaryLedger },
}: Pick<ReceiptProps, 'transaction'>) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  if (type !== 'bundle_trade' || !auxiliaryLedger?.length) return null;
  const title = t('TRANSACTION_DETAILS.AMOUNTS_AND_FEES');
  // The breakdown route is given "rebalance", "sell" or "buy", and any other trade type, or none,
  // goes as "buy". The mapping of the data still gets the trade type unchanged.
  const open = () =>
    navigation.navigate('BundleBreakdownPanel', {
      navbarTitle: title,
      title,
      data: mapAuxiliaryLedgersToAssetBreakdownData(auxiliaryLedger, tradeType),
      symbol: bundle?.id || bundle?.name || '',
      tradeType: tradeType === 'rebalance' || tradeType === 'sell' ? tradeType : 'buy',
    });
  return <Button emphasis="medium" onPress={open} size="xl" text={title} />;
}

function MakeRecurringButton({
  transaction: { spendTotal, receiveTotal, time },
}: Pick<ReceiptProps, 'transaction'>) {
  const { t } = useTranslation();
  // Hooks cannot be skipped, so both below run even when nothing was received and `bought` is
  // undefined.
  const bought = receiveTotal && toReference(receiveTotal);
  const { buy } = useTradeCallbacks(bought);
  const { canBuy } = useAssetUses(bought);
  const repeat = () => {
    // The start is reckoned from the time of the trade, not from today. The amount goes in without
    // its sign, so a spend of "-25" is offered as "25"; without a `spendTotal` no amount is filled
    // in.
    const options: TradeOptions = {
      preselectRecurringOrderInterval: 'week',
      preselectRecurringOrderStartDate: aWeekAfter(new Date(time)).toISOString(),
      ...(spendTotal && {
        amount: { ...toReference(spendTotal), amount: absDecimalText(spendTotal.amount) },
      }),
    };
    buy(options);
  };
  // The rules let the trade repeat, but the asset must also still be one that can be bought.
  return (
    canBuy && <Button onPress={repeat} size="xl" text={t('TRANSACTION_DETAILS.MAKE_RECURRING')} />
  );
}

export function ActionBlock({ transaction, receipt }: ReceiptProps) {
  // No explorer entry means no button; its text and its action both come from the receipt's
  // fields.
  const { explorerUrl } = receipt.onChainData;
  return (
    <>
      {canBeMadeRecurring(transaction) && <MakeRecurringButton transaction={transaction} />}
      {explorerUrl && (
        <Button
          emphasis="medium"
          iconEnd={OpenNew}
          onPress={explorerUrl.onPress}
          size="xl"
          text={explorerUrl.buttonText}
        />
      )}
    </>
  );
}

/*
 * Keeps the direction, the chosen asset and the typed input as state, and derives the rest anew on
 * each render. The direction gives the source account, that its balances, those the asset and its
 * limit, and the limit decides whether the typed amount becomes a draft.
 */
import { useAmount, useAmountInput } from '@frontend/amount-input';
import { combineQueries } from '@frontend/design-system-ui-kit-mobile';
import { isFiat, parseDecimal } from '@frontend/formatting-core';
import Decimal from 'decimal.js';
import { useState } from 'react';
import { useSendable } from '../../../markets/balances';
import { getMaxAssetDecimals } from '../../../markets/markets';
import { useSearchViewData } from '../../../markets/search';
import { useWalletsMap } from '../../../trading/transactions';

import { useTransferable } from './balances';
import { checkAmount, type TransferDraft } from './transfer';

export function useTransferForm() {
  const [isFromPay, setIsFromPay] = useState(false);
  const [chosen, setChosen] = useState<string>();
  const input = useAmountInput();
  const typed = useAmount(input);

  const wallets = useWalletsMap();
  const ids = [wallets.data?.byType.main?.account_id, wallets.data?.byType.pay?.account_id];
  const [fromId, toId] = isFromPay ? [ids[1], ids[0]] : ids;
  const holdings = useTransferable(fromId);
  const { balances = {}, currency = '' } = holdings.data ?? {};

  // Falls back to the account's currency if some of it can move, else to the first balance.
  // Setting state while rendering makes React render again at once, and the comparison ends that,
  // as `chosen` then equals `asset`.
  const asset = chosen ?? (balances[currency] ? currency : Object.keys(balances)[0]);
  // Held from then on, so that a balance that arrives can't change what the typed amount is of.
  if (asset !== chosen) setChosen(asset);
  const listed = useSearchViewData({ variant: 'transfer' }).assets;
  const maxDecimals = getMaxAssetDecimals(
    listed.find((each) => each.asset === asset),
    'full',
  );
  // After a swap the other account may lack the held asset, which then counts as zero.
  const balance = balances[asset ?? ''] ?? '0';
  const { available, keeper } = useSendable(asset, balance, !isFromPay);
  const check = checkAmount(typed, available);
  const draft: TransferDraft | undefined =
    check.type === 'valid' && asset && fromId && toId
      ? { from_account_id: fromId, to_account_id: toId, asset, amount: check.amount }
      : undefined;

  return {
    query: combineQueries({ wallets, holdings }),
    fromId,
    toId,
    asset,
    available,
    maxDecimals,
    input,
    typed,
    isTooMuch: check.type === 'tooMuch',
    keeper,
    draft,
    swap: () => setIsFromPay(!isFromPay),
    // An amount typed for one asset means nothing in another, so 25 dollars don't become 25
    // bitcoin.
    choose(next: string) {
      if (next !== asset) input.set('');
      setChosen(next);
    },
    takeAll() {
      // What is free beside a hold is less once prices have fallen. A part of money has whole cents, also
      // while the list of assets can't tell.
      const isLess = keeper === 'ON_HOLD';
      const places = isLess && isFiat(asset ?? '') ? Math.min(maxDecimals, 2) : maxDecimals;
      // With 1000.55 dollars free beside a hold, 99% is 990.5445, cut to 990.54. Rounding down
      // keeps the result within what is available.
      const all = parseDecimal(available)
        ?.mul(isLess ? 0.99 : 1)
        .toDecimalPlaces(places, Decimal.ROUND_DOWN);
      input.set(all?.toFixed() ?? '');
    },
  };
}

export type TransferFormState = ReturnType<typeof useTransferForm>;

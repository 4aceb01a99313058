/*
 * Loads one page of a token's transactions and maps them to rows for display. The mapper stands
 * apart from the hook as a plain function, so that the sheet can build the same row from a single
 * transaction.
 */
import { type DexTransaction, useDexTransactions } from '@frontend/dex-trading';
import { type DateTimeFormatterOptions, useFormattingSettings } from '@frontend/formatting-core';
import { useMemo } from 'react';
import { formatTimestamp } from '../formats';
import { type dexTexts, useTranslation } from '../texts';
import { type TokenRows, toTradeAmounts } from './useDexAssetOrdersData';

/**
 * Length of the short list. "See all" is offered from the ninth row on, when something has been
 * cut off.
 */
const SHOWN = 8;

interface RowInput extends DateTimeFormatterOptions {
  transaction: DexTransaction;
  symbol: string;
  currentLocale: string | undefined;
  numberFormat: string;
  t: (typeof dexTexts)['t'];
}

/**
 * Takes `t` and the formats as arguments because it calls no hooks. A purchase gets "+" and the
 * positive tone, any other side "-" and the negative one. The transaction itself stays on the row,
 * so that a press can pass it on.
 */
export function mapDexTransactionToRow({ transaction, symbol, t, ...formats }: RowInput) {
  const isBuy = transaction.side === 'BUY';
  const { quoteAmount, baseAmount } = toTradeAmounts(transaction, symbol, formats.numberFormat);
  return {
    id: transaction.id,
    transaction,
    side: transaction.side,
    title: t(`TRANSACTIONS.TITLE_V2_WITH_ASSET.${isBuy ? 'BUY' : 'SELL'}`, { asset: symbol }),
    timestamp: formatTimestamp(transaction.updatedAt, formats.currentLocale, formats),
    quoteAmount,
    baseAmount: `${isBuy ? '+' : '-'}${baseAmount}`,
    baseAmountTone: isBuy ? ('positive' as const) : ('negative' as const),
  };
}

export type DexTransactionRow = ReturnType<typeof mapDexTransactionToRow>;

/** The newest of the token's transactions, or with `all` a whole page of them. */
export function useDexAssetTransactionsData({
  tokenId,
  enabled,
  symbol,
  all = false,
  cursor,
}: TokenRows & { all?: boolean; cursor?: string }) {
  const { t } = useTranslation();
  const settings = useFormattingSettings();
  // Asks for the same page size with or without `all`; the short list is cut from the answer
  // afterwards.
  const { data, isLoading, isError, isPaused, refetch } = useDexTransactions(
    { tokenId, cursor, pageSize: 20 },
    { enabled: enabled && tokenId !== '' },
  );
  const rows = useMemo(
    () =>
      data?.transactions.map((transaction) =>
        mapDexTransactionToRow({
          ...settings,
          transaction,
          symbol,
          currentLocale: settings.dateFormat,
          t,
        }),
      ) ?? [],
    [data, symbol, settings, t],
  );
  // Rows are an empty array without data, so callers must look at the state flags before calling
  // the list empty. A pause counts just while nothing is held: rows loaded earlier stay in view
  // offline.
  return {
    transactionRows: all ? rows : rows.slice(0, SHOWN),
    isLoadingTransactions: isLoading,
    isTransactionsError: isError,
    isPaused: isPaused && !data,
    canSeeAllTransactions: rows.length > SHOWN,
    nextCursor: data?.nextCursor,
    refetch,
  };
}

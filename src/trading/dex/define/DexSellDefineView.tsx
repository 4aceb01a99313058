/*
 * Lets someone sell an on-chain token by typing its worth in dollars. useSellForm joins the
 * token's price with the position held, and toTokenAmount turns the dollars into the token
 * quantity that the quote and the review request carry. Note and Footer each follow the typed
 * amount through useEstimate, while submit converts the current input once more before the wallet
 * step and the review.
 */
import { sanitizeAmount, useAmountInput, useShake } from '@frontend/amount-input';
import { combineQueries, QueryState } from '@frontend/design-system-ui-kit-mobile';
import {
  DexFundingSource,
  type DexQuoteRequest,
  DexQuoteType,
  useDexProspectiveQuote,
  useDexTokenById,
  useDexTokenPositionQuery,
} from '@frontend/dex-trading';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { useIsVisible } from '@frontend/hooks';
import { useStackNavigation } from '../../../base/navigation';
import { useDexQuoteAsset } from '../../../markets/balances';
import { InfoNote } from '../../trade';

import { useTranslation } from '../texts';
import { useEnterWallet } from '../wallet/useEnterWallet';
import { PROSPECTIVE_QUOTE_REFRESH_INTERVAL, QUICK_SELL_PERCENTAGES } from './constants';
import { DefineFrame } from './DefineFrame';
import { DexSellAmountNote, DexSellFooter, DexTradeSellDefineHeader, NoPriceNote } from './pieces';
import { useDexSellQuickAmountPress } from './quickAmounts';
import { toTokenAmount } from './sellAmount';
import { useTypedAmount } from './useTypedAmount';
import { useUsdAssetInfo } from './useUsdAssetInfo';

const USUAL_DECIMALS = 2;
const DOLLARS = { asset: 'USD', asset_class: 'currency' };

function useSellForm(tokenId: string) {
  const token = useDexTokenById(tokenId);
  const position = useDexTokenPositionQuery({ tokenId, quoteAsset: DOLLARS.asset });
  const maxDecimals = useUsdAssetInfo()?.data.display_decimals ?? USUAL_DECIMALS;
  // The zeros hold until token and position have loaded. A price of 0 makes toTokenAmount return
  // '', which submit refuses, so nothing can be sold on figures that aren't there yet.
  const holding = {
    priceUsd: token.data?.token?.currentPrice ?? 0,
    quantity: position.data?.quantity ?? 0,
    valueUsd: position.data?.value ?? 0,
    decimals: maxDecimals,
  };
  const request: Omit<DexQuoteRequest, 'amount'> = {
    type: DexQuoteType.Sell,
    tokenId,
    fundingSource: DexFundingSource.Usdc,
    displayCurrency: useDexQuoteAsset(),
  };
  return {
    query: combineQueries({ token, position }),
    symbol: token.data?.token?.symbol,
    holding,
    request,
    input: useAmountInput(),
    inputAsset: DOLLARS.asset,
    maxDecimals,
    shake: useShake(),
  };
}

type SellForm = ReturnType<typeof useSellForm>;

/** The amount is typed in dollars, and quoted in tokens. */
function useEstimate({ input, holding, request }: SellForm) {
  const { typed, rested } = useTypedAmount(input);
  // Compared with the exact value, not the rounded one: for a holding worth 10.567, "10.56" passes
  // and "10.57" is too much. An empty amount counts as 0 and passes.
  const isHeld = Number(typed) <= holding.valueUsd;
  // At a price of 2, "5" becomes 2.5 tokens. A holding worth 10.567 is cut to 10.56 at two
  // decimals, so typing "10.56" gives the whole quantity and leaves no remainder too small to
  // type.
  const tokens = toTokenAmount(rested, holding);
  // The visibility hook comes first so that it runs on each render, whatever the amount. Until
  // typed and rested agree, tokens still belongs to the earlier amount and must not be quoted.
  const enabled = useIsVisible() && isHeld && typed === rested;
  const quote = useDexProspectiveQuote({
    ...request,
    amount: tokens,
    refreshEvery: PROSPECTIVE_QUOTE_REFRESH_INTERVAL,
    enabled,
  });
  return { ...quote, typed, isHeld, tokens, proceeds: enabled ? quote.data?.result : undefined };
}

function Note({ form }: { form: SellForm }) {
  const { t } = useTranslation();
  const { holding, symbol } = form;
  const { typed, isHeld, tokens, proceeds, isError, refetch } = useEstimate(form);
  const format = useAssetFormatter(DOLLARS.asset, { rounding: 'down', isOwn: true });
  const available = { amount: format(holding.valueUsd) };
  // An empty amount is answered first, so the holding is shown before there is anything to judge.
  // The refusal below repeats the same figure, rounded down so that it doesn't promise more than
  // is held.
  if (!typed) return <InfoNote tone="neutral">{t('DEX.DEFINE.HELD', available)}</InfoNote>;
  if (!isHeld) return <InfoNote tone="negative">{t('DEX.DEFINE.TOO_MUCH', available)}</InfoNote>;
  if (isError && !proceeds) return <NoPriceNote onRetry={() => void refetch()} />;
  if (proceeds && Number(proceeds.estimatedToAmount) <= 0) {
    return <InfoNote tone="negative">{t('DEX.DEFINE.ONLY_FEES')}</InfoNote>;
  }
  return (
    <DexSellAmountNote estimatedTokenAmount={tokens} isFetching={!proceeds} tokenSymbol={symbol} />
  );
}

function Footer(props: { form: SellForm; isEntering: boolean; onSubmit: () => void }) {
  const { proceeds } = useEstimate(props.form);
  // Before a quote arrives the proceeds are undefined and the comparison is against NaN, which is
  // false, so the button stays disabled.
  return (
    <DexSellFooter
      disabled={!(Number(proceeds?.estimatedToAmount) > 0)}
      isLoading={props.isEntering}
      onPress={props.onSubmit}
    />
  );
}

export function DexSellDefineView({ tokenId }: { tokenId: string }) {
  const navigation = useStackNavigation<'DexTrade'>();
  const form = useSellForm(tokenId);
  const { query, holding, request, input, shake, maxDecimals } = form;
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  const pressOption = useDexSellQuickAmountPress({
    holdingValueUsd: holding.valueUsd,
    inputRef: { current: shake },
    maxDecimals,
    setAmount: input.set,
  });
  const { enterWallet, isEntering } = useEnterWallet();

  function submit() {
    // Converted from the input as it is now, not from the rested amount, which can lag by 300 ms.
    const amount = sanitizeAmount(input.get());
    const tokens = toTokenAmount(amount, holding);
    if (!tokens || Number(amount) > holding.valueUsd) return shake.runFailAnimation();
    // Two amounts travel on: the request carries tokens, while amount keeps the dollars as typed,
    // with DOLLARS naming their asset. Swapping them would quote "5" dollars as 5 tokens.
    enterWallet(() =>
      navigation.navigate('DexReview', {
        tradeType: 'sell',
        request: { ...request, amount: tokens },
        inputAsset: DOLLARS,
        amount,
      }),
    );
  }
  return (
    <DefineFrame
      footer={<Footer form={form} isEntering={isEntering} onSubmit={submit} />}
      form={form}
      header={<DexTradeSellDefineHeader navigation={navigation} tokenId={tokenId} />}
      note={
        <QueryState name="On-chain sale" query={query}>
          {() => <Note form={form} />}
        </QueryState>
      }
      onOptionPress={pressOption}
      onSubmit={submit}
      options={QUICK_SELL_PERCENTAGES.map((part) => ({
        label: formatPercent(part),
        value: part,
        disabled: query.data === undefined,
      }))}
    />
  );
}

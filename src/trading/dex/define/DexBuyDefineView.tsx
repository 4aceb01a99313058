/*
 * Lets someone set how much money goes into an on-chain token and hands the amount on to the
 * review. useBuyForm gathers the balance, the spendable maximum, the input and a quote request
 * that lacks its amount into one form object, which the note and the footer share. Both run it
 * through useEstimate, which waits for the typing to rest, compares the amount with the maximum
 * and then asks for a quote. The note explains the outcome and the footer unlocks on a positive
 * estimate, while submit reads the input afresh before going on through the wallet step.
 */
import { sanitizeAmount, useAmountInput, useShake } from '@frontend/amount-input';
import { util } from '@frontend/cts-core';
import { combineQueries, QueryState, TextLink } from '@frontend/design-system-ui-kit-mobile';
import {
  DexFundingSource,
  type DexQuoteRequest,
  DexQuoteType,
  useDexProspectiveQuote,
  useDexTokenById,
} from '@frontend/dex-trading';
import { useNumberFormatter } from '@frontend/formatting-core';
import { useIsVisible } from '@frontend/hooks';
import { Decimal } from 'decimal.js';
import { useStackNavigation } from '../../../base/navigation';
import { useDexQuoteAsset, useSendable } from '../../../markets/balances';
import { useAutoConvertFormatter } from '../../../markets/markets';
import {
  asCurrency,
  getQuickBuyAmounts,
  InfoNote,
  SecuresLoansNote,
  usePayment,
  useTradeCallbacks,
} from '../../trade';

import { useTranslation } from '../texts';
import { useEnterWallet } from '../wallet/useEnterWallet';
import { ALLOWED_ASSETS, PROSPECTIVE_QUOTE_REFRESH_INTERVAL } from './constants';
import { DefineFrame } from './DefineFrame';
import {
  DexBuyAmountNote,
  DexBuyFooter,
  DexBuyLimitNote,
  DexTradeBuyDefineHeader,
  NoPriceNote,
} from './pieces';
import { MAX_BUY, useDexBuyQuickAmountPress } from './quickAmounts';
import { useTypedAmount } from './useTypedAmount';

const DECIMALS = 2;
const PRESET_COUNT = 3;
const STABLECOIN = { asset: 'USDC', asset_class: 'currency' };

/**
 * Number(undefined) is NaN and Number('') is 0, so a missing or empty amount counts as not
 * positive, just as "0" does.
 */
const isPositive = (amount: string | undefined) => Number(amount) > 0;

function useBuyForm(tokenId: string) {
  const payment = usePayment(
    { tradeType: 'buy' },
    { allowedMethods: ['balance'], allowedAssets: ALLOWED_ASSETS },
  );
  const { paymentMethod, spendAsset } = payment;
  const methods = payment.query;
  const query = combineQueries({ methods, balances: methods.balances });
  const isPaidInDollars = spendAsset.asset === 'USD';
  const money = paymentMethod ? spendAsset : STABLECOIN;
  /** Nothing while it isn't known, and "0" for whoever lacks the money that buys. */
  const held = query.data && (paymentMethod?.type === 'balance' ? paymentMethod.balance : '0');
  const { available, keeper } = useSendable(money.asset, held ?? '0', held !== undefined);
  const request: Omit<DexQuoteRequest, 'amount'> = {
    type: DexQuoteType.Buy,
    tokenId,
    fundingSource: isPaidInDollars ? DexFundingSource.Usd : DexFundingSource.Usdc,
    displayCurrency: useDexQuoteAsset(),
  };
  // Without a keeper, max stays undefined until the balances are known, and that differs from "0":
  // undefined disables the quick amounts and makes submit refuse, while "0" leads to NoMoney. With
  // a keeper, max is the available part: of 100 held with 60 available, it is 60.
  return {
    query,
    money,
    request,
    max: keeper ? available : held,
    keeper,
    input: useAmountInput(),
    inputAsset: money.asset,
    maxDecimals: DECIMALS,
    shake: useShake(),
  };
}

type BuyForm = ReturnType<typeof useBuyForm>;

function useEstimate({ input, request, max }: BuyForm) {
  const { typed, rested } = useTypedAmount(input);
  const isAffordable = max !== undefined && Number(typed) <= Number(max);
  // With "2" rested and "25" just typed the two differ, so no quote is asked for; 300 ms after the
  // last key, rested becomes "25" and the query turns on. useIsVisible has to stand first, since
  // && would skip the hook behind a false value and change the order of hooks between renders.
  const enabled = useIsVisible() && isAffordable && typed === rested;
  const quote = useDexProspectiveQuote({
    ...request,
    amount: rested,
    refreshEvery: PROSPECTIVE_QUOTE_REFRESH_INTERVAL,
    enabled,
  });
  // The result is dropped while the query is off, so an estimate for an earlier amount can't sit
  // beside the new one or keep the button enabled.
  return { ...quote, typed, isAffordable, estimate: enabled ? quote.data?.result : undefined };
}

/** The way to some. What is on hold buys only what is on hold too. */
function NoMoney({ form: { money, query } }: { form: BuyForm }) {
  const { t } = useTranslation();
  const { buy } = useTradeCallbacks(STABLECOIN);
  const balances = [...(query.data?.methods.balance.values() ?? [])];
  // The hold is looked up on the first fiat balance, not on the asset that buys. Without such a
  // balance the code is undefined and the amount "0".
  const cash = balances.find(({ category }) => category === 'fiat');
  const { available, keeper } = useSendable(cash?.code, cash?.balance ?? '0', true);
  const format = useAutoConvertFormatter(asCurrency(cash?.code ?? money.asset), {
    decimals: 2,
    rounding: 'down',
    isOwn: true,
  });
  const context = Number(available) === 0 ? 'none' : undefined;
  return (
    <>
      <InfoNote>{t('DEX.DEFINE.NO_MONEY', { asset: money.asset })}</InfoNote>
      {keeper === 'ON_HOLD' && (
        <InfoNote>{t('DEX.DEFINE.ON_HOLD', { amount: format(available), context })}</InfoNote>
      )}
      <TextLink onPress={() => buy()} text={t('DEX.DEFINE.GET_MONEY', { asset: money.asset })} />
    </>
  );
}

function Note({ form, symbol }: { form: BuyForm; symbol: string | undefined }) {
  const { t } = useTranslation();
  const { money, max, keeper, input, maxDecimals } = form;
  const { typed, isAffordable, estimate, isError, refetch } = useEstimate(form);
  const format = useAutoConvertFormatter(money, {
    decimals: 'asset',
    rounding: 'down',
    isOwn: true,
  });
  // The order of these branches matters. A keeper explains a low maximum, so it comes before the
  // notes for no money and for too much, and gives way to the estimate once an affordable amount
  // is typed.
  if (keeper && max !== undefined && (!typed || !isAffordable)) {
    return <SecuresLoansNote asset={money} free={max} isRefused={!isAffordable} keeper={keeper} />;
  }
  if (max !== undefined && !isPositive(max)) return <NoMoney form={form} />;
  if (!typed) {
    return (
      <DexBuyLimitNote
        inputAssetCode={money.asset}
        maxBuyAmount={max}
        maxInputDecimals={maxDecimals}
        setAmount={input.set}
      />
    );
  }
  if (max !== undefined && !isAffordable) {
    return <InfoNote tone="negative">{t('DEX.DEFINE.TOO_MUCH', { amount: format(max) })}</InfoNote>;
  }
  // An estimate that is still at hand outlives a failed refresh; the retry takes its place when
  // there is none.
  if (isError && !estimate) return <NoPriceNote onRetry={() => void refetch()} />;
  if (estimate && !isPositive(estimate.estimatedToAmount)) {
    return <InfoNote tone="negative">{t('DEX.DEFINE.ONLY_FEES')}</InfoNote>;
  }
  return (
    <DexBuyAmountNote
      buyAssetCode={symbol}
      estimatedToAmount={estimate?.estimatedToAmount}
      isFetching={!estimate}
    />
  );
}

function Footer({ form, isEntering, onSubmit }: FooterProps) {
  // Follows the amount here, as Note does for itself, so the view around them needs no typed
  // amount of its own.
  const { estimate } = useEstimate(form);
  return (
    <DexBuyFooter
      disabledSubmit={!isPositive(estimate?.estimatedToAmount)}
      isLoading={isEntering}
      onSubmit={onSubmit}
    />
  );
}

interface FooterProps {
  form: BuyForm;
  isEntering: boolean;
  onSubmit: () => void;
}

export function DexBuyDefineView({ tokenId }: { tokenId: string }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'DexTrade'>();
  const form = useBuyForm(tokenId);
  const { query, money, request, max, input, shake } = form;
  const token = useDexTokenById(tokenId).data?.token;
  const format = useNumberFormatter();
  // With 100.50 free beside a hold, Max gives 100.50 × 0.99 = 99.495. That has three places, which
  // is why setAmount trims to the two that the form allows.
  const pressOption = useDexBuyQuickAmountPress({
    inputRef: { current: shake },
    // What is free beside a hold is less once prices have fallen.
    maxBuyAmount: max && form.keeper === 'ON_HOLD' ? Decimal.mul(max, 0.99).toFixed() : max,
    setAmount: (amount) => input.set(util.trimDecimals(amount, { decimals: form.maxDecimals })),
  });
  const { enterWallet, isEntering } = useEnterWallet();

  // DefineFrame gets this function directly as well, so it doesn't rely on the footer's disabled
  // button. An empty amount, an unknown maximum or an amount above it plays the fail animation and
  // goes no further.
  function submit() {
    // Read now: a key may not have been drawn yet.
    const amount = sanitizeAmount(input.get());
    if (!amount || max === undefined || Number(amount) > Number(max)) {
      return shake.runFailAnimation();
    }
    enterWallet(() =>
      navigation.navigate('DexReview', {
        tradeType: 'buy',
        request: { ...request, amount },
        inputAsset: money,
        amount,
      }),
    );
  }
  // Presets aren't compared with max: one that is too high is still filled in, and Note then says
  // why it won't do.
  const options = [
    { label: t('COMMON.MAX'), value: MAX_BUY },
    ...(getQuickBuyAmounts({ asset: 'USD' }) ?? [])
      .slice(0, PRESET_COUNT)
      .map((value) => ({ label: format(value), value })),
  ].map((option) => ({ ...option, disabled: max === undefined }));
  return (
    <DefineFrame
      footer={<Footer form={form} isEntering={isEntering} onSubmit={submit} />}
      form={form}
      header={<DexTradeBuyDefineHeader navigation={navigation} tokenId={tokenId} />}
      note={
        <QueryState name="On-chain buy" query={query}>
          {() => <Note form={form} symbol={token?.symbol} />}
        </QueryState>
      }
      onOptionPress={pressOption}
      onSubmit={submit}
      options={options}
    />
  );
}

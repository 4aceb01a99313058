/*
 * Lets the customer type the amount of a bundle order and passes it on to the review. One hook
 * builds a form object from the route params, the payment method, the order's bounds and what is
 * held, and the parts of the screen all receive that object. The typed text lives in `input`,
 * outside the form's plain values, and the parts that show it read it through `useAmount`. The
 * bounds come first; once they are known, an amount that has rested and passes the check is
 * quoted. Submitting reads the input and checks it again before it navigates.
 */
import {
  AmountKeypad,
  HeroAmount,
  KeyboardOptions,
  limitDecimals,
  sanitizeAmount,
  toHeroParts,
  useAmount,
  useAmountInput,
  useCloseNativeKeyboard,
  useShake,
} from '@frontend/amount-input';
import { flows } from '@frontend/cts-core';
import { Foundation, isScreenShort } from '@frontend/design-system-core';
import {
  Layout,
  MainAction,
  QueryState,
  Screen,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useDebouncedValue, useIsVisible } from '@frontend/hooks';
import type { AssetReference } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  StackedAssetsGroup,
  TradeAssetIcon,
  useAssetName,
  useAutoConvertFormatter,
  useDisplayCurrency,
} from '../../markets';
import { useRouteParams, useStackNavigation } from '../../navigation';
import { namedAsset } from '../../trade/define/chooseDefineView';
import { SelectorCard, SelectorRow } from '../../trade/define/form/SelectorRow';
import { asCurrency } from '../../trade/define/form/trade';
import { useHeldAmount } from '../../trade/define/form/useHeldAmount';
import { useDecimals } from '../../trade/define/form/useTradeLimits';
import { PaymentMethodButton } from '../../trade/define/PaymentMethodButton';
import { getQuickBuyAmounts } from '../../trade/define/quickBuyAmounts';
import { useTranslation as useDefineTranslation } from '../../trade/define/texts';
import { useHeroFormatter } from '../../trade/define/useHeroInputFormattedParts';
import { usePayment } from '../../trade/define/usePayment';
import { InfoNote } from '../../trade/panels/InfoNote';
import { useTranslation } from '../texts';
import { useIsBundleInPortfolio } from '../useIsBundleInPortfolio';
import { useUserBundle } from '../useUserBundle';
import { checkBundleAmount } from './amountCheck';
import { BundleFirstBuyInfo } from './BundleFirstBuyInfo';
import { toHeldBreakdown, useBundleQuoteToAssetBreakdownMapper } from './breakdown';
import type { BundleProspectiveQuoteParams } from './bundleOrder';
import { toBundleOrder } from './bundleOrder';
import { useBundleProspectiveQuote } from './useBundleProspectiveQuote';
import { useBundleQuoteDetails } from './useBundleQuoteDetails';

/**
 * Stands in until `useDecimals` gives a number for the money.
 */
const USUAL_DECIMALS = 2;
const QUOTE_DELAY_MS = 300;
/**
 * Parts of the maximum, largest first to follow on from the button for the whole of it.
 */
const FRACTIONS = [0.75, 0.5, 0.25];
const PRESET_COUNT = 3;

/**
 * Quote, notes, quick amounts and submit all take the typed text through here, so they judge the
 * same amount.
 */
const amountIn = (text: string) => sanitizeAmount(text);

function useBundleForm() {
  const params = useRouteParams<'BundleDefine', 'Trade'>();
  // Anything but `sell` counts as a buy, a missing value included.
  const tradeType = params.tradeType === 'sell' ? ('sell' as const) : ('buy' as const);
  const isBuy = tradeType === 'buy';
  // The bundle is what a buy receives and what a sale spends. If the params name none, the symbol
  // is empty and the query for the bounds stays off.
  const symbol = namedAsset(params, isBuy ? 'receive' : 'spend')?.asset ?? '';
  const bundle = { asset: symbol, asset_class: 'bundle' };
  const displayAsset = asCurrency(useDisplayCurrency());
  const { query, paymentMethod, spendAsset } = usePayment(params, {}, { enabled: isBuy });
  // The amount is always in this asset: the one paid with for a buy, the display currency for a
  // sale.
  const money: AssetReference = isBuy ? spendAsset : displayAsset;
  // A sale has no funding type. A buy falls back to `balance` while no payment method is known,
  // but its bounds aren't asked for until there is one.
  const funding_type = isBuy ? (paymentMethod?.type ?? 'balance') : undefined;
  // Leaves out the amount on purpose: the bounds query adds an empty one and the quote adds the
  // typed one.
  const order = { tradeType, symbol, inputAsset: money, funding_type };
  // Bounds don't depend on what is typed, hence the empty amount. For a buy the query waits for
  // the payment method, whose type is part of the order.
  const bounds = flows.bundle.getBundleQuoteBounds.useGetBundleQuoteBounds({
    params: toBundleOrder({ ...order, amount: '' }),
    options: { enabled: symbol !== '' && (!isBuy || paymentMethod !== undefined) },
  });
  // Only a balance has an amount to spend. With any other method this is undefined, and
  // `isLimited` below is true instead.
  const cash = paymentMethod?.type === 'balance' ? paymentMethod.balance : undefined;
  // Needed for sales alone, but called for buys too, since hooks must run in the same order on
  // each render.
  const worth = useHeldAmount(bundle);
  const input = useAmountInput(params.amount);
  const decimals = useDecimals(money) ?? USUAL_DECIMALS;
  // Runs again when `decimals` changes, so text typed for one money is cut to fit another: after a
  // switch from 8 to 2 decimals, `0.12345` can't keep all its digits.
  useEffect(() => input.set(limitDecimals(input.get(), decimals)), [input, decimals]);
  // What `checkBundleAmount` judges an amount by. `held` is the cash balance for a buy and the
  // bundle's worth for a sale; undefined means not known or not applicable, not zero.
  const facts = {
    bounds: bounds.data,
    held: isBuy ? cash : worth,
    isSale: !isBuy,
    isLimited: isBuy && paymentMethod !== undefined && paymentMethod.type !== 'balance',
  };
  return {
    isBuy,
    bundle,
    money,
    order,
    input,
    decimals,
    facts,
    bounds,
    query,
    shake: useShake(),
    isReady: bounds.data !== undefined && (!isBuy || paymentMethod !== undefined),
  };
}

/**
 * Derived from the hook, so a field added to its result reaches every part of the screen without a
 * second declaration.
 */
type BundleForm = ReturnType<typeof useBundleForm>;

/** All that a key renders at once. */
function Figure({ form: { input, money, shake } }: { form: BundleForm }) {
  const text = useAmount(input);
  const format = useHeroFormatter(money);
  return (
    <Animated.View aria-live="polite" style={shake.style}>
      <HeroAmount
        hasCaret
        isEmpty={text === ''}
        parts={toHeroParts(text, format)}
        testID="TradeAmount"
      />
    </Animated.View>
  );
}

function Note({ form }: { form: BundleForm }) {
  const define = useDefineTranslation();
  const { input, facts, money, bounds, isBuy, order } = form;
  // Checked on the text as it stands, without the delay of the quote, so a problem shows up at
  // once.
  const problem = checkBundleAmount(amountIn(useAmount(input)), facts);
  const format = useAutoConvertFormatter(money, { decimals: 'asset' });
  const isHeld = useIsBundleInPortfolio(order.symbol);
  const { quoteError } = useQuoteOfTyped(form);
  // Shown only if there are no bounds at all. When a later fetch fails but earlier bounds remain,
  // those are still used. The order of these checks is the order of importance: without bounds
  // nothing can be quoted, and an amount with a problem isn't quoted either.
  if (bounds.isError && !bounds.data) {
    return (
      <>
        <InfoNote tone="negative">{define.t('PTL.INPUT.ERRORS.LIMITS_FAILED')}</InfoNote>
        <TextLink onPress={() => void bounds.refetch()} text={define.t('COMMON.RETRY')} />
      </>
    );
  }
  // `kind` completes the message key. An amount of zero selects the `none` context, for which the
  // text can differ from the one that names a sum.
  if (problem) {
    return (
      <InfoNote tone="negative">
        {define.t(`PTL.INPUT.ERRORS.${problem.kind}`, {
          amount: format(problem.amount),
          context: new Decimal(problem.amount).isZero() ? 'none' : undefined,
        })}
      </InfoNote>
    );
  }
  if (quoteError) {
    return <InfoNote tone="negative">{define.t('PTL.INPUT.ERRORS.QUOTE_FAILED')}</InfoNote>;
  }
  // With nothing wrong, the place goes to the information for a first buy, and only if the bundle
  // isn't in the portfolio yet.
  return isBuy && !isHeld ? <BundleFirstBuyInfo symbol={order.symbol} /> : null;
}

/** Asked once the typing rests. */
function useQuoteOfTyped({ input, facts, order, isReady }: BundleForm) {
  const typed = amountIn(useAmount(input));
  // Lags behind `typed` by the delay. After `12` becomes `123`, this stays `12` until no key has
  // been pressed for 300 ms.
  const rested = useDebouncedValue(typed, QUOTE_DELAY_MS);
  const params: BundleProspectiveQuoteParams = { ...order, amount: rested };
  // `typed === rested` is what stops a quote for `12` from being used while `123` is on the
  // screen. The check uses the current facts, so a change of bounds or balance can also switch the
  // quote off.
  const enabled = useIsVisible() && isReady && typed === rested && !checkBundleAmount(typed, facts);
  const quote = useBundleProspectiveQuote(params, { enabled });
  // The query may still hold data or an error from before it was switched off, so both are hidden
  // then. An error counts only while there is no data to show.
  return {
    amount: rested,
    quote: enabled ? quote.data : undefined,
    quoteError: enabled && !quote.data ? quote.error : null,
  };
}

/** What the money buys or the sale takes, asset by asset. */
function PartsRow({ form }: { form: BundleForm }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { order, money } = form;
  const { symbol, tradeType } = order;
  const { amount, quote } = useQuoteOfTyped(form);
  const mapToAssetBreakdown = useBundleQuoteToAssetBreakdownMapper({ symbol, inputAsset: money });
  const { data: held } = useUserBundle(symbol);
  // Before a sale has a quote, the row lists what the customer holds. TypeScript also uses this
  // condition to narrow `held` on the next line, which works because both are constants.
  const isUnquotedSale = tradeType === 'sell' && !quote && held;
  const data = isUnquotedSale ? toHeldBreakdown(held) : mapToAssetBreakdown({ tradeType, quote });
  // Takes the rested amount, the one the quote belongs to, not the text as typed.
  const details = useBundleQuoteDetails({
    symbol,
    tradeType,
    displayAmount: amount,
    displayAsset: money,
  });
  // The panel for quote details needs a quote. Until there is one, the row opens the plain
  // composition with the same `data` that the row counts.
  const open = () =>
    quote
      ? navigation.navigate('BundleQuoteDetailsPanel', { ...details, data, symbol })
      : navigation.navigate('BundleCompositionDetailsPanel', { data, symbol, tradeType });
  return (
    <SelectorCard>
      <SelectorRow
        onPress={open}
        subtitle={t('BUNDLES.DEFINE.ASSETS_COUNT', { count: data.length })}
        testID="BundleParts"
        title={t('BUNDLES.DEFINE.ASSETS')}
      >
        <StackedAssetsGroup
          assetNames={data.map(({ asset }) => ({
            assetName: asset.asset,
            assetClass: asset.asset_class,
          }))}
          maxSlots={5}
          size="sm"
        />
      </SelectorRow>
    </SelectorCard>
  );
}

function Holding({ form: { bundle, money, facts } }: { form: BundleForm }) {
  const define = useDefineTranslation();
  const name = useAssetName(bundle) ?? bundle.asset;
  // Rounds down, so the sum shown as available is never more than what is held.
  const format = useAutoConvertFormatter(money, { decimals: 'asset', rounding: 'down' });
  return (
    <SelectorCard>
      <SelectorRow
        icon={<TradeAssetIcon asset={bundle.asset} assetClass="bundle" size="lg" />}
        subtitle={
          facts.held === undefined
            ? undefined
            : define.t('PTL.INPUT.AVAILABLE', { amount: format(facts.held) })
        }
        title={name}
      />
    </SelectorCard>
  );
}

/** Round sums for a buy in a common currency, else parts of what there is. */
function QuickAmounts({ form }: { form: BundleForm }) {
  const define = useDefineTranslation();
  const { isBuy, money, input, facts, decimals, shake } = form;
  const typed = amountIn(useAmount(input));
  const formatAmount = useAutoConvertFormatter(money, { decimals: 'none' });
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  const max = facts.bounds?.max;
  // Rounds down to the decimals of the money, so no part, the whole included, can exceed the
  // maximum. With a maximum of 100.55 and 2 decimals, 0.75 gives 75.4125 and thus `75.41`.
  // `toFixed()` writes plain digits, never an exponent, as the input needs.
  const partOf = (part: number) =>
    max === undefined
      ? '0'
      : Decimal.mul(max, part).toDecimalPlaces(decimals, Decimal.ROUND_DOWN).toFixed();
  // Undefined for a sale, and for a buy whenever `getQuickBuyAmounts` has no sums for the money;
  // both cases fall back to the fractions.
  const presets = isBuy ? getQuickBuyAmounts(money) : undefined;
  // The maximum comes first, then up to three sums or the three fractions. The sums aren't
  // compared with the maximum here; if one is too high, the note says so after it is entered.
  const options = [
    { label: define.t('COMMON.MAX'), value: partOf(1) },
    ...(presets
      ?.slice(0, PRESET_COUNT)
      .map((sum) => ({ label: formatAmount(sum), value: String(sum) })) ??
      FRACTIONS.map((part) => ({ label: formatPercent(part), value: partOf(part) }))),
  ];
  // The options are disabled until the maximum is known. A `0` can still come from a maximum of
  // zero or from rounding: half of 0.01 is 0.005, which becomes `0` at 2 decimals. Pressing it
  // shakes the figure and leaves the typed text alone.
  return (
    <KeyboardOptions
      isCompact
      onPress={(value: string) => (value === '0' ? shake.runFailAnimation() : input.set(value))}
      options={options.map((option) => ({
        ...option,
        disabled: max === undefined,
        selected: typed !== '' && option.value === typed,
      }))}
    />
  );
}

function Submit({ form }: { form: BundleForm }) {
  const define = useDefineTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { input, isReady, facts, isBuy, bundle, money, order, shake } = form;
  // Only an empty text or missing bounds disable the button. With a zero or an amount out of
  // bounds it can be pressed, and answers with a shake.
  const isEmpty = useAmount(input) === '';
  function submit() {
    // Read now: a key may not have been drawn yet.
    const amount = amountIn(input.get());
    // The test for an empty amount has to come first, because `new Decimal('')` throws.
    if (!amount || new Decimal(amount).isZero() || checkBundleAmount(amount, facts)) {
      return shake.runFailAnimation();
    }
    // Bundle and money swap sides between buy and sale, while `inputAsset` stays the money,
    // because that is what `amount` counts.
    navigation.navigate('Review', {
      tradeType: order.tradeType,
      spendAsset: isBuy ? money : bundle,
      receiveAsset: isBuy ? bundle : money,
      inputAsset: money,
      amount,
    });
  }
  return (
    <MainAction
      disabled={!isReady || isEmpty}
      onPress={submit}
      text={define.t('PTL.INPUT.REVIEW_ORDER')}
    />
  );
}

/**
 * Only the upper part scrolls; keypad and button stay in place below it. The payment method can be
 * chosen for a buy alone, and a sale shows the holding there instead.
 */
function Body({ form }: { form: BundleForm }) {
  return (
    <View style={styles.body}>
      <ScrollView contentContainerStyle={styles.upper} showsVerticalScrollIndicator={false}>
        <Layout align="center" gap={isScreenShort ? 1 : 3} grow justify="center">
          <Figure form={form} />
          <Layout align="center" aria-live="polite" spacingHorizontal={5} style={styles.note}>
            <Note form={form} />
          </Layout>
        </Layout>
        <PartsRow form={form} />
        {form.isBuy ? <PaymentMethodButton /> : <Holding form={form} />}
      </ScrollView>
      <AmountKeypad
        input={form.input}
        keyboardOptions={<QuickAmounts form={form} />}
        maxDecimals={form.decimals}
        onRefused={form.shake.runFailAnimation}
        variant="fullScreen"
      />
      <Layout spacingHorizontal={5}>
        <Submit form={form} />
      </Layout>
    </View>
  );
}

/** The amount of a bundle's order, always in money: a bundle has no units. */
export function BundleDefineView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  // Kept from the first render, so the bar doesn't switch between closing and going back while the
  // screen is open, even if the stack beneath it changes.
  const [isFirstScreen] = useState(() => navigation.getState().index === 0);
  const form = useBundleForm();
  const { isBuy, bundle } = form;
  useCloseNativeKeyboard();
  // The symbol stands in while there is no name.
  const name = useAssetName(bundle) ?? bundle.asset;
  return (
    <Screen
      bottomPadding={false}
      hasSafeArea
      header={
        <Screen.NavBar
          {...(isFirstScreen ? { onClose: navigation.goBack } : { onBack: navigation.goBack })}
          title={t(isBuy ? 'BUNDLES.DEFINE.TITLE.BUY' : 'BUNDLES.DEFINE.TITLE.SELL', { name })}
        />
      }
      testID="BundleDefineView"
    >
      {isBuy ? (
        <QueryState name="bundle-define" query={form.query} size="screen">
          {() => <Body form={form} />}
        </QueryState>
      ) : (
        <Body form={form} />
      )}
    </Screen>
  );
}

const GAP = Foundation.spacing[isScreenShort ? 3 : 5];

/**
 * The minimum height of `note` reserves room, so a short message can come and go without moving
 * the figure above it.
 */
const styles = StyleSheet.create({
  body: { flex: 1, gap: GAP, paddingBottom: GAP },
  upper: { flexGrow: 1, gap: GAP },
  note: { minHeight: isScreenShort ? 20 : 44 },
});

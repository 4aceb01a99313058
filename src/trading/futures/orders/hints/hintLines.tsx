/*
 * Holds the lines that can stand under the amount input: errors with an optional link, the
 * converted value, and the helper for the maximum and the minimum. Most errors go through
 * HintLine, and their figures are formatted in the input asset of the selected payment method,
 * which is read from shared state. The components do not decide which of them applies; they expect
 * the caller to have chosen, and to pass limits in the unit that is typed. PositionSizeHelperText
 * alone keeps state, a timer that holds back its error during typing.
 */
import { useTap } from '@frontend/app-core';
import { Warning } from '@frontend/design-system-icons';
import { Badge, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { type OwnAssetFormatterOptions, useAssetFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';

import { futuresSelectedPaymentMethod$ } from '../futuresOrders';
import { Trans, useTranslation } from '../texts';

/** In what amounts are typed. What is still needed is rounded up, and what there is, down. */
function useInputFormatter(options?: OwnAssetFormatterOptions) {
  // Subscribes, so the figures change their currency along with the method. Until there is a
  // method they are in the payment currency.
  const method = useTap(futuresSelectedPaymentMethod$);
  return useAssetFormatter(method?.inputAsset ?? FUTURES_PAYMENT_CURRENCY, options);
}

interface HintLineProps {
  text: string;
  link?: string;
  onPress?: () => void;
}

/**
 * The link appears only when its text is given, so onPress without link has no effect.
 */
export const HintLine = ({ text, link, onPress }: HintLineProps) => (
  <Layout align="center" gap={2} role="status">
    <Layout align="center" gap={2} horizontal justify="center">
      <Warning size="xs" tone="neutral" />
      <Text flexShrink={1} textAlign="center" tone="neutral" type="body2">
        {text}
      </Text>
    </Layout>
    {link && (
      <Text accessibilityRole="link" onPress={onPress} tone="brand" type="label2">
        {link}
      </Text>
    )}
  </Layout>
);

interface MinimumProps {
  minOrderSize: number;
}

/**
 * Stands for a balance below the minimum when another method could pay. Rounding up matters for a
 * minimum: 4.6297 shown with two decimals as 4.62 would name an amount that is still refused,
 * while 4.63 is enough.
 */
export function ChangePaymentMethodHint({ minOrderSize }: MinimumProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useInputFormatter({ rounding: 'up', decimals: 'funding' });
  return (
    <HintLine
      link={t('FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD')}
      onPress={() => navigation.navigate('FuturesPaymentMethodsSheet')}
      text={t('FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD_HINT', {
        amount: format(minOrderSize),
      })}
    />
  );
}

function useAddFunds(): () => void {
  const navigation = useRootNavigation();
  return () => {
    // Read at the moment of the press, not at render, so the sheet gets the method selected by
    // then. Without a method the press does nothing.
    const asset = futuresSelectedPaymentMethod$.peek()?.asset;
    if (asset) navigation.navigate('FuturesAddFundsSheet', { asset });
  };
}

export function AddFundsHint({ minOrderSize }: MinimumProps) {
  const { t } = useTranslation();
  const format = useInputFormatter({ rounding: 'up' });
  return (
    <HintLine
      link={t('FUTURES.AMOUNT_INPUT.ERROR.ADD_FUNDS')}
      onPress={useAddFunds()}
      text={t('FUTURES.AMOUNT_INPUT.ERROR.BELOW_MINIMUM', { amount: format(minOrderSize) })}
    />
  );
}

/**
 * Expects an amount above maxTradableAmount, as chooseHint ensures; otherwise the missing sum
 * would be zero or negative. An empty amount would make Decimal throw.
 */
export function TopUpFundsHint(props: { amount: string; maxTradableAmount: number }) {
  const { t } = useTranslation();
  // Decimal keeps the difference exact, which counts because it is rounded up: 1.1 - 1 in plain
  // numbers is 0.10000000000000009, and two decimals would turn that into 0.11 instead of 0.1.
  const missing = Decimal.sub(props.amount, props.maxTradableAmount);
  return (
    <HintLine
      link={t('FUTURES.AMOUNT_INPUT.ERROR.ADD_FUNDS')}
      onPress={useAddFunds()}
      text={t('FUTURES.AMOUNT_INPUT.ERROR.YOU_ARE_MISSING', {
        amount: useInputFormatter({ rounding: 'up', isOwn: true })(missing),
      })}
    />
  );
}

export function WalletLimitHint({ limit }: { limit: number }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Rounded down so that typing the figure shown stays within the limit: 99.999 with two decimals
  // reads 99.99, not 100.
  const amount = useInputFormatter({ rounding: 'down' })(limit);
  return (
    <HintLine
      link={t('FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD')}
      onPress={() => navigation.navigate('FuturesPaymentMethodsSheet')}
      text={t('PTL.INPUT.ERRORS.ABOVE_BUYING_LIMIT', { amount })}
    />
  );
}

/**
 * Has no link, unlike the other balance hints: the line only explains why part of the balance
 * cannot be spent.
 */
export function SecuresLoansHint({ free }: { free: number }) {
  const { t } = useTranslation();
  const amount = useInputFormatter({ rounding: 'down', isOwn: true })(free);
  // Selects a separate wording when nothing at all is free. Only an exact 0 counts; a tiny
  // remainder keeps the usual text with its amount.
  const context = free === 0 ? 'none' : undefined;
  return <HintLine text={t('PTL.INPUT.ERRORS.SECURES_LOANS', { amount, context })} />;
}

export function MaxTradeSizeHint({ maxOrderSize }: { maxOrderSize: number }) {
  const { t } = useTranslation();
  const amount = useInputFormatter({ rounding: 'down' })(maxOrderSize);
  return <HintLine text={t('FUTURES.AMOUNT_INPUT.ERROR.MAX_TRADE_SIZE', { amount })} />;
}

export interface ShownQuote {
  asset: string;
  amount: string;
}

interface MarginValueProps {
  amount: string;
  quote: ShownQuote | undefined;
  isQuoteLoading: boolean;
}

/** What the amount is in the other currency. */
export function MarginValueHelperText({ amount, quote, isQuoteLoading }: MarginValueProps) {
  // Called before the early return because it is a hook. The fallback currency and the 0 below are
  // placeholders that stay under the skeleton until a quote is there.
  const format = useAssetFormatter(quote?.asset ?? FUTURES_PAYMENT_CURRENCY, { decimals: 'asset' });
  // Nothing is shown without an amount, nor when there is neither a quote nor one on its way; a
  // skeleton would then never end.
  if (!amount || amount === '0' || !(quote || isQuoteLoading)) return null;
  return (
    <Text skeleton={isQuoteLoading || !quote} skeletonWidth={75} tone="neutral" type="body2">
      {`≈ ${format(quote?.amount ?? 0)}`}
    </Text>
  );
}

interface MaxAmountProps {
  maxTradableAmount: number | undefined;
  onMaxPress: () => void;
  isLoading?: boolean;
}

/**
 * The part of the translated sentence marked as max becomes the button that calls onMaxPress, so a
 * translation without that mark offers nothing to press.
 */
export function MaxAmountHelper({
  maxTradableAmount,
  onMaxPress,
  isLoading = false,
}: MaxAmountProps) {
  const asset = useTap(futuresSelectedPaymentMethod$)?.inputAsset ?? FUTURES_PAYMENT_CURRENCY;
  const amount = useAssetFormatter(asset, { rounding: 'down', isOwn: true })(
    maxTradableAmount ?? 0,
  );
  // An undefined limit means not known yet, which differs from 0. The skeleton keeps the
  // placeholder 0 above from being read as a real limit.
  const isWaiting = isLoading || maxTradableAmount === undefined;
  return (
    <Text skeleton={isWaiting} skeletonWidth={200} textAlign="center" tone="neutral" type="body2">
      <Trans
        components={{
          max: <Text accessibilityRole="button" onPress={onMaxPress} tone="brand" type="label2" />,
        }}
        i18nKey="FUTURES.AMOUNT_INPUT.MAX_AMOUNT"
        values={{ amount }}
      />
    </Text>
  );
}

const TYPING_PAUSE_MS = 1000;

interface PositionSizeProps extends MinimumProps {
  amount: string;
  maxTradableAmount: number | undefined;
  onMaxPress: () => void;
  isPTLLimitLoading: boolean;
}

/** An amount that is still too small only because it is still being typed is not called so. */
export function PositionSizeHelperText({
  amount,
  maxTradableAmount,
  minOrderSize,
  onMaxPress,
  isPTLLimitLoading,
}: PositionSizeProps) {
  const { t } = useTranslation();
  const format = useInputFormatter({ rounding: 'up' });
  // Zero is left out, since an untouched input is not an error.
  const isTooSmall = Number(amount) > 0 && Number(amount) < minOrderSize;
  const [isTold, setIsTold] = useState(false);
  // Resets during render, once the amount is large enough or cleared. Otherwise isTold would stay
  // true, and the next small amount would be called too small at once, without the pause.
  if (isTold && !isTooSmall) setIsTold(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each further key begins the pause anew
  useEffect(() => {
    if (!isTooSmall) return undefined;
    const timer = setTimeout(() => setIsTold(true), TYPING_PAUSE_MS);
    // Drops the pending timer at each change and on unmount. With a minimum of 5, typing 1 starts
    // the pause, and a 2 typed within the second makes it 12 and cancels the message.
    return () => clearTimeout(timer);
  }, [amount, minOrderSize, isTooSmall]);

  if (isTold && isTooSmall) {
    const text = t('FUTURES.AMOUNT_INPUT.ERROR.BELOW_MINIMUM', { amount: format(minOrderSize) });
    return (
      <Layout aria-live="polite" role="status">
        <Badge iconLeft={Warning} size="md" text={text} tone="negative" />
      </Layout>
    );
  }
  // The maximum is offered only while the amount is exactly '0'. Any other text that is not being
  // called too small gets an empty Layout.
  if (amount !== '0') return <Layout />;
  return (
    <MaxAmountHelper
      isLoading={isPTLLimitLoading}
      maxTradableAmount={maxTradableAmount}
      onMaxPress={onMaxPress}
    />
  );
}

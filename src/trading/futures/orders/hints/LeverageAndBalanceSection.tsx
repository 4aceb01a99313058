/*
 * Shows what stands under the amount of an order: the leverage with the size of the position, and
 * one line of help or warning. `LeverageAndBalanceSection` takes the limits and the quote from its
 * parent and hands them on to `FuturesAmountSourceAssetHelper`. That one adds what the stores know
 * about payment methods and the flow, lets `chooseHint` pick a single hint, and renders the
 * component for it. The leverage and the dollar margin are read from the shared order, so they
 * don't pass through the props.
 */
import { useTap } from '@frontend/app-core';
import { BaseDropdownButton, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { View } from 'react-native';
import { useRootNavigation } from '../../../../base/navigation';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';

import { calculateSize } from '../../review/calculateSize';
import { flowType$, futuresSelectedPaymentMethod$, triggers$ } from '../futuresOrders';
import { getMinOrderSize } from '../limits/orderSizes';
import { availablePaymentMethods$ } from '../payment/availablePaymentMethods';
import { usePartialOrderForm } from '../payment/orderForm';
import { useIsPayerMarketClosed } from '../paymentMethods/groups';
import { useTranslation } from '../texts';
import type { FuturesPaymentMethod } from '../types';
import { chooseHint } from './chooseHint';
import {
  AddFundsHint,
  ChangePaymentMethodHint,
  HintLine,
  MarginValueHelperText,
  MaxTradeSizeHint,
  PositionSizeHelperText,
  SecuresLoansHint,
  type ShownQuote,
  TopUpFundsHint,
  WalletLimitHint,
} from './hintLines';
import { PredictAmountPayout } from './PredictAmountPayout';

/** How many times the stake the position is, and what that makes of it. */
export function SelectedLeverage({ disabled, asset }: { disabled: boolean; asset: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { leverage } = usePartialOrderForm();
  // The margin in dollars is an empty string while a conversion has no quote. `Number` turns that
  // into 0, so the size starts from 0 until the quote arrives.
  const size = calculateSize(Number(useTap(triggers$.quoteAmount)), leverage);
  const format = useAssetFormatter(FUTURES_PAYMENT_CURRENCY);
  return (
    <Layout align="center" gap={3} horizontal justify="center">
      <BaseDropdownButton
        accessibilityLabel={t('FUTURES.LEVERAGE.CHANGE', { leverage, asset })}
        disabled={disabled}
        onPress={() => navigation.navigate('FuturesLeverageSheet')}
        size="sm"
        testID="SelectedLeverage"
        value={`${leverage}×`}
      />
      <Text tone="neutral" type="body2">
        {t('FUTURES.LEVERAGE.POSITION', { size: format(size) })}
      </Text>
    </Layout>
  );
}

/**
 * The limits may be undefined. `chooseHint` gets them as they are, so that it can tell an unknown
 * limit from one of 0; zeros are filled in only for the hints that display them.
 */
interface SourceHelperProps {
  amount: string;
  minOrderSize: number;
  onSelectMaxAmount: () => void;
  quote: ShownQuote | undefined;
  quoteLoading: boolean;
  isPTLError: boolean;
  isPTLLimitLoading: boolean;
  maxOrderSize: number | undefined;
  maxTradableAmount: number | undefined;
  isCappedByLoans: boolean;
}

/**
 * A method without a known balance counts as holding 0. The minimum is that of the method's own
 * asset, since `available` is compared with it directly.
 */
const isEnough = ({ available = 0, asset, disabled }: FuturesPaymentMethod) =>
  !disabled && available >= getMinOrderSize(asset);

/** The line under the amount. */
export function FuturesAmountSourceAssetHelper({
  amount,
  minOrderSize,
  maxOrderSize,
  maxTradableAmount,
  ...props
}: SourceHelperProps) {
  const { t } = useTranslation();
  const isMarketClosed = useIsPayerMarketClosed();
  const methods = useTap(availablePaymentMethods$.availableMethods);
  const instantMethods = useTap(availablePaymentMethods$.instantMethods);
  const isPrediction = useTap(flowType$) === 'predict';
  // A missing method or a missing `instant` both count as no wallet.
  const isWallet = useTap(futuresSelectedPaymentMethod$)?.instant === true;
  // Which hint wins when several would fit is decided in `chooseHint` alone; the switch below only
  // renders its answer. A quote that is still loading counts as one, so the line for it can show
  // its loading state instead of giving way to another hint.
  const hint = chooseHint({
    amount,
    minOrderSize,
    maxOrderSize,
    maxTradableAmount,
    isCappedByLoans: props.isCappedByLoans,
    isWallet,
    isPTLError: props.isPTLError,
    canPayOtherwise: [...methods, ...instantMethods].some(isEnough),
    hasQuote: props.quote !== undefined || props.quoteLoading,
    isPrediction,
  });
  switch (hint) {
    // The same failure has two texts: a closed market of the payer explains it, otherwise there is
    // just no price.
    case 'limitsFailed':
      return (
        <HintLine
          text={t(`FUTURES.AMOUNT_INPUT.ERROR.${isMarketClosed ? 'MARKET_CLOSED' : 'NO_PRICE'}`)}
        />
      );
    case 'changePaymentMethod':
      return <ChangePaymentMethodHint minOrderSize={minOrderSize} />;
    case 'addFunds':
      return <AddFundsHint minOrderSize={minOrderSize} />;
    // The zeros here and in the cases below satisfy the types of the hints, which need a number.
    case 'maxTradeSize':
      return <MaxTradeSizeHint maxOrderSize={maxOrderSize ?? 0} />;
    case 'topUpFunds':
      return <TopUpFundsHint amount={amount} maxTradableAmount={maxTradableAmount ?? 0} />;
    case 'walletLimit':
      return <WalletLimitHint limit={maxTradableAmount ?? 0} />;
    case 'securesLoans':
      return <SecuresLoansHint free={maxTradableAmount ?? 0} />;
    case 'marginValue':
      return (
        <MarginValueHelperText
          amount={amount}
          isQuoteLoading={props.quoteLoading}
          quote={props.quote}
        />
      );
    case 'payout':
      return <PredictAmountPayout />;
    case 'positionSize':
      // The maximum offered is the lower of the two limits: with 500 tradable and an order limit
      // of 200 it is 200. An unknown order limit counts as infinite, while an unknown tradable
      // amount stays undefined rather than becoming a number.
      return (
        <PositionSizeHelperText
          amount={amount}
          isPTLLimitLoading={props.isPTLLimitLoading}
          // What a press on it enters.
          maxTradableAmount={
            maxTradableAmount && Math.min(maxTradableAmount, maxOrderSize ?? Infinity)
          }
          minOrderSize={minOrderSize}
          onMaxPress={props.onSelectMaxAmount}
        />
      );
  }
}

/**
 * Three props carry other names here than in the helper and are renamed on the way; the remaining
 * ones go through unchanged as `limits`. A prop added to `SourceHelperProps` therefore reaches the
 * helper without a change below.
 */
interface SectionProps
  extends Omit<SourceHelperProps, 'onSelectMaxAmount' | 'quote' | 'quoteLoading'> {
  asset: string;
  paymentMethod: FuturesPaymentMethod | undefined;
  onMaxAmountPress: () => void;
  conversionQuoteToShow: ShownQuote | undefined;
  isQuoteLoading: boolean;
}

/**
 * The least height of the hint's box for each flow. It is reserved even while there is no payment
 * method and the box is empty, so a hint that fits doesn't move the layout when it appears.
 */
const HEIGHTS = { trade: 50, predict: 75 };

export function LeverageAndBalanceSection({
  asset,
  paymentMethod,
  onMaxAmountPress,
  conversionQuoteToShow,
  isQuoteLoading,
  ...limits
}: SectionProps) {
  // A prediction shows no leverage button, and its box is higher.
  const flowType = useTap(flowType$);
  return (
    <Layout gap={4}>
      {flowType === 'trade' && <SelectedLeverage asset={asset} disabled={false} />}
      <View style={{ minHeight: HEIGHTS[flowType], alignItems: 'center', paddingHorizontal: 24 }}>
        {paymentMethod && (
          <FuturesAmountSourceAssetHelper
            {...limits}
            onSelectMaxAmount={onMaxAmountPress}
            quote={conversionQuoteToShow}
            quoteLoading={isQuoteLoading}
          />
        )}
      </View>
    </Layout>
  );
}

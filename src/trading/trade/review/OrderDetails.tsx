/*
 * Draws the body of an order's review: the amount as a heading, and a table of price, timing, fee
 * and total below it. `OrderDetails` chooses between a single asset and a bundle by the order's
 * params. Amounts come from the quote, so skeletons stand in until it arrives; a bundle's table
 * also waits for its parts. `isEstimate` is passed down to mark the figures that may still change.
 */
import type { BundleQuote, PtlQuote } from '@frontend/cts-core';
import { useAppDimensions, useIsDense } from '@frontend/design-system-core';
import { Container, Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useStackNavigation } from '../../../base/navigation';
import {
  getMaxAssetDecimals,
  isUSDG,
  TradeAssetIcon,
  useAssetName,
  useGetAssetInfoMap,
} from '../../../markets/markets';

import { BundlePartsRow } from '../bundle/BundlePartsRow';
import { toMarketWorth } from '../bundle/bundleOrder';
import { useIsAutoEarning } from './disclaimers/AutoEarnDisclaimers';
import { isBundleOrder, tradedAssetOf } from './orderPlan';
import {
  AmountRow,
  ConfirmTableSkeleton,
  FeeRow,
  LivePriceRow,
  PayWithRow,
  PriceRow,
  RewardsRateRow,
  TextRow,
  TimingRows,
  TotalRow,
  useAmountText,
} from './rows';
import { StackedIcons } from './StackedIcons';
import { useTranslation } from './texts';
import type { ReviewedOrder } from './useReviewedOrder';

interface OrderDetailsProps {
  order: ReviewedOrder;
  quote: PtlQuote | undefined;
  /** The order runs later, at the price of that moment. */
  isEstimate: boolean;
}

/** The traded side and the other, as the ledger will hold them. Of an estimate, only one is sure. */
function toSides({ order: { params, order }, quote, isEstimate }: OrderDetailsProps) {
  // The side named by `amount_asset` is the one the customer fixed. In an estimate with 'spend'
  // fixed, the spend amount is exact and the receive amount approximate; without an estimate
  // neither is marked. The amount is undefined until there is a quote.
  const sideOf = (side: 'spend' | 'receive') => ({
    asset: params[`${side}Asset`],
    amount: quote?.[side].amount,
    isApproximate: isEstimate && order.amount_asset !== side,
  });
  // A conversion is treated like a buy here: what is received counts as the traded side.
  return params.tradeType === 'sell'
    ? { traded: sideOf('spend'), other: sideOf('receive') }
    : { traded: sideOf('receive'), other: sideOf('spend') };
}

/** About how wide a character of each is, in points. */
const FIGURE_TYPES = [
  ['heading2', 20],
  ['heading3', 16],
  ['heading4', 14],
] as const;
/**
 * Taken off the width before the text is measured against it, in the same unit.
 */
const MARGINS = 32;

/**
 * Takes the first type that fits, so `FIGURE_TYPES` must stay ordered from widest to narrowest. At
 * a width of 390, 358 remain: 17 characters need 340 and get 'heading2', 18 would need 360 and get
 * 'heading3', and 30 fit none and fall to 'heading5'.
 */
const typeThatFits = (text: string, width: number) =>
  FIGURE_TYPES.find(([, each]) => text.length * each <= width - MARGINS)?.[0] ?? 'heading5';

const useIconSize = () => (useIsDense() ? 'lg' : 'xxl');

function Heading(props: OrderDetailsProps) {
  const { t } = useTranslation();
  const iconSize = useIconSize();
  const { params } = props.order;
  const { traded, other } = toSides(props);
  // The width is divided by the font scale because the character widths hold for unscaled text. At
  // a scale of 2, a width of 390 counts as 195, which leaves 163 and room for 8 characters of
  // 'heading2'.
  const { width, fontScale } = useAppDimensions();
  const tradedText = useAmountText(traded);
  const otherText = useAmountText(other);
  const { asset, asset_class } = traded.asset;
  return (
    <Layout align="center" gap={2} spacingBottom={3} spacingTop={3}>
      {params.tradeType === 'convert' ? (
        <StackedIcons receive={params.receiveAsset} spend={params.spendAsset} />
      ) : (
        <TradeAssetIcon asset={asset} assetClass={asset_class} size={iconSize} />
      )}
      <Text
        skeleton={!props.quote}
        skeletonWidth={200}
        maxWidth="100%"
        spacingTop={3}
        testID="ReviewAmount"
        textAlign="center"
        type={typeThatFits(tradedText, width / fontScale)}
      >
        {tradedText}
      </Text>
      <Text skeleton={!props.quote} skeletonWidth={100} textAlign="center" tone="neutral">
        {t('PTL.CONFIRM.FOR', { amount: otherText })}
      </Text>
    </Layout>
  );
}

/**
 * Needs a quote, so `SingleDetails` renders it only once there is one.
 */
function Table(props: OrderDetailsProps & { quote: PtlQuote }) {
  const { order, quote, isEstimate } = props;
  const { params, method, isEquity, isMarketUnavailable } = order;
  const { traded, other } = toSides(props);
  // Asked for every asset, since a hook can't be called conditionally; the rewards row below also
  // requires the received asset to be USDG.
  const isAutoEarning = useIsAutoEarning(params.receiveAsset);
  return (
    <>
      <PriceRow isEstimate={isEstimate} order={order} quote={quote} />
      {isEquity && isMarketUnavailable && <LivePriceRow stock={tradedAssetOf(params).asset} />}
      <TimingRows order={order} quote={quote} />
      {quote.fee && (
        <FeeRow fee={quote.fee} isApproximate={isEstimate} order={order} quote={quote} />
      )}
      {method && <PayWithRow method={method} />}
      {isUSDG(params.receiveAsset) && isAutoEarning && <RewardsRateRow />}
      <AmountRow
        {...traded.asset}
        amount={traded.amount}
        isApproximate={traded.isApproximate}
        type={params.tradeType}
      />
      <Divider />
      <TotalRow {...other} type={params.tradeType} />
    </>
  );
}

/** A bundle has no price that could tell of the spread, so it has a row. */
function BundleWorthRows({ order, quote, isEstimate }: OrderDetailsProps & { quote: PtlQuote }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { tradeType, spendAsset, receiveAsset } = order.params;
  const isBuy = tradeType === 'buy';
  // The money side of the order: what a buy spends, or what a sale brings in. Worth and spread are
  // both shown in it.
  const asset = isBuy ? spendAsset : receiveAsset;
  const { data: catalogue } = useGetAssetInfoMap();
  // The catalogue may still be loading, in which case the lookup passes on undefined.
  const decimals = getMaxAssetDecimals(catalogue?.[asset.asset], 'full');
  const { worth, spread } = toMarketWorth(quote, isBuy, decimals);
  const worthText = useAmountText({ asset, amount: worth });
  const spreadText = useAmountText({ asset, amount: spread });
  const formatPercent = usePercentFormatter();
  // Given in percent: '1.5' is divided by 100 to 0.015 for the formatter, while the panel receives
  // the value as it is.
  const { spread_percent } = quote;
  // Without a spread neither row is drawn; comparing as a number also catches '0.00'. This return
  // has to stay below the hooks, which must run in the same order on each render.
  if (Number(spread_percent) === 0) return null;
  return (
    <>
      <TextRow label={t('PTL.CONFIRM.BUNDLE.WORTH')} value={worthText} />
      <TextRow
        label={t('PTL.CONFIRM.BUNDLE.SPREAD', {
          percent: formatPercent(Number(spread_percent) / 100),
        })}
        onExplain={() =>
          navigation.navigate('PriceInfoPanel', { tradeType, spread_percent, isEstimate })
        }
        value={spreadText}
      />
    </>
  );
}

/** A bundle has no units: the figure is the money, and a row opens what it is made of. */
function BundleDetails({
  order,
  quote,
  parts,
  isEstimate,
}: OrderDetailsProps & { parts?: BundleQuote }) {
  const { t } = useTranslation();
  const { params, method } = order;
  const { asset } = tradedAssetOf(params);
  // Falls back to the bundle's code while no name is known.
  const name = useAssetName({ asset, asset_class: 'bundle' }) ?? asset;
  const isSale = params.tradeType === 'sell';
  // The same money figure serves as the heading and as the total: what a sale pays out, or what is
  // spent otherwise.
  const paid = isSale ? quote?.receive : quote?.spend;
  const total = { asset: params[isSale ? 'receiveAsset' : 'spendAsset'], amount: paid?.amount };
  const text = useAmountText(total);
  return (
    <>
      <Layout align="center" gap={2} spacingBottom={3} spacingTop={3}>
        <TradeAssetIcon asset={asset} assetClass="bundle" size={useIconSize()} />
        <Text
          skeleton={!quote}
          skeletonWidth={200}
          spacingTop={3}
          testID="ReviewAmount"
          textAlign="center"
          type="heading2"
        >
          {text}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t(isSale ? 'PTL.CONFIRM.BUNDLE.FROM' : 'PTL.CONFIRM.BUNDLE.OF', { name })}
        </Text>
      </Layout>
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        {quote && parts ? (
          <>
            <TimingRows order={order} quote={quote} />
            <BundlePartsRow
              isEstimate={isEstimate}
              quote={parts}
              symbol={asset}
              total={total}
              tradeType={isSale ? 'sell' : 'buy'}
            />
            <BundleWorthRows isEstimate={isEstimate} order={order} quote={quote} />
            {quote.fee && (
              <FeeRow fee={quote.fee} isApproximate={isEstimate} order={order} quote={quote} />
            )}
            {method && <PayWithRow method={method} />}
            <Divider />
            <TotalRow {...total} type={params.tradeType} />
          </>
        ) : (
          <ConfirmTableSkeleton />
        )}
      </Container>
    </>
  );
}

/**
 * The quote is passed again after the check so that its type no longer includes undefined, as
 * `Table` requires.
 */
const SingleDetails = (props: OrderDetailsProps) => (
  <>
    <Heading {...props} />
    <Container horizontalPaddingSize="md" verticalPaddingSize="none">
      {props.quote ? <Table {...props} quote={props.quote} /> : <ConfirmTableSkeleton />}
    </Container>
  </>
);

/**
 * `parts` matters only to a bundle, whose table stays a skeleton without it.
 */
export const OrderDetails = (props: OrderDetailsProps & { parts?: BundleQuote }) =>
  isBundleOrder(props.order.params) ? <BundleDetails {...props} /> : <SingleDetails {...props} />;

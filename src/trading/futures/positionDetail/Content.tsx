/*
 * Shows the rows of figures under the chart, in one of three forms: a skeleton while loading, the
 * customer's result, size and funding rate when there is a position, and the contract's open
 * interest and funding rate when there is none. The rows share one card layout with a label on the
 * left and a value on the right. Position figures come from the position passed in, whereas the
 * contract's figures are read from live price observables by ticker.
 */
import type { Tone } from '@frontend/design-system-core';
import { Share } from '@frontend/design-system-icons';
import {
  Badge,
  Card,
  Group,
  Layout,
  ListItem,
  Text,
  TextTooltip,
} from '@frontend/design-system-ui-kit-mobile';
import {
  useAssetFormatter,
  useFormattedNumber,
  usePercentFormatter,
} from '@frontend/formatting-core';
import { useObserved } from '@frontend/hooks';
import {
  getFuturesTicker$,
  useFuturesPriceInfoObservable,
} from '@frontend/monorepo-websocket-legacy';
import { type ReactNode, useEffect } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { type FuturesPosition, getReturnOnMargin } from '../../../markets/futures';
import { changeTrend, PriceTrendArrow } from '../../../markets/markets';

import { fetchOpenOrders } from '../ledger/openOrders';
import { useTranslation } from './texts';

interface OfContract {
  /** The contract's symbol. */
  ticker: string;
}

interface OfPosition {
  position: FuturesPosition;
}

/**
 * Each row spreads its remaining props onto FigureCard, which spreads them onto Card. A row that
 * dropped them would lose its place in the group.
 */
type CardPlace = { groupPosition?: 'first' | 'middle' | 'last' };

interface FigureCardProps extends CardPlace {
  left: ReactNode;
  /**
   * May be left out or null while a value is unknown; the row then keeps its label.
   */
  right?: ReactNode;
  onPress?: () => void;
  accessibilityHint?: string;
  testID?: string;
}

/**
 * The left side takes the free width, so the value stays at the right edge.
 */
const FigureCard = ({ left, right, ...card }: FigureCardProps) => (
  <Card {...card}>
    <Layout align="center" gap={3} horizontal justify="between">
      <Layout align="center" flex gap={2} horizontal>
        {left}
      </Layout>
      <Layout align="end">{right}</Layout>
    </Layout>
  </Card>
);

/** The result so far; a press shares it. */
function Pnl({ position, ...card }: OfPosition & CardPlace) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatUsd = useAssetFormatter('USD', { sign: 'always', smallNumber: 'lt', isOwn: true });
  // Unsigned, because the arrow beside it already tells the direction; the dollar amount carries
  // its own sign.
  const formatPercent = usePercentFormatter({ decimals: 'long', sign: 'never' });
  // One tone colours the amount, the arrow and the percentage, so the three cannot disagree.
  const tone: Tone = changeTrend(position.profitAndLoss);
  return (
    <FigureCard
      {...card}
      accessibilityHint={t('FUTURES.OPEN_POSITION.SHARE_HINT')}
      left={
        <>
          <Text type="label2">{t('FUTURES.OPEN_POSITION.YOUR_POSITION')}</Text>
          <Share size="xs" tone="neutral" />
        </>
      }
      onPress={() =>
        navigation.navigate('FuturesSharePNLSheet', {
          position,
          displayedIn: 'futures-position-detail',
        })
      }
      right={
        <>
          <Text tone={tone} type="label1">
            {formatUsd(position.netUSD)}
          </Text>
          <Layout align="center" gap={1} horizontal>
            <PriceTrendArrow tone={tone} />
            <Text tone={tone} type="body3">
              {formatPercent(getReturnOnMargin(position))}
            </Text>
          </Layout>
        </>
      }
      testID="FuturesPnl"
    />
  );
}

function PositionSize({ position, ...card }: OfPosition & CardPlace) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatUsd = useAssetFormatter('USD', { isOwn: true });
  // May be undefined, in which case the badge is left out.
  const leverage = position.maxFixedLeverage;
  // Called even without a leverage, since a hook must run on every render; the text is then not
  // used.
  const times = useFormattedNumber(leverage);
  return (
    <FigureCard
      {...card}
      left={
        <>
          <TextTooltip
            onPress={() => navigation.navigate('PositionSizeExplanationSheet', { leverage })}
          >
            {t('FUTURES.POSITION_SIZE')}
          </TextTooltip>
          {leverage !== undefined && (
            <Badge emphasis="low" size="sm" text={`${times}×`} tone="neutral" />
          )}
        </>
      }
      right={<Text type="label2">{formatUsd(position.costUSD)}</Text>}
    />
  );
}

function FundingRate({ ticker, ...card }: OfContract & CardPlace) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatPercent = usePercentFormatter({ sign: 'exceptZero', decimals: 'precise' });
  const ticker$ = useFuturesPriceInfoObservable(ticker);
  // The rate is in per cent and the formatter takes a fraction, hence the division by 100 below:
  // 0.01 goes in as 0.0001.
  const rate = useObserved(() => ticker$?.fundingRate.get());
  return (
    <FigureCard
      {...card}
      left={
        <TextTooltip onPress={() => navigation.navigate('FuturesFundingRateInfoSheet')}>
          {t('FUTURES.FUNDING_RATE')}
        </TextTooltip>
      }
      right={rate ? <Text type="label2">{formatPercent(rate / 100)}</Text> : null}
    />
  );
}

/** As a text, which changes far less often than the price. */
function OpenInterest({ ticker, ...card }: OfContract & CardPlace) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatUsd = useAssetFormatter('USD', { notation: 'compact' });
  // The multiplication and the formatting happen inside the observed function, so what is observed
  // is the finished text and not the two raw numbers.
  const value = useObserved(() => {
    // The lookup is by the ticker in capitals. A missing ticker falls back to an empty object,
    // which leaves both values undefined.
    const { openInterest, price } = getFuturesTicker$(ticker.toUpperCase())?.get() ?? {};
    // Compared with undefined rather than tested for truth, so that an open interest of zero
    // counts as known. With 1200 contracts at a price of 50, the formatter gets 60000; if either
    // value is missing, it gets undefined.
    const isKnown = openInterest !== undefined && price !== undefined;
    return String(formatUsd(isKnown ? openInterest * price : undefined));
  });
  return (
    <FigureCard
      {...card}
      left={
        <TextTooltip onPress={() => navigation.navigate('FuturesOpenInterestInfoSheet')}>
          {t('FUTURES.OPEN_NEW_POSITION.OPEN_INTEREST')}
        </TextTooltip>
      }
      right={<Text type="label2">{value}</Text>}
    />
  );
}

/**
 * Both groups below pass this list as the children they allow, so a new kind of row has to be
 * added here as well as to its group.
 */
const CARDS = [Pnl, PositionSize, FundingRate, OpenInterest];

function OpenPositionContent({ position, ticker }: OfPosition & OfContract) {
  // Asks for the open orders once, when the figures of a position first appear. The void matters:
  // React would take a returned promise for a cleanup function.
  useEffect(() => void fetchOpenOrders(), []);
  return (
    <Group allowed={CARDS}>
      <Pnl position={position} />
      <PositionSize position={position} />
      <FundingRate ticker={ticker} />
    </Group>
  );
}

/**
 * The funding rate is in both forms, as it belongs to the contract and not to the position.
 */
const NewPositionContent = ({ ticker }: OfContract) => (
  <Group allowed={CARDS}>
    <OpenInterest ticker={ticker} />
    <FundingRate ticker={ticker} />
  </Group>
);

/**
 * The labels stand in the order of the rows for an open position. The const assertion keeps them
 * as literal text keys, which also serve as React keys.
 */
const PLACEHOLDERS = ['FUTURES.PNL', 'FUTURES.POSITION_SIZE', 'FUTURES.FUNDING_RATE'] as const;

function ContentSkeleton() {
  const { t } = useTranslation();
  // The first row stands for the result, which has an amount above a percentage, so it gets a
  // wider bar and a second one beneath; the other rows have a single value.
  return (
    <Group>
      {PLACEHOLDERS.map((label, index) => (
        <Card key={label}>
          <ListItem verticalPaddingSize="none">
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel skeleton skeletonWidth={80} />
              <ListItem.SecondaryLabel>{t(label)}</ListItem.SecondaryLabel>
            </ListItem.Left>
            <ListItem.Right>
              <ListItem.RightPrimaryLabel skeleton skeletonWidth={index === 0 ? 120 : 80} />
              {index === 0 && <ListItem.SecondaryLabel skeleton skeletonWidth={80} />}
            </ListItem.Right>
          </ListItem>
        </Card>
      ))}
    </Group>
  );
}

/** The figures of the customer's position; without one, those of the contract. */
export function Content({
  position,
  ticker,
  isLoading,
}: OfContract & { position?: FuturesPosition; isLoading: boolean }) {
  // Comes before the look at the position: while loading, a missing position means nothing yet,
  // and the rows for a contract without one would flash up first.
  if (isLoading) return <ContentSkeleton />;
  return position ? (
    <OpenPositionContent position={position} ticker={ticker} />
  ) : (
    <NewPositionContent ticker={ticker} />
  );
}

/*
 * Draws one trade of the feed as a row with its side and its worth, and a placeholder row of the
 * same layout. The worth is the cost times the rate, formatted in the currency that is passed in,
 * so the caller has to choose the two together.
 */
import { ArrowDown, ArrowTop } from '@frontend/design-system-icons';
import { CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { memo } from 'react';
import Animated, { FadeInUp, FadeOutDown } from 'react-native-reanimated';
import { useTranslation } from './texts';

const ENTERING = FadeInUp.duration(500);
const EXITING = FadeOutDown.duration(500);

/**
 * The icon, the tone and the text key of a side stay together, so a row can't mix them.
 */
const BUY = { icon: ArrowTop, tone: 'positive', key: 'TRADES_FEED.FEED_ITEM.SIDE.BUY' } as const;
const SELL = { icon: ArrowDown, tone: 'negative', key: 'TRADES_FEED.FEED_ITEM.SIDE.SELL' } as const;

const ROW = { align: 'center', gap: 4, horizontal: true, spacingVertical: 3 } as const;

interface FeedItemProps {
  tradeType: string;
  tradeCost: number;
  appCurrency: string;
  rate?: number;
}

function FeedItemComponent({ tradeType, tradeCost, appCurrency, rate = 1 }: FeedItemProps) {
  const { t } = useTranslation();
  // Anything other than `buy` is drawn as a sale.
  const { icon, tone, key } = tradeType === 'buy' ? BUY : SELL;
  // Without a rate the cost stays as it is: 20 at a rate of 0.9 shows 18, and without one 20.
  const amount = useFormattedAsset(tradeCost * rate, appCurrency, {
    decimals: 'display',
    sign: 'never',
  });
  return (
    <Animated.View entering={ENTERING} exiting={EXITING} testID="FeedItem">
      <Layout {...ROW}>
        <CircleIcon emphasis="low" icon={icon} size="sm" tone={tone} />
        <Layout flex horizontal justify="between">
          <Text tone={tone} type="label2">
            {t(key)}
          </Text>
          <Text tone={tone} type="value2">
            {amount}
          </Text>
        </Layout>
      </Layout>
    </Animated.View>
  );
}

/**
 * The props are plain strings and numbers, so a row whose values stay the same is skipped when a
 * new trade redraws the list.
 */
export const FeedItem = memo(FeedItemComponent);

export const FeedItemSkeleton = () => (
  <Layout {...ROW}>
    <CircleIcon emphasis="low" icon={ArrowTop} size="sm" skeleton />
    <Layout flex horizontal justify="between">
      <Text skeleton skeletonWidth={30} type="label2" />
      <Text skeleton skeletonWidth={55} type="value2" />
    </Layout>
  </Layout>
);

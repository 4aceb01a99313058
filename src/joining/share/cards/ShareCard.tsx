/*
 * Lays out the picture that all share cards have in common and exposes it for sharing. The props
 * decide among three states: a failure message, a spinner, or the body with title, figure, change
 * and caption, with the chart behind it. Only in the last state does the caller's ref reach the
 * hook that publishes the handle, along with the value, the message and the view to capture. Sizes
 * follow from `cardWidth`, so the proportions hold at any width.
 */
import { Foundation, useTextColor } from '@frontend/design-system-core';
import { Vorlan } from '@frontend/design-system-icons';
import {
  GradientView,
  Layout,
  LoadingSpinner,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { type ShareComponentHandle, useShareComponentRefHandle } from '@frontend/rewards-core';
import { type ReactNode, type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DarkTheme } from '../../../base/theme';
import type { ShareMessage } from '../links/useShareMessages';
import { useTranslation } from '../texts';
import { PortfolioShareChart } from './PortfolioShareChart';
import { ScalableText } from './ScalableText';

/** What every card of a share sheet takes from it. */
export interface ShareCardProps {
  /** In layout points. */
  cardWidth: number;
  ref?: Ref<ShareComponentHandle>;
}

/**
 * The message fields are optional: a card without them shares an empty text and does not count as
 * loading.
 */
export interface ShareCardContent extends ShareCardProps, Partial<ShareMessage> {
  /**
   * Handed to analytics through the handle, and also part of the test id.
   */
  shareType: string;
  /** Over the figure. */
  title: string;
  icon?: ReactNode;
  /** The figure, as analytics learn it too. */
  value: string;
  tone?: 'primary' | 'positive';
  change?: { text: string; tone: 'positive' | 'negative' | 'neutral' };
  /** Beside the change, or in its place. */
  caption?: string;
  chartData?: readonly number[];
  /**
   * Takes precedence over `isLoading`: with both set, the message is shown and not the spinner.
   */
  hasFailed?: boolean;
}

/**
 * A card 300 wide is 360 high, and its chart takes 0.38 of that, 136.8.
 */
const HEIGHT_OF_WIDTH = 1.2;
const CHART_OF_HEIGHT = 0.38;
/**
 * Used for the content's style and for the room left to the figure. The two must agree, or the
 * figure is sized for a width it doesn't have.
 */
const PADDING = Foundation.spacing[5];
const BACKDROP = ['#4537E0', '#2A1E9E', '#170F5C'];

function Body({ cardWidth, title, icon, value, tone, change, caption }: ShareCardContent) {
  return (
    <Layout gap={2}>
      <Layout align="center" gap={3} horizontal>
        {icon}
        <Text flexShrink={1} numberOfLines={1} type="label1">
          {title}
        </Text>
      </Layout>
      <ScalableText room={cardWidth - 2 * PADDING} tone={tone} value={value} />
      <Layout gap={2} horizontal>
        {change && (
          <Text tone={change.tone} type="label2">
            {change.text}
          </Text>
        )}
        {caption && (
          <Text flexShrink={1} tone="neutral" type="body2">
            {caption}
          </Text>
        )}
      </Layout>
    </Layout>
  );
}

/** A picture to be shared. It looks the same whatever theme the customer has chosen. */
export function ShareCard(props: ShareCardContent) {
  const { t } = useTranslation();
  const { cardWidth, ref, shareType, value, chartData, hasFailed = false } = props;
  const { shareMessage = '', isLoading = false } = props;
  // Points at the outer view, so backdrop, chart and text all belong to what is captured.
  const viewShotRef = useRef<View>(null);
  const height = cardWidth * HEIGHT_OF_WIDTH;
  // Called on every render with only `ref` varying, since a hook may not be skipped while the card
  // loads.
  useShareComponentRefHandle({
    // Without a handle there is nothing to share yet.
    ref: isLoading || hasFailed ? undefined : ref,
    shareType,
    shareValue: value,
    shareMessage,
    viewShotRef,
  });
  return (
    <DarkTheme>
      <View
        // Android would leave out a view that only holds others, and with it the picture.
        collapsable={false}
        ref={viewShotRef}
        style={[styles.card, { width: cardWidth, height }]}
        testID={`ShareCard-${shareType}`}
      >
        <GradientView colors={BACKDROP} end={{ x: 0.6, y: 1 }} style={StyleSheet.absoluteFill} />
        {chartData && !isLoading && (
          <Chart chartData={chartData} height={height * CHART_OF_HEIGHT} />
        )}
        <Layout flex gap={5} style={styles.content}>
          <Layout align="center" gap={2} horizontal>
            <Vorlan size="sm" tone="primary" />
            <Text type="label2">{t('SHARE.CARD.BRAND')}</Text>
          </Layout>
          {hasFailed && <StateMessage body={t('SHARE.CARD.FAILED')} />}
          {isLoading && !hasFailed && (
            <Layout align="center" flex justify="center">
              <LoadingSpinner />
            </Layout>
          )}
          {!isLoading && !hasFailed && <Body {...props} />}
        </Layout>
      </View>
    </DarkTheme>
  );
}

/**
 * A component of its own so that `useTextColor` runs beneath `DarkTheme`. Called in `ShareCard`,
 * it would run outside that theme and could give the line a colour of the customer's own.
 */
const Chart = (props: { chartData: readonly number[]; height: number }) => (
  <PortfolioShareChart {...props} strokeColor={useTextColor({ tone: 'primary' })} />
);

/**
 * The backdrop and the chart fill the card to its edges, and `overflow` trims them to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: Foundation.borderRadius[7], overflow: 'hidden' },
  content: { padding: PADDING },
});

/*
 * Shows a share's corporate actions as tiles in a row that scrolls sideways. The fetched events go
 * through toTiles, which drops those without a kind and sorts the rest, and QueryState then
 * chooses between skeleton, failure, nothing and the row. A tile builds its text keys from its
 * kind, so a new kind needs both a title and a _DETAIL text in texts.ts.
 */
import { queryRequestParam } from '@frontend/app-core';
import { Foundation } from '@frontend/design-system-core';
import { Card, Layout, QueryState, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  DEFAULT_FALLBACK,
  useDateTimeFormatter,
  useNumberFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import {
  type CorporateActionEvent,
  useGetCorporateActions,
} from '@frontend/zweb-internal-handlers';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EQUITY_QUOTE_ASSET } from '../../../markets/markets';
import { type CorporateActionKind, getCorporateActionKind } from './corporateActionKinds';
import { noticesTexts } from './texts';

const { useTranslation } = noticesTexts;

const TILE_WIDTH = 156;
/**
 * 60 × 60 × 1000. As the query's staleTime it lets an answer less than an hour old count as fresh.
 */
const HOUR_MS = 3_600_000;

/**
 * Without a title the heading turns into a placeholder and gives up its header role, so a screen
 * reader isn't offered an empty header. SkeletonLoader relies on this.
 */
const TileSection = ({ title, children }: { title?: string; children: ReactNode }) => (
  <Layout gap={3}>
    <Text
      accessibilityRole={title ? 'header' : undefined}
      skeleton={!title}
      skeletonWidth={80}
      type="label1"
    >
      {title}
    </Text>
    <ScrollView
      contentContainerStyle={styles.tiles}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.toTheEdges}
    >
      {children}
    </ScrollView>
  </Layout>
);

export const SkeletonLoader = ({ squareSize }: { squareSize: number }) => (
  <TileSection>
    {['first', 'second', 'third'].map((key) => (
      <Skeleton key={key} style={[styles.square, { width: squareSize, height: squareSize }]} />
    ))}
  </TileSection>
);

function Tile({ kind, ...event }: CorporateActionEvent & { kind: CorporateActionKind }) {
  const { t } = useTranslation();
  // A day without an hour, sent as midnight there: in America it would else be the day before.
  const formatDate = useDateTimeFormatter('medium', 'date', { utc: true });
  const formatCash = usePriceFormatter(event.currencyCode ?? EQUITY_QUOTE_ASSET);
  const formatNumber = useNumberFormatter();
  // The terms are made for every kind, as a text ignores those it doesn't name. A missing symbol
  // becomes DEFAULT_FALLBACK, which the check on the finished sentence looks for.
  const terms = {
    cash: formatCash(event.cash),
    ratio: formatNumber(event.adjustmentValue),
    shares: formatNumber(event.shares),
    symbol: event.newSymbol ?? DEFAULT_FALLBACK,
  };
  // A sentence that contains the fallback is left out. A SPINOFF without newSymbol thus shows only
  // its date and title, while an EARNINGS_CALL, whose text names no terms, keeps its detail.
  const detail = t(`ASSET_DETAIL.CORPORATE_ACTIONS.${kind}_DETAIL`, terms);
  return (
    <Layout style={styles.tile}>
      <Card fullHeight gap={1}>
        <Text tone="brand" type="caption1">
          {formatDate({ unixTimestamp: event.date })}
        </Text>
        <Text type="label2">{t(`ASSET_DETAIL.CORPORATE_ACTIONS.${kind}`)}</Text>
        {!detail.includes(DEFAULT_FALLBACK) && (
          <Text tone="neutral" type="body3">
            {detail}
          </Text>
        )}
      </Card>
    </Layout>
  );
}

/**
 * flatMap filters and labels in one pass, since an empty array adds nothing to the result. It also
 * makes a new array, so the sort, which works in place, leaves the query's own events in their
 * order.
 */
const toTiles = (events: readonly CorporateActionEvent[]) =>
  events
    .flatMap((event) => {
      const kind = getCorporateActionKind(event);
      return kind ? { ...event, kind } : [];
    })
    .sort((one, other) => one.date - other.date);

export function CorporateActions({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { data, isError, isPaused, refetch } = useGetCorporateActions({
    params: { query: { ...queryRequestParam, symbol } },
    options: { staleTime: HOUR_MS },
  });
  // Until there is an answer, data stays undefined rather than becoming an empty list. When no
  // event has a kind, the empty state of null leaves out the heading too.
  return (
    <QueryState
      empty={null}
      failure={{ title: t('ASSET_DETAIL.CORPORATE_ACTIONS.ERROR') }}
      name="Corporate actions"
      query={{ data: data && toTiles(data.events), isError, isPaused, refetch }}
      skeleton={<SkeletonLoader squareSize={108} />}
    >
      {(tiles) => (
        <TileSection title={t('ASSET_DETAIL.CORPORATE_ACTIONS.TITLE')}>
          {tiles.map((tile) => (
            <Tile key={tile.id} {...tile} />
          ))}
        </TileSection>
      )}
    </QueryState>
  );
}

const { spacing } = Foundation;

/**
 * The negative margin pulls the row out over the page's side padding, and the equal padding inside
 * brings the first tile back in line with the heading.
 */
const styles = StyleSheet.create({
  toTheEdges: { marginHorizontal: -spacing[5] },
  tiles: { gap: spacing[3], paddingHorizontal: spacing[5] },
  tile: { width: TILE_WIDTH },
  square: { borderRadius: spacing[5] },
});

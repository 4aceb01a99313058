/*
 * Shows one contract as a full screen: notices, price header, chart, figures and order buttons.
 * The route's ticker is first resolved to an instrument, with a loader or an unknown-contract
 * message when there is none. The position is then read in one place and handed down to the chart,
 * the figures and the footer, so they agree on whether it exists. That same place remembers the
 * last entry price, which is how the screen can tell that a position has ended while it was open.
 */
import { useTap } from '@frontend/app-core';
import { BackHistory } from '@frontend/design-system-icons';
import { Derivatives } from '@frontend/design-system-mobile-illustrations';
import {
  ErrorBoundary,
  IconButton,
  Layout,
  Notification,
  Screen,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { FuturesInstrument } from '@frontend/futures-handlers';
import { useEffect, useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { DarkTheme } from '../../../base/theme';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import {
  futuresPositionsStore$,
  useContractPosition,
  useIsFuturesReady,
} from '../../../markets/futures';
import { TradeAssetIcon, useAssetName } from '../../../markets/markets';

import { useFuturesFtue } from '../ftue/useFuturesFtue';
import { useContract } from '../instruments/useContract';
import { useFuturesPositionsObservable } from '../positions/livePositions';
import { StatusNotice } from '../status/StatusNotice';
import { Chart } from './Chart';
import { Content } from './Content';
import type { ChartMode } from './chart/ChartModeSwitcher';
import { Footer } from './Footer';
import { Header } from './Header';
import { PositionFacts, PositionLimits } from './PositionDetails';
import { useTranslation } from './texts';

/** Once for a device, over the first contract that is opened. */
function useIntroduction(asset: string, isDue: boolean) {
  const { hasSeenFtue, markFtueAsSeen, navigateToFtue } = useFuturesFtue();
  // Both conditions must hold: the caller says when the moment is right, the stored flag says
  // whether it has been shown.
  const isShown = isDue && !hasSeenFtue;
  // Has no dependency list, so it runs after every render and relies on the flag to stop it.
  // Marking comes before navigating; if the flag did not turn true, each further render would open
  // the introduction again.
  useEffect(() => {
    if (!isShown) return;
    markFtueAsSeen();
    navigateToFtue(asset);
  });
}

/** The customer's position; `hasEnded` once it has gone under their eyes, but not by their own hand. */
function useWatchedPosition(ticker: string) {
  // Called for its effect, as the result is not used; the position itself is read by the next
  // hook.
  useFuturesPositionsObservable();
  const position = useContractPosition(ticker);
  // Read into a constant first, so that the || below has no hook on its right side, where it would
  // be skipped on some renders.
  const isReading = useTap(futuresPositionsStore$.isLoading);
  // Until then nobody knows whether there is a position, nor whether the terms are accepted.
  const isLoading = !useIsFuturesReady() || isReading;
  // The entry price of the last position seen. It is not cleared when the position goes, and that
  // is what gives its end away.
  const [entryPrice, setEntryPrice] = useState<number>();
  // Setting state during render is allowed here because the comparison stops it on the next pass.
  // An effect would do it one render later.
  if (position && position.entryPrice !== entryPrice) setEntryPrice(position.entryPrice);
  // A closing is matched to the position by its entry price. With no closing and no remembered
  // price both sides are undefined and equal, which does no harm, since hasEnded needs a price.
  const isOwnDoing = useTap(futuresPositionsStore$.closing)?.entryPrice === entryPrice;
  // Take a position entered at 100: the price is remembered, and once the position is gone this
  // turns true, unless the closing under way also has 100. A new position at 120 makes it false
  // again. The loading check keeps a gap during a reload from passing for an end.
  const hasEnded = entryPrice !== undefined && !position && !isLoading && !isOwnDoing;
  return { position, isLoading, hasEnded };
}

interface ContractProps {
  instrument: FuturesInstrument;
  /**
   * The contract takes no new position, though an existing one can still be shown and closed.
   */
  hasLeft: boolean;
}

function Contract({ instrument, hasLeft }: ContractProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { symbol, base } = instrument;
  const asset = { asset: base, asset_class: 'currency' };
  // Falls back to the instrument's base code while no name is found.
  const name = useAssetName(asset) ?? base;
  // Kept here because the header switches it and the chart draws by it.
  const [chartMode, setChartMode] = useState<ChartMode>('candle');
  const { position, isLoading, hasEnded } = useWatchedPosition(symbol);
  // Waits until it is known that there is no position, so that customers who hold one are not
  // interrupted, and skips contracts that cannot be opened any more.
  useIntroduction(base, !isLoading && !position && !hasLeft);
  // Shared by the button in the navigation bar and the notice about an ended position.
  const openHistory = () => navigation.navigate('FuturesHistory', { ticker: symbol });
  // The chart has an error boundary of its own, so if drawing it fails, the figures and the footer
  // with its close button remain. The limits and facts appear with a position alone.
  return (
    <Screen
      footer={
        <Footer
          hasLeft={hasLeft}
          instrument={instrument}
          isLoading={isLoading}
          position={position}
        />
      }
      header={
        <Screen.NavBar
          headerCenter={
            <Layout align="center" gap={3} horizontal justify="center" shrink>
              <TradeAssetIcon asset={base} assetClass="currency" size="md" />
              <Text
                accessibilityRole="header"
                aria-level={1}
                flexShrink={1}
                numberOfLines={1}
                type="label1"
              >
                {t('FUTURES.DETAIL.TITLE', { asset: name })}
              </Text>
            </Layout>
          }
          headerRight={
            <IconButton
              accessibilityLabel={t('FUTURES.DETAIL.HISTORY')}
              icon={BackHistory}
              onPress={openHistory}
            />
          }
          onBack={navigation.goBack}
        />
      }
      scrollable
      testID="FuturesPositionSheet"
    >
      <Screen.ScrollView>
        <Layout gap={5}>
          <StatusNotice ticker={symbol} />
          {hasLeft && (
            <Layout spacingHorizontal={5}>
              <Notification size="sm" text={t('FUTURES.DETAIL.LEFT')} tone="neutral" />
            </Layout>
          )}
          {hasEnded && (
            <Layout spacingHorizontal={5}>
              <Notification
                buttonPropsList={[{ onPress: openHistory, text: t('FUTURES.DETAIL.SEE_HISTORY') }]}
                direction="stacked"
                size="sm"
                text={t('FUTURES.DETAIL.ENDED')}
                tone="neutral"
              />
            </Layout>
          )}
          <Header
            chartMode={chartMode}
            ticker={symbol}
            toggleChartMode={() => setChartMode(chartMode === 'candle' ? 'line' : 'candle')}
          />
          <ErrorBoundary name="Futures chart" resetKey={symbol}>
            <Chart asset={name} chartMode={chartMode} position={position} ticker={symbol} />
          </ErrorBoundary>
          <Layout gap={5} spacingBottom={5} spacingHorizontal={5}>
            <Content isLoading={isLoading} position={position} ticker={symbol} />
            {position && <PositionLimits position={position} />}
            {position && <PositionFacts position={position} />}
          </Layout>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

function UnknownContract() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen header={<Screen.NavBar onBack={navigation.goBack} />} testID="FuturesPositionSheet">
      <StateMessage
        action={{
          text: t('FUTURES.DETAIL.UNKNOWN.ACTION'),
          // Replaces this screen instead of adding to the stack, so that going back from the
          // selection does not lead to the unknown contract again.
          onPress: () => navigation.replace('FuturesContractSelect'),
        }}
        body={t('FUTURES.DETAIL.UNKNOWN.BODY')}
        illustration={Derivatives}
        size="screen"
        title={t('FUTURES.DETAIL.UNKNOWN.TITLE')}
      />
    </Screen>
  );
}

function ContractOrNone({ ticker }: { ticker: string }) {
  const { instrument, hasLeft } = useContract(ticker);
  // Called before the first return, since a hook may not depend on whether the instrument was
  // found.
  const isReady = useIsFuturesReady();
  // An instrument is shown without waiting for readiness, because Contract has its own loading
  // state. Without one, the unknown message has to wait, or it could appear too soon.
  if (instrument) return <Contract hasLeft={hasLeft} instrument={instrument} />;
  // There may be a position in it.
  return isReady ? <UnknownContract /> : <DeferredRouteLoader />;
}

/** A contract with its chart, and the customer's position in it. */
export function FuturesPositionSheet() {
  const { ticker } = useRouteParams<'FuturesPositionSheet'>();
  // The key remounts everything when the ticker changes. Otherwise the entry price remembered for
  // one contract would carry over, and the next one without a position would be reported as ended.
  return (
    <DarkTheme lightStatusBar>
      <ContractOrNone key={ticker} ticker={ticker} />
    </DarkTheme>
  );
}

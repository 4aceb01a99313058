/*
 * Shows an open futures position as two sections of table rows: what it is made of, and the
 * stop-loss and take-profit that close it. The facts are drawn straight from the position passed
 * in, whereas the limits are looked up among the open triggers of its instrument and matched to it
 * by getTriggerDetails. That is why only the limits have a loading state, and a failed state with
 * a retry. Both sections lead on to sheets through the root navigation.
 */
import {
  Button,
  FailureMessage,
  TableRow,
  TextTooltip,
} from '@frontend/design-system-ui-kit-mobile';
import {
  useAssetFormatter,
  usePercentFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';
import type { FuturesPosition } from '../../../markets/futures';
import { Section } from '../../assetView';

import { futuresAuthService } from '../auth/futuresAuthService';
import { invalidateOpenOrdersQueries } from '../ledger/futuresLedger';
import { useOpenTriggersForSymbol } from '../ledger/openOrders';
import { useTranslation } from './texts';
import { getTriggerDetails } from './triggers';

interface LimitRowProps {
  label: string;
  /**
   * Undefined when the position has no such limit; the row then says None and leaves out the
   * distance.
   */
  price: string | undefined;
  distance: string;
  /**
   * Puts a skeleton in the price's place, so that a limit that is still being read isn't taken for
   * a missing one.
   */
  isLoading: boolean;
}

function LimitRow({ label, price, distance, isLoading }: LimitRowProps) {
  const { t } = useTranslation();
  return (
    <TableRow>
      <TableRow.LeftCell>
        <TableRow.LeftLabel>{label}</TableRow.LeftLabel>
      </TableRow.LeftCell>
      <TableRow.RightCell>
        <TableRow.PrimaryText skeleton={isLoading} skeletonWidth={80}>
          {price ?? t('FUTURES.OPEN_POSITION.NO_LIMIT')}
        </TableRow.PrimaryText>
        {price && <TableRow.SecondaryText>{distance}</TableRow.SecondaryText>}
      </TableRow.RightCell>
    </TableRow>
  );
}

interface ExplainedFactProps {
  label: string;
  value: string;
  onExplain: () => void;
}

/**
 * Unlike TableRow.Fact, its label can be pressed, which opens an explanation.
 */
const ExplainedFact = ({ label, value, onExplain }: ExplainedFactProps) => (
  <TableRow>
    <TableRow.LeftCell>
      <TextTooltip onPress={onExplain} tone="neutral" type="body2">
        {label}
      </TextTooltip>
    </TableRow.LeftCell>
    <TableRow.RightCell>
      <TableRow.PrimaryText>{value}</TableRow.PrimaryText>
    </TableRow.RightCell>
  </TableRow>
);

/** What the position is made of. */
export function PositionFacts({ position }: { position: FuturesPosition }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Funding of exactly 0 gets no row. Otherwise its sign picks the explanation: -1.2 opens the
  // sheet as a 'fee', 1.2 as a 'credit'. A liquidation price that is missing or 0 reaches its row
  // as undefined and not as a formatted zero.
  const { entryPrice, liquidationPrice, margin, unrealizedFunding } = position;
  const formatUsd = useAssetFormatter('USD', { isOwn: true });
  // Funding can go either way, so a gain is written with its plus sign too.
  const formatChange = useAssetFormatter('USD', { sign: 'always', isOwn: true });
  const formatPrice = usePriceFormatter('USD');
  // Every type other than 'buy' counts as short, in the row's text as well as in the sheet it
  // opens.
  const isLong = position.type === 'buy';
  return (
    <Section testID="FuturesPositionFacts" title={t('FUTURES.OPEN_POSITION.DETAILS')}>
      <ExplainedFact
        label={t('FUTURES.OPEN_POSITION.DIRECTION')}
        onExplain={() =>
          navigation.navigate('TradeDirectionExplanationSheet', {
            leverage: position.maxFixedLeverage ?? 1,
            direction: isLong ? 'long' : 'short',
          })
        }
        value={t(isLong ? 'FUTURES.OPEN_POSITION.LONG' : 'FUTURES.OPEN_POSITION.SHORT')}
      />
      <TableRow.Fact label={t('FUTURES.OPEN_POSITION.MARGIN')} value={formatUsd(margin)} />
      {unrealizedFunding !== 0 && (
        <ExplainedFact
          label={t('FUTURES.OPEN_POSITION.FUNDING')}
          onExplain={() =>
            navigation.navigate('FuturesFundingInfoSheet', {
              type: unrealizedFunding < 0 ? 'fee' : 'credit',
            })
          }
          value={formatChange(unrealizedFunding)}
        />
      )}
      <TableRow.Fact label={t('FUTURES.OPEN_POSITION.ENTRY')} value={formatPrice(entryPrice)} />
      <TableRow.Fact
        label={t('FUTURES.OPEN_POSITION.LIQUIDATION')}
        value={liquidationPrice ? formatPrice(liquidationPrice) : undefined}
      />
    </Section>
  );
}

/** Where the position closes by itself. */
export function PositionLimits({ position }: { position: FuturesPosition }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { openTriggers, isLoading, isUnknown } = useOpenTriggersForSymbol(position.instrument);
  const formatPrice = usePriceFormatter('USD');
  const formatPercent = usePercentFormatter({ decimals: 'long', sign: 'exceptZero' });
  const details = getTriggerDetails(position, openTriggers);
  // Passes a missing trigger on as undefined, which LimitRow turns into None.
  const priceOf = (trigger: { stopPrice: number } | undefined) =>
    trigger && formatPrice(trigger.stopPrice);
  // Has to come before the rows: with no triggers known both would say None, and a trader would
  // believe that the position has no stop-loss. It also has to stay below the hooks, which React
  // needs in the same order on each render.
  if (isUnknown) {
    // Without a session nothing can be read; with a new one, the limits are read by themselves.
    const retry = futuresAuthService.isSignedIn.peek()
      ? invalidateOpenOrdersQueries
      : futuresAuthService.initialize;
    // Keeps the title and test ID of the section but offers no editing. The loading flag serves
    // here as the progress of the retry.
    return (
      <Section testID="FuturesPositionLimits" title={t('FUTURES.OPEN_POSITION.LIMITS')}>
        <FailureMessage isRetrying={isLoading} onRetry={() => void retry()} />
      </Section>
    );
  }
  // Editing waits until the triggers have loaded. The sheet is given just the ticker, not the
  // limits shown here.
  return (
    <Section
      action={
        <Button
          disabled={isLoading}
          emphasis="medium"
          onPress={() =>
            navigation.navigate('FuturesPositionLimitsSheet', { ticker: position.instrument })
          }
          size="sm"
          text={t('FUTURES.OPEN_POSITION.EDIT_LIMITS')}
          tone="neutral"
        />
      }
      testID="FuturesPositionLimits"
      title={t('FUTURES.OPEN_POSITION.LIMITS')}
    >
      <LimitRow
        distance={formatPercent(details.stopLossDeltaPercentage)}
        isLoading={isLoading}
        label={t('FUTURES.OPEN_POSITION.STOP_LOSS')}
        price={priceOf(details.stopLossTrigger)}
      />
      <LimitRow
        distance={formatPercent(details.takeProfitDeltaPercentage)}
        isLoading={isLoading}
        label={t('FUTURES.OPEN_POSITION.TAKE_PROFIT')}
        price={priceOf(details.takeProfitTrigger)}
      />
    </Section>
  );
}

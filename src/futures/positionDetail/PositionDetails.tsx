import { Button, TableRow } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { Section } from '../../assetView/sections/Section';
import { getPriceDecimals } from '../../markets';
import { useRootNavigation } from '../../navigation';
import { useOpenTriggersForSymbol } from '../ledger/openOrders';
import type { FuturesPosition } from '../positions/transformOpenPositions';
import { useTranslation } from './texts';
import { getTriggerDetails } from './triggers';

interface LimitRowProps {
  label: string;
  price: string | undefined;
  distance: string;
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

/** Where the position stands, and where it closes by itself. */
export function PositionDetails({ position }: { position: FuturesPosition }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { openTriggers, isLoading } = useOpenTriggersForSymbol(position.instrument);
  const formatUsd = useAssetFormatter('USD');
  const formatPrice = useAssetFormatter('USD', { decimals: getPriceDecimals(position.markPrice) });
  const formatPercent = usePercentFormatter({ sign: 'exceptZero' });
  const details = getTriggerDetails(position, openTriggers);
  const priceOf = (trigger: { stopPrice: number } | undefined) =>
    trigger && formatPrice(trigger.stopPrice);
  return (
    <Section
      action={
        <Button
          emphasis="medium"
          onPress={() =>
            navigation.navigate('FuturesPositionLimitsSheet', { ticker: position.instrument })
          }
          size="sm"
          text={t('FUTURES.OPEN_POSITION.EDIT_LIMITS')}
          tone="neutral"
        />
      }
      testID="FuturesPositionDetails"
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
      <TableRow.Fact label={t('FUTURES.OPEN_POSITION.MARGIN')} value={formatUsd(position.margin)} />
      <TableRow.Fact
        label={t('FUTURES.OPEN_POSITION.ENTRY')}
        value={formatPrice(position.entryPrice)}
      />
      <TableRow.Fact
        label={t('FUTURES.OPEN_POSITION.LIQUIDATION')}
        value={position.liquidationPrice ? formatPrice(position.liquidationPrice) : undefined}
      />
    </Section>
  );
}

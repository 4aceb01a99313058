/*
 * Lists an asset's strategies, a row for each, with its rate, its amounts and what applies to a
 * withdrawal. The list uses the asset, strategies and heading itself and passes the remaining
 * options on to the rows unchanged. Each row derives its amounts from the strategy's allocation,
 * and can't be pressed while a hybrid operation makes it unavailable.
 */
import {
  Badge,
  Container,
  Layout,
  ListItem,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnStrategyWithAllocation,
  getEarningAmounts,
  isHybridStrategy,
} from '@frontend/earn-sdk';
import { SectionHeader } from '../home/SectionHeader';
import { useDescribeRates } from '../rateTexts';
import { useStrategyTitle } from '../strategyTitle';
import { HeldAmounts } from '../withdrawal/HeldAmounts';
import { useDescribeWithdrawal } from '../withdrawal/useDescribeWithdrawal';
import { InUseBadge } from './InUseBadge';
import { useTranslation } from './texts';
import { useHybridOperationUnavailable } from './useHybridOperationUnavailable';

type Format = (amount: number) => string;

/**
 * Shared by the props of the list and of the row, so an option added here reaches the rows without
 * a change to the list.
 */
interface RowOptions {
  /**
   * Takes the native amount, and quoteFormatter the converted one. Both have the same type, so the
   * compiler won't notice if they are swapped.
   */
  assetFormatter: Format;
  quoteFormatter: Format;
  isApyEnabled: boolean;
  /** Beside the name of the strategy; otherwise in a line of its own. */
  showsRateInline?: boolean;
  onStrategyPress: (strategy: EarnStrategyWithAllocation) => void;
}

interface StrategyRowProps extends RowOptions {
  strategy: EarnStrategyWithAllocation;
}

function StrategyRow({
  strategy,
  assetFormatter,
  quoteFormatter,
  isApyEnabled,
  showsRateInline = false,
  onStrategyPress,
}: StrategyRowProps) {
  const { t } = useTranslation();
  const titleOf = useStrategyTitle();
  const describeWithdrawal = useDescribeWithdrawal();
  const strategyId = strategy.id;
  const isHybrid = isHybridStrategy(strategy);
  // While this holds, the row is disabled and the busy text takes the place of the withdrawal
  // description.
  const isBusy = useHybridOperationUnavailable({ isHybridStrategy: isHybrid, strategyId });
  // A strategy without an allocation counts as zero, so the formatters on the right still get
  // numbers to show.
  const { converted, native } = strategy.allocation
    ? getEarningAmounts(strategy.allocation)
    : { converted: 0, native: 0 };
  // Whether the rate is given as APY is the caller's decision here, passed down through the
  // options.
  const { rate, promotion } = useDescribeRates()(strategy, isApyEnabled);
  // Made once and placed in one of two spots: beside the name if showsRateInline is set, otherwise
  // below it. The two conditions exclude each other, so the rate can't appear twice.
  const rateBadge = rate && <Badge size="sm" text={rate} tone="positive" />;
  return (
    <ListItem
      disabled={isBusy}
      onPress={() => onStrategyPress(strategy)}
      showNavigationHint
      spacingHorizontal={5}
      testID="AllocatedStrategy"
    >
      <ListItem.Left>
        <Layout align="center" gap={2} horizontal wrap>
          <ListItem.LeftPrimaryLabel grow={false}>{titleOf(strategy)}</ListItem.LeftPrimaryLabel>
          {showsRateInline && rateBadge}
        </Layout>
        {!showsRateInline && rateBadge}
        {promotion && <ListItem.SecondaryLabel wrap>{promotion}</ListItem.SecondaryLabel>}
        <ListItem.SecondaryLabel wrap>
          {isBusy
            ? t('EARN.ASSET_EARNING.STRATEGY.BUSY')
            : describeWithdrawal(strategy, strategy.allocation)}
        </ListItem.SecondaryLabel>
        <HeldAmounts allocation={strategy.allocation} format={assetFormatter} />
        <InUseBadge strategy={strategy} />
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>{quoteFormatter(converted)}</ListItem.RightPrimaryLabel>
        <ListItem.SecondaryLabel>{assetFormatter(native)}</ListItem.SecondaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

interface AllocatedStrategiesListProps extends RowOptions {
  asset: string;
  strategies: readonly EarnStrategyWithAllocation[];
  /**
   * When this is missing or empty, the section header is left out.
   */
  heading?: string;
}

/** Where an asset is allocated, and what each strategy pays. */
export function AllocatedStrategiesList({
  asset,
  strategies,
  heading,
  ...options
}: AllocatedStrategiesListProps) {
  // An empty list still gets its heading and container, with a message that names the asset in
  // place of the rows.
  const { t } = useTranslation();
  return (
    <Layout spacingBottom={7}>
      {heading && <SectionHeader spacingHorizontal={5} title={heading} />}
      <Container paddingSize="none" spacingHorizontal={5}>
        {strategies.length === 0 && (
          <StateMessage body={t('EARN.ASSET_EARNING.NO_ALLOCATIONS', { asset })} />
        )}
        {strategies.map((strategy) => (
          <StrategyRow key={strategy.id} {...options} strategy={strategy} />
        ))}
      </Container>
    </Layout>
  );
}

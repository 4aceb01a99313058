/*
 * Lists what an asset has earned: the total, the next payout date, an amount earned by another
 * asset but paid in this one, and the latest transactions. The transactions and their loading and
 * error state come from the parent, while the next payout is derived here from the strategies and
 * the amount for another asset is read by its own row. Loading, failure, emptiness and the list
 * are separate conditions below the divider, not one switch, so a change to one has to be checked
 * against the others.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import {
  Container,
  Divider,
  FailureMessage,
  IconButton,
  Layout,
  ListItem,
  StateMessage,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnStrategyWithAllocation,
  getNextPayout,
  useAltRewardAsset,
} from '@frontend/earn-sdk';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import { useRootNavigation } from '../../../base/navigation';
import { useFormattedTransactionDate } from '../../../components/useFormattedTransactionDate';
import { PriceListItemSkeleton } from '../../../markets/markets';
import { TransactionItem, useOpenReceipt } from '../../../trading/transactions';

import { SectionHeader } from '../home/SectionHeader';
import { useTranslation } from './texts';

/**
 * The number of payouts listed here; the rest are reached through the link in the section header.
 */
const SHOWN = 5;

interface PayoutsSectionProps {
  asset: string;
  /** In the display currency, where it is known. */
  totalEarned: number | undefined;
  transactions: readonly TransactionListItem[];
  isLoading: boolean;
  /** The transactions couldn't be read. */
  onRetry: (() => void) | undefined;
  /**
   * Controls the link to the full history and keeps the failure and empty messages away when there
   * are rows to show.
   */
  hasPayouts: boolean;
  quoteFormatter: (amount: number | undefined) => string;
  /** Nothing is allocated: the payouts come from auto-earn alone. */
  isAutoEarnOnly: boolean;
  strategies: readonly EarnStrategyWithAllocation[];
  autoEarnStrategy: EarnStrategyWithAllocation | undefined;
  onAllPress: () => void;
}

/** In seconds since the epoch; nothing where no payout is due. */
export function getNextPayoutTime(strategies: readonly EarnStrategyWithAllocation[]) {
  // Dates that don't parse give NaN and have to go before the minimum is taken, because a single
  // NaN would make the result of Math.min NaN.
  const ends = strategies
    .map((strategy) => Date.parse(getNextPayout(strategy)?.period_end ?? ''))
    .filter(Number.isFinite);
  // The earliest end wins, turned from milliseconds into seconds: 1700000000000 and 1700000600000
  // give 1700000000. Without the length check an empty list would give Infinity, the minimum of
  // nothing.
  return ends.length > 0 ? Math.min(...ends) / 1000 : undefined;
}

/**
 * A component of its own because the date is formatted by a hook, which may not be called
 * conditionally. The parent renders it just when there is a time.
 */
function NextPayout({ time }: { time: number }) {
  const { t } = useTranslation();
  return (
    <ListItem>
      <ListItem.Left>
        <Text tone="neutral" type="body2">
          {t('EARN.ASSET_EARNING.PAYOUTS.NEXT')}
        </Text>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>{useFormattedTransactionDate(time)}</ListItem.RightPrimaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

/** What another asset has earned, which is paid in this one. */
function PaidForAnother({
  asset,
  quoteFormatter,
}: Pick<PayoutsSectionProps, 'asset' | 'quoteFormatter'>) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const paid = useAltRewardAsset({ asset });
  const { assetEarningOn: other } = paid;
  // Most of the row depends on this flag; without it there is no other asset to name, and the row
  // disappears.
  if (!paid.isRewardedAsAltAsset) return null;
  // Pushed, so that the same screen opens again for the other asset and going back returns to this
  // one.
  return (
    <ListItem
      onPress={() => navigation.push('EarnAssetEarningScreen', { asset: other })}
      showNavigationHint
    >
      <ListItem.Left>
        <Text tone="neutral" type="body2">
          {t('EARN.ASSET_EARNING.PAYOUTS.FOR_ANOTHER', { asset: other })}
        </Text>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel tone="positive">
          {quoteFormatter(paid.totalRewardedFullyInAltAsset)}
        </ListItem.RightPrimaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

/** What an asset has earned, and its latest payouts. */
export function PayoutsSection({
  asset,
  totalEarned,
  transactions,
  isLoading,
  onRetry,
  hasPayouts,
  quoteFormatter,
  isAutoEarnOnly,
  strategies,
  autoEarnStrategy,
  onAllPress,
}: PayoutsSectionProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const openReceipt = useOpenReceipt();
  // With auto-earn alone, the strategies passed in are left out of the next payout date. The
  // auto-earn strategy is then added whenever there is one, so the date is the earliest among all
  // that remain.
  const paying = isAutoEarnOnly ? [] : strategies;
  const nextPayout = getNextPayoutTime(autoEarnStrategy ? [...paying, autoEarnStrategy] : paying);
  // The failure message gives way to payouts that are already there. The empty message needs four
  // things at once: not loading, no payouts, no error and no total. An asset with a total but no
  // listed payouts therefore shows neither message, as "nothing yet" would contradict the amount
  // above.
  return (
    <Layout spacingBottom={7}>
      <SectionHeader
        rightCta={
          hasPayouts && (
            <Touchable hitSlop={12} onPress={onAllPress}>
              <Text tone="brand" type="label2">
                {t('EARN.ASSET_EARNING.PAYOUTS.ALL')}
              </Text>
            </Touchable>
          )
        }
        spacingHorizontal={5}
        title={t('EARN.ASSET_EARNING.PAYOUTS.TITLE')}
      />
      <Container paddingSize="none" spacingHorizontal={5}>
        <Layout spacingHorizontal={5} spacingVertical={2}>
          <ListItem>
            <ListItem.Left>
              <Layout align="center" gap={1} horizontal>
                <Text tone="neutral" type="body2">
                  {t('EARN.ASSET_EARNING.PAYOUTS.TOTAL')}
                </Text>
                <IconButton
                  accessibilityLabel={t('EARN.ASSET_EARNING.PAYOUTS.INFO')}
                  icon={InfoCircle}
                  onPress={() =>
                    navigation.navigate('EarnAssetLifetimeRewardsInfoPanel', { asset })
                  }
                  size="xs"
                  tone="neutral"
                />
              </Layout>
            </ListItem.Left>
            <ListItem.Right>
              <ListItem.RightPrimaryLabel
                testID="TotalEarned"
                tone={totalEarned ? 'positive' : 'primary'}
              >
                {quoteFormatter(totalEarned)}
              </ListItem.RightPrimaryLabel>
            </ListItem.Right>
          </ListItem>
          {nextPayout !== undefined && <NextPayout time={nextPayout} />}
          <PaidForAnother asset={asset} quoteFormatter={quoteFormatter} />
          <Divider />
          {isLoading && <PriceListItemSkeleton />}
          {!hasPayouts && onRetry && <FailureMessage onRetry={onRetry} />}
          {!isLoading && !hasPayouts && !onRetry && !totalEarned && (
            <StateMessage body={t('EARN.ASSET_EARNING.PAYOUTS.EMPTY')} />
          )}
          {transactions.slice(0, SHOWN).map((transaction) => (
            <TransactionItem
              key={`${transaction.refId} ${transaction.time}`}
              openReceipt={openReceipt}
              transaction={transaction}
              type="asset"
            />
          ))}
        </Layout>
      </Container>
    </Layout>
  );
}

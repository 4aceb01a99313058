/*
 * Draws the rows of a list of stock lending payouts: one still to come, one already paid, and a
 * skeleton with the same two sides. The pending row works from a date alone, so it can show no
 * amount. The paid row takes asset, amount and time from its transaction, and hands that same
 * transaction back when pressed. Both share one icon and one title.
 */
import { Bank, Stake } from '@frontend/design-system-icons';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter, useFormattedAsset } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../../base/preferences';
import { useFormattedTransactionDate } from '../../../components/useFormattedTransactionDate';
import { useTranslation } from './texts';

/**
 * Made once for the module, as it depends on no props; both rows reuse this element.
 */
const icon = <ListItem.CircleIcon icon={Stake} tone="neutral" />;

/** The next payout, of which only the date is known. */
export function PendingStockPayoutListItem({ nextPayoutDate }: { nextPayoutDate: string }) {
  const { t } = useTranslation();
  const formatTime = useDateTimeFormatter('medium', 'time');
  const date = parseISO(nextPayoutDate);
  // Counts calendar days, not spans of 24 hours: at 23:00, a payout due at 01:00 the next day
  // gives 1 and reads "In 1 day". A date already past gives a negative count, which falls under
  // `count < 1` and is shown as today.
  const count = differenceInCalendarDays(date, useNow('day'));
  return (
    <ListItem icon={icon}>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>
          {t('TRANSACTIONS.TITLE_V2_WITH_ASSET.FPSL_REWARD')}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>
          {count < 1
            ? t('STOCK_LENDING.PAYOUTS_LIST.SUBTITLE.TODAY', { time: formatTime(date) })
            : t('STOCK_LENDING.PAYOUTS_LIST.SUBTITLE.DAYS', { count })}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.SecondaryLabel>{t('STOCK_LENDING.PAYOUTS_LIST.PENDING')}</ListItem.SecondaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

interface StockLendingPayoutListItemProps {
  transaction: TransactionListItem;
  onPress: (transaction: TransactionListItem) => void;
}

export function StockLendingPayoutListItem({
  transaction,
  onPress,
}: StockLendingPayoutListItemProps) {
  const { t } = useTranslation();
  const { primary, time } = transaction;
  // While balances are hidden the whole right side is left out, not masked. The amount is still
  // formatted below, because hooks must run on each render.
  const isVisible = useSelector(balancesVisibilitySelector);
  const amount = useFormattedAsset(primary.amount, {
    asset: primary.asset,
    asset_class: primary.class,
  });
  // `Date.parse` gives milliseconds and the hook is passed seconds: 60000 becomes 60.
  const date = useFormattedTransactionDate(Date.parse(time) / 1000);
  return (
    <ListItem icon={icon} onPress={() => onPress(transaction)}>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>
          {t('TRANSACTIONS.TITLE_V2_WITH_ASSET.FPSL_REWARD')}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{date}</ListItem.SecondaryLabel>
      </ListItem.Left>
      {isVisible && (
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>{amount}</ListItem.RightPrimaryLabel>
        </ListItem.Right>
      )}
    </ListItem>
  );
}

export const ListItemSkeleton = () => (
  <ListItem icon={<ListItem.CircleIcon icon={Bank} skeleton />}>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel skeleton skeletonWidth={120} />
      <ListItem.SecondaryLabel skeleton skeletonWidth={80} />
    </ListItem.Left>
    <ListItem.Right>
      <ListItem.RightPrimaryLabel skeleton skeletonWidth={56} />
    </ListItem.Right>
  </ListItem>
);

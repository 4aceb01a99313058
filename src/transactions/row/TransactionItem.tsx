/*
 * Draws one transaction as a list row. `describeTransaction` turns the record into title, icon,
 * tone and up to two figures, and `useTransactionLabel` adds an optional badge. The row itself
 * decides how figures and time are written, depending on where it stands and on whether balances
 * are hidden. A press hands the untouched transaction to the caller's `openReceipt`.
 */
import {
  Badge,
  CircleIcon,
  Layout,
  ListItem,
  useDateTimeFormatter,
} from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';
import { AcatsTransferIcon } from '../../equities/transfers/AcatsTransferIcon';
import { TradeListAssetIcon } from '../../markets';
import { balancesVisibilitySelector } from '../../preferences/preferencesSlice';
import { describeTransaction, type Figure } from './describeTransaction';
import { useTranslation } from './texts';
import { useTransactionLabel } from './useTransactionLabel';

export type OpenReceipt = (transaction: TransactionListItem) => void;

interface TransactionItemProps {
  transaction: TransactionListItem;
  /** In the history, a row stands in its day's card. An "asset" row has no margins and tells its day. */
  type?: 'history' | 'asset';
  /** As a rule `useOpenReceipt()`. */
  openReceipt?: OpenReceipt;
  /** In place of its time or day. */
  timeText?: string;
  testID?: string;
}

/**
 * Takes an undefined figure too, so that the row can call it for both figures on each render and
 * keep the order of hooks. With "exceptZero", a signed 5 gets a plus and a signed 0 gets no sign.
 */
const useFigureText = (figure: Figure | undefined, obscure: boolean) =>
  useFormattedAsset(figure?.amount, figure && { asset: figure.asset, asset_class: figure.class }, {
    sign: figure?.isSigned ? 'exceptZero' : 'never',
    obscure,
  });

const ICON_SIZE = 32;

/**
 * The order matters: a broker's logo wins over a general icon, and the asset's own icon is the
 * last resort.
 */
function RowIcon({ row }: { row: ReturnType<typeof describeTransaction> }) {
  if (row.broker) return <AcatsTransferIcon brokerName={row.broker} size={ICON_SIZE} />;
  if (row.icon) return <CircleIcon emphasis="low" icon={row.icon} size="sm" tone="neutral" />;
  return <TradeListAssetIcon {...row.asset} />;
}

export function TransactionItem({
  transaction,
  type = 'history',
  openReceipt,
  timeText,
  testID = 'TransactionItem',
}: TransactionItemProps) {
  const { t } = useTranslation();
  const isInHistory = type === 'history';
  const row = describeTransaction(transaction);
  const label = useTransactionLabel(transaction);
  // The selector tells whether balances are visible, so it is turned round here. Both figures take
  // the same flag, so neither shows while the other is hidden.
  const isHidden = !useSelector(balancesVisibilitySelector);
  const figure = useFigureText(row.figure, isHidden);
  const secondFigure = useFigureText(row.secondFigure, isHidden);
  // The history already has a heading for the day, so its rows need the time; an asset's rows
  // stand without headings and need the date. A given `timeText` replaces either.
  const formatTime = useDateTimeFormatter(
    isInHistory ? 'short' : 'medium',
    isInHistory ? 'time' : 'date',
  );
  // Without `openReceipt` the row gets no press handler. A title of the transaction's own goes
  // before the translated one, and the second figure is dimmed only along with the first.
  return (
    <ListItem
      icon={<RowIcon row={row} />}
      onPress={openReceipt && (() => openReceipt(transaction))}
      spacingHorizontal={isInHistory ? 5 : 0}
      testID={testID}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>
          {row.ownTitle ?? t(row.titleKey, row.titleValues)}
        </ListItem.LeftPrimaryLabel>
        <Layout align="center" alignSelf="stretch" gap={2} horizontal wrap>
          <ListItem.SecondaryLabel wrap>
            {timeText ?? formatTime(new Date(transaction.time))}
          </ListItem.SecondaryLabel>
          {label && (
            <Badge
              alignSelf="center"
              emphasis={label.emphasis}
              size="sm"
              text={label.badgeText}
              tone={label.tone}
            />
          )}
        </Layout>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel tone={row.tone}>{figure}</ListItem.RightPrimaryLabel>
        {row.secondFigure && (
          <ListItem.SecondaryLabel tone={row.tone === 'dimmed' ? 'dimmed' : 'neutral'}>
            {secondFigure}
          </ListItem.SecondaryLabel>
        )}
      </ListItem.Right>
    </ListItem>
  );
}

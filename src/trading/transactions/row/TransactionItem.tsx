import { Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import { type ComponentType, Fragment, type ReactNode, useLayoutEffect, useRef } from 'react';
import { describeTransaction } from './describeTransaction';
import { RowBadge, RowContext, RowFigures, RowIcon, RowTime, RowTitle } from './rowParts';

export type OpenReceipt = (transaction: TransactionListItem) => void;

export type RowSurface = ComponentType<{ children: ReactNode }>;

interface FrameProps {
  /** In the history, a row stands in its day's card. An "asset" row has no margins and tells its day. */
  type?: 'history' | 'asset';
  /** What the row stands on. */
  Surface?: RowSurface;
  /** In place of its time or day. */
  timeText?: string;
  testID?: string;
}

interface TransactionItemProps extends FrameProps {
  transaction: TransactionListItem;
  /** As a rule `useOpenReceipt()`. */
  openReceipt?: OpenReceipt;
}

/** Knows nothing of the transaction, so that recycling a row renders only the parts that read it. */
function Frame({
  type = 'history',
  Surface = Fragment,
  timeText,
  testID = 'TransactionItem',
  onPress,
}: FrameProps & { onPress?: () => void }) {
  const isInHistory = type === 'history';
  return (
    <Surface>
      <ListItem
        icon={<RowIcon />}
        onPress={onPress}
        spacingHorizontal={isInHistory ? 5 : 0}
        testID={testID}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel wrap>
            <RowTitle />
          </ListItem.LeftPrimaryLabel>
          <Layout align="center" alignSelf="stretch" gap={2} horizontal wrap>
            <ListItem.SecondaryLabel wrap>
              {timeText ?? <RowTime tellsDay={!isInHistory} />}
            </ListItem.SecondaryLabel>
            <RowBadge />
          </Layout>
        </ListItem.Left>
        <ListItem.Right>
          <RowFigures />
        </ListItem.Right>
      </ListItem>
    </Surface>
  );
}

export function TransactionItem({ transaction, openReceipt, ...frame }: TransactionItemProps) {
  const shown = useRef(transaction);
  useLayoutEffect(() => {
    shown.current = transaction;
  }, [transaction]);
  const open = () => openReceipt?.(shown.current);
  return (
    <RowContext value={{ ...describeTransaction(transaction), transaction }}>
      <Frame {...frame} onPress={openReceipt && open} />
    </RowContext>
  );
}

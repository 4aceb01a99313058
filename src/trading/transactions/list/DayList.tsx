/*
 * Renders transactions as a recycled list under day headings, with the rows of one day drawn as a
 * single card. groupByDay turns the rows into heading and transaction items, using day labels made
 * here. DayRow then picks the part of the card from the item's position in its day, and typeOf
 * keeps differently shaped rows apart when views are reused.
 */
import { Container, ErrorBoundary, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type Ref, useMemo } from 'react';
import { type OpenReceipt, type RowSurface, TransactionItem } from '../row/TransactionItem';
import { useTranslation } from '../texts';
import { type DayListItem, groupByDay } from './groupByDay';

/** Left on, the list would scroll past a transaction that arrives at its top. */
const FROM_THE_TOP = { disabled: true };

const DayHeading = ({ day }: { day: string }) => (
  <Text
    accessibilityRole="header"
    spacingBottom={3}
    spacingHorizontal={5}
    spacingTop={6}
    tone="neutral"
    type="label2"
  >
    {day}
  </Text>
);

/**
 * Called at module level, so each surface is one lasting component. Made during a render, it would
 * be a new type each time and React would remount the row's contents.
 */
const cardPart =
  (Surface: typeof Container.Top): RowSurface =>
  (props) => <Surface {...props} paddingSize="none" spacingHorizontal={5} />;

const Whole = cardPart(Container);
const Top = cardPart(Container.Top);
const Mid = cardPart(Container.Mid);
const Bottom = cardPart(Container.Bottom);

/** The rows of a day share one card. */
function DayRow({ item, openReceipt }: { item: DayListItem; openReceipt?: OpenReceipt }) {
  if (item.kind === 'day') return <DayHeading day={item.day} />;
  const { isFirst, isLast, key, transaction } = item;
  // isLast picks the pair and isFirst the member: a lone row gets Whole, the first of several Top,
  // the last Bottom, and those between Mid.
  const [Opening, Following] = isLast ? [Whole, Bottom] : [Top, Mid];
  return (
    <ErrorBoundary name="Transaction" resetKey={key}>
      <TransactionItem
        openReceipt={openReceipt}
        Surface={isFirst ? Opening : Following}
        transaction={transaction}
      />
    </ErrorBoundary>
  );
}

/** A row is recycled only into one with the same corners. */
const typeOf = (item: DayListItem) =>
  item.kind === 'day' ? 'day' : `${item.isFirst}-${item.isLast}`;

export interface DayListProps extends Omit<FlashListProps<DayListItem>, 'data' | 'renderItem'> {
  /**
   * Undefined gives an empty list. Single entries may be undefined too and are passed on to
   * groupByDay as they are.
   */
  rows: readonly (TransactionListItem | undefined)[] | undefined;
  openReceipt?: OpenReceipt;
  ref?: Ref<FlashListRef<DayListItem>>;
}

export function DayList({ rows, openReceipt, ...props }: DayListProps) {
  const formatDay = useDateTimeFormatter('medium', 'date');
  const { t } = useTranslation();
  const today = useNow('day');
  const items = useMemo(() => {
    const now = new Date(today);
    // Date rolls day 0 back into the previous month, so 1 May gives 30 April. Subtracting 24 hours
    // could land on the wrong day when the clocks change.
    const yesterday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1);
    // Keyed by formatted text, so a transaction counts as today when its date formats the same as
    // today's.
    const names = new Map([
      [formatDay(now), t('TRANSACTIONS.TODAY')],
      [formatDay(yesterday), t('TRANSACTIONS.YESTERDAY')],
    ]);
    return groupByDay(rows ?? [], (time) => {
      // Both sides have to use the same formatter, or the lookup would miss and the plain date
      // would show.
      const day = formatDay(time);
      return names.get(day) ?? day;
    });
  }, [rows, today, formatDay, t]);
  // The caller's props, including ref, are spread first so that they cannot replace the data, keys
  // and item types set here.
  return (
    <Screen.FlashList
      {...props}
      data={items}
      getItemType={typeOf}
      keyExtractor={({ key }) => key}
      maintainVisibleContentPosition={FROM_THE_TOP}
      renderItem={({ item }) => <DayRow item={item} openReceipt={openReceipt} />}
    />
  );
}

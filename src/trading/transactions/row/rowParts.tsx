/*
 * Draws the pieces of a transaction's row: icon, title, time, badge and figures. They take their
 * data from `RowContext` instead of props, which lets the frame around them stay ignorant of the
 * transaction. `TransactionItem` fills the context with the result of `describeTransaction` plus
 * the transaction itself, which the time and the badge read directly.
 */
import { Badge, CircleIcon, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter, useFormattedAsset } from '@frontend/formatting-core';
import { useRequiredContext } from '@frontend/hooks';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import { createContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { TradeListAssetIcon } from '../../../markets/markets';

import { AcatsTransferIcon } from './AcatsTransferIcon';
import type { describeTransaction, Figure } from './describeTransaction';
import { PaymentAvatar } from './PaymentAvatar';
import { useTranslation } from './texts';
import { useTransactionLabel } from './useTransactionLabel';

type Row = ReturnType<typeof describeTransaction> & { transaction: TransactionListItem };

/**
 * Has no default row, so that `useRow` can tell when a part stands outside a `TransactionItem`.
 */
export const RowContext = createContext<Row | undefined>(undefined);

const useRow = () => useRequiredContext(RowContext, 'The parts of a row need a TransactionItem');

const ICON_SIZE = 32;

export function RowIcon() {
  const { broker, icon, asset, payment } = useRow();
  // The order matters. A payment's look has an icon as well, `Send` or `User`, so testing `icon`
  // before `payment` would mean that no avatar ever showed.
  if (broker) return <AcatsTransferIcon brokerName={broker} size={ICON_SIZE} />;
  if (payment) return <PaymentAvatar {...payment} size="sm" />;
  if (icon) return <CircleIcon emphasis="low" icon={icon} size="sm" tone="neutral" />;
  return <TradeListAssetIcon {...asset} />;
}

export function RowTitle() {
  const { t } = useTranslation();
  const { ownTitle, titleKey, titleValues } = useRow();
  return ownTitle ?? t(titleKey, titleValues);
}

export function RowTime({ tellsDay }: { tellsDay: boolean }) {
  const format = useDateTimeFormatter(tellsDay ? 'medium' : 'short', tellsDay ? 'date' : 'time');
  return format(new Date(useRow().transaction.time));
}

export function RowBadge() {
  const label = useTransactionLabel(useRow().transaction);
  if (!label) return null;
  const { badgeText, emphasis, tone } = label;
  return (
    <View style={styles.badge}>
      <Badge emphasis={emphasis} size="sm" text={badgeText} tone={tone} />
    </View>
  );
}

/**
 * A component of its own because formatting is a hook: `RowFigures` can leave out the second
 * figure without calling a hook conditionally.
 */
function FigureText({ which }: { which: 'figure' | 'secondFigure' }) {
  const figure: Figure | undefined = useRow()[which];
  // `never` hides a minus too, so an internal move of -0.25 ETH reads 0.25 ETH. `exceptZero`
  // writes a plus before gains.
  return useFormattedAsset(
    figure?.amount,
    figure && { asset: figure.asset, asset_class: figure.class },
    {
      sign: figure?.isSigned ? 'exceptZero' : 'never',
      isOwn: true,
    },
  );
}

export function RowFigures() {
  const { tone, secondFigure } = useRow();
  const hasSecond = secondFigure !== undefined;
  // The second figure follows the tone only when it is dimmed. A positive tone colors the first
  // alone.
  return (
    <>
      <ListItem.RightPrimaryLabel tone={tone}>
        <FigureText which="figure" />
      </ListItem.RightPrimaryLabel>
      {hasSecond && (
        <ListItem.SecondaryLabel tone={tone === 'dimmed' ? 'dimmed' : 'neutral'}>
          <FigureText which="secondFigure" />
        </ListItem.SecondaryLabel>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // It is taller than its line by this. With rows of one height, a long list scrolls faster.
  badge: { marginVertical: -1 },
});

/*
 * Shows the on-chain side of a transfer: its network, its transaction id and its address. Each
 * component takes its own part of OnChainRows and renders nothing when that part is absent. The
 * data brings its own press handlers, so these rows decide on looks and leave the actions to
 * whoever builds it.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { Copy, Maximize } from '@frontend/design-system-icons';
import { TableRow, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { TradeAssetIcon } from '../../../../markets/markets';
import { TransactionLabelValueItem } from './TransactionLabelValueItem';

interface Explained {
  label: string;
  onLabelPress: () => void;
}

export interface OnChainRows {
  network?: { label: string; network: string; assetIcon: string };
  transactionId?: Explained & { transactionId: string; onTransactionIdPress: () => void };
  cryptoAddress?: Explained & { address: string; onAddressPress: () => void };
}

/**
 * Label and value are pressed separately, the one for `onLabelPress`, the other for `onPress`. The
 * value is shortened in the middle on screen, so the accessibility label carries it in full
 * together with its name.
 */
const IdentifierRow = ({
  label,
  onLabelPress,
  value,
  icon: Icon,
  onPress,
}: Explained & { value: string; icon: IconComponent; onPress: () => void }) => (
  <TableRow>
    <TableRow.LeftCell>
      <TextTooltip onPress={onLabelPress} tone="neutral">
        {label}
      </TextTooltip>
    </TableRow.LeftCell>
    <TableRow.RightCell
      accessibilityLabel={`${label}: ${value}`}
      iconStart={<Icon size="xs" tone="neutral" />}
      onPress={onPress}
    >
      <TableRow.PrimaryText ellipsizeMode="middle" tone="neutral">
        {value}
      </TableRow.PrimaryText>
    </TableRow.RightCell>
  </TableRow>
);

export const TransactionOnChainNetworkName = ({ network }: Pick<OnChainRows, 'network'>) =>
  network ? (
    <TransactionLabelValueItem
      label={network.label}
      rightIconStart={<TradeAssetIcon asset={network.assetIcon} assetClass="network" size="sm" />}
      value={network.network}
    />
  ) : null;

/**
 * The copy icon is only a sign; what happens on a press is up to `onTransactionIdPress`.
 */
export const TransactionOnChainTransactionId = ({
  transactionId: row,
}: Pick<OnChainRows, 'transactionId'>) =>
  row ? (
    <IdentifierRow
      {...row}
      icon={Copy}
      onPress={row.onTransactionIdPress}
      value={row.transactionId}
    />
  ) : null;

export const TransactionWithdrawalOrDepositAddress = ({
  cryptoAddress: row,
}: Pick<OnChainRows, 'cryptoAddress'>) =>
  row ? (
    <IdentifierRow {...row} icon={Maximize} onPress={row.onAddressPress} value={row.address} />
  ) : null;

/*
 * Draws one end of a wallet transfer: an icon beside the side's caption and the account's name.
 * WalletItem finds a wallet by its id and passes its icon and name to SelectAccountItem, which
 * takes those of any account.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useWalletsMap } from '../../../trading/transactions';
import { useTranslation } from './texts';

const NAME_SKELETON_WIDTH = 80;
const ICON = { width: 32, height: 32, borderRadius: 8 };
/**
 * Lets two items share a row equally, and lets the text column fill the width beside the icon,
 * where a long name is cut to one line.
 */
const HALF = { flex: 1 };

interface SelectAccountItemProps {
  name: string | undefined;
  isLoading?: boolean;
  icon: ReactNode;
  direction?: 'from' | 'to';
}

export function SelectAccountItem({ name, isLoading, icon, direction }: SelectAccountItemProps) {
  const { t } = useTranslation();
  // A direction that is left out counts as 'TO'. The value ends both the caption's key and the
  // testID, as in WalletTransferFROM.
  const side = direction === 'from' ? 'FROM' : 'TO';
  return (
    <Layout align="center" gap={3} horizontal style={HALF} testID={`WalletTransfer${side}`}>
      {icon}
      <Layout style={HALF}>
        <Text tone="neutral" type="caption1">
          {t(`WALLET_TRANSFER.INPUT_VIEW.${side}`)}
        </Text>
        <Text
          numberOfLines={1}
          skeleton={isLoading}
          skeletonWidth={NAME_SKELETON_WIDTH}
          type="heading6"
        >
          {name}
        </Text>
      </Layout>
    </Layout>
  );
}

export function WalletItem({ id, direction }: { id?: string; direction: 'from' | 'to' }) {
  // A map that has not loaded and an id that it does not hold look the same here: no icon, and a
  // skeleton for the name.
  const wallet = useWalletsMap().data?.byId[id ?? ''];
  return (
    <SelectAccountItem
      direction={direction}
      icon={wallet && <wallet.Icon aria-hidden style={ICON} />}
      isLoading={!wallet}
      name={wallet?.normalizedName}
    />
  );
}

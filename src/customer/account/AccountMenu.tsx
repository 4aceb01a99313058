import { Container, useHoldOnMove } from '@frontend/design-system-ui-kit-mobile';
import { AccountListItem, type AccountListItemProps } from './AccountListItem';

export interface MenuEntry extends Omit<AccountListItemProps, 'onPress' | 'showNavigationHint'> {
  /** Without it the entry leads nowhere for this customer, and is left out. */
  open: (() => void) | false | undefined;
  /** It tells something even while it leads nowhere. */
  isStatus?: boolean;
}

/** A group of rows that lead on. */
export function AccountMenu({ entries }: { entries: readonly MenuEntry[] }) {
  const rows = entries.flatMap(({ open, isStatus, ...row }) => {
    if (open) {
      return <AccountListItem {...row} key={row.label} showNavigationHint onPress={() => open()} />;
    }
    return isStatus ? <AccountListItem {...row} key={row.label} /> : [];
  });
  useHoldOnMove(rows.map(({ key }) => key));
  if (rows.length === 0) return null;
  return (
    <Container horizontalPaddingSize="md" verticalPaddingSize="none">
      {rows}
    </Container>
  );
}

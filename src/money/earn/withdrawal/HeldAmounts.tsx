import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { type EarnAllocation, getHeldAmounts } from '@frontend/earn-sdk';
import { useDescribeHeld } from './useDescribeHeld';

interface HeldAmountsProps {
  allocation: EarnAllocation | undefined;
  format: (amount: number) => string;
}

/** A line for each part that can't be taken out now: on its way in or out, or in a fixed term. */
export function HeldAmounts({ allocation, format }: HeldAmountsProps) {
  const describe = useDescribeHeld();
  const all = allocation ? getHeldAmounts(allocation) : [];
  const total = allocation?.amount_allocated.total.native;
  // Of a term that holds all of it, the line on withdrawing tells already.
  const isOneTerm = all.every(
    ({ status, amount }) => status === 'locked' && amount.native === total,
  );
  if (isOneTerm) return null;
  return all.map((held) => (
    <ListItem.SecondaryLabel key={`${held.status} ${held.since}`} wrap>
      {[format(Number(held.amount.native)), describe(held)].join(' · ')}
    </ListItem.SecondaryLabel>
  ));
}

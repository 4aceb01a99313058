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
  return (allocation ? getHeldAmounts(allocation) : []).map((held) => (
    <ListItem.SecondaryLabel key={`${held.status} ${held.since}`} wrap>
      {[format(Number(held.amount.native)), describe(held)].join(' · ')}
    </ListItem.SecondaryLabel>
  ));
}

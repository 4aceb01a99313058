import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import { Badge, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { usePercentSuffix } from '@frontend/formatting-core';

interface OptionCardProps {
  price: string;
  /** "gt" for a rise, anything else for a fall. */
  change: string;
  /** In percent, without a sign. */
  percentageChange: number | string;
  selected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** One of several prices to choose from, with how far it lies from today's. */
export function OptionCard({ price, change, percentageChange, ...row }: OptionCardProps) {
  const rises = change === 'gt';
  const percent = usePercentSuffix();
  return (
    <ListItem {...row} verticalPaddingSize="sm">
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{price}</ListItem.LeftPrimaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <Badge
          emphasis="low"
          iconLeft={rises ? ArrowTopRight : ArrowDownRight}
          size="md"
          text={`${rises ? '' : '-'}${percentageChange}${percent}`}
          tone="neutral"
        />
      </ListItem.Right>
    </ListItem>
  );
}

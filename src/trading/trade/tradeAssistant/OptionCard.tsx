/*
 * Draws one target price as a pressable card with a percentage badge. The badge's icon, tone and
 * sign all follow from the order type, not from the sign of the number passed in.
 */
import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import { Badge, Card, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { usePercentSuffix } from '@frontend/formatting-core';
import type { TradeAssistantOrderType } from './options';

/**
 * The badge prints the absolute change, so the minus can only come from here. For 'sl', both 5 and
 * -5 read "-5" before the percent suffix; for 'tp', 10 reads "10" with no plus.
 */
const LOOKS = {
  tp: { icon: ArrowTopRight, tone: 'positive', sign: '' },
  sl: { icon: ArrowDownRight, tone: 'negative', sign: '-' },
} as const;

interface OptionCardProps {
  tradeType: TradeAssistantOrderType;
  option: { priceString: string; percentageChange: number };
  onPress: () => void;
}

export function OptionCard({ tradeType, option, onPress }: OptionCardProps) {
  const { icon, tone, sign } = LOOKS[tradeType];
  const percent = usePercentSuffix();
  return (
    <Card paddingSize="sm" onPress={onPress}>
      <ListItem showNavigationHint spacingHorizontal={2} verticalPaddingSize="md">
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{option.priceString}</ListItem.LeftPrimaryLabel>
        </ListItem.Left>
        <ListItem.Right>
          <Badge
            iconLeft={icon}
            size="md"
            text={`${sign}${Math.abs(option.percentageChange)}${percent}`}
            tone={tone}
          />
        </ListItem.Right>
      </ListItem>
    </Card>
  );
}

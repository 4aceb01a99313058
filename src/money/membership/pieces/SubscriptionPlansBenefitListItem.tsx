/*
 * Draws one benefit as a list row, shared by the plain benefit list and the perks with actions.
 * The caller passes its handler regardless of expiry, and the row decides whether it applies.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';

export interface SubscriptionPlansBenefitListItemProps {
  icon: IconComponent;
  primaryLabel: string;
  secondaryLabel?: string;
  onPress?: () => void;
  isExpired?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
}

export function SubscriptionPlansBenefitListItem({
  icon: Icon,
  primaryLabel,
  secondaryLabel,
  onPress,
  isExpired = false,
  disabled = false,
  isLoading = false,
}: SubscriptionPlansBenefitListItemProps) {
  // Handler and navigation hint both follow from this one value, so a row never hints at a
  // destination it won't open.
  const open = isExpired ? undefined : onPress;
  return (
    <ListItem
      disabled={disabled}
      icon={<Icon size="sm" tone="neutral" />}
      onPress={open}
      showNavigationHint={open !== undefined}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel skeleton={isLoading} wrap>
          {primaryLabel}
        </ListItem.LeftPrimaryLabel>
        {secondaryLabel && (
          <ListItem.SecondaryLabel skeleton={isLoading} wrap>
            {secondaryLabel}
          </ListItem.SecondaryLabel>
        )}
      </ListItem.Left>
    </ListItem>
  );
}

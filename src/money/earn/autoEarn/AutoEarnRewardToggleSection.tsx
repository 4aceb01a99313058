/*
 * Draws one programme's row in the settings, with a switch that turns the programme on directly
 * but hands switching off to the parent. The row keeps no on or off state of its own, so the
 * switch moves only when the parent passes a new isToggled.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { CircleIcon, ListItem, Switch } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import type { ProgramType } from './programs';
import { useAutoEarnToggleWithNudge } from './useAutoEarnToggleWithNudge';

interface Props {
  title: string;
  /**
   * Without one, the row has no icon circle.
   */
  icon?: IconComponent;
  rewardType: ProgramType;
  isToggled: boolean;
  /** Switching off asks first. */
  onDisableAttempt: (rewardType: ProgramType) => void;
  /**
   * Shown below the title, in the same column.
   */
  children?: ReactNode;
}

export function AutoEarnRewardToggleSection({
  title,
  icon,
  rewardType,
  isToggled,
  onDisableAttempt,
  children,
}: Props) {
  // Only switching on goes through this hook. While it is at work the switch is disabled, so a
  // second tap cannot start another change.
  const { toggleAutoEarnSource, isToggling } = useAutoEarnToggleWithNudge({
    accessedFrom: 'Settings',
  });
  return (
    <ListItem
      align="start"
      icon={icon && <CircleIcon emphasis="low" icon={icon} tone="neutral" />}
      spacingHorizontal={5}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{title}</ListItem.LeftPrimaryLabel>
        {children}
      </ListItem.Left>
      <ListItem.Right>
        <Switch
          accessibilityLabel={title}
          disabled={isToggling}
          onChange={() =>
            isToggled ? onDisableAttempt(rewardType) : void toggleAutoEarnSource(rewardType)
          }
          selected={isToggled}
        />
      </ListItem.Right>
    </ListItem>
  );
}

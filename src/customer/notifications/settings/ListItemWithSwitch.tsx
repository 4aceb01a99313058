/*
 * A settings row with an icon, a text and a switch. It keeps no state: the caller passes selected
 * and changes it in answer to onChange.
 */
import { type CircleIconProps, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';

interface ListItemWithSwitchProps extends Pick<CircleIconProps, 'icon' | 'testID'> {
  text: string;
  selected: boolean;
  /**
   * Gets no new value, so the caller must work it out from its own state.
   */
  onChange: () => void;
  skeleton?: boolean;
}

export const ListItemWithSwitch = memo(function ListItemWithSwitch(props: ListItemWithSwitchProps) {
  // The text also serves as the switch's accessibility label.
  const { icon, text, selected, onChange, skeleton } = props;
  return (
    <ListItem icon={<ListItem.CircleIcon icon={icon} tone="neutral" />}>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>{text}</ListItem.LeftPrimaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.Switch
          accessibilityLabel={text}
          selected={selected}
          skeleton={skeleton}
          onChange={onChange}
        />
      </ListItem.Right>
    </ListItem>
  );
});

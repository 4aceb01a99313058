/*
 * Draws an account row with a switch, or nothing when the given feature flag is off. The caller
 * owns the state: it passes selected in and changes it in onChange, which is typed to take no new
 * value, so callers work out the opposite themselves.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { AccountListItem, type AccountListItemProps } from '../AccountListItem';

interface FlagSwitchListItemProps
  extends Pick<AccountListItemProps, 'icon' | 'label' | 'secondaryLabel'> {
  flag: 'enableForceRtlLayoutSwitch' | 'quickLanguageSwitcherEnabled';
  selected: boolean;
  onChange: () => void;
}

/** A switch for those who test the app; nobody else has its flag. */
export const FlagSwitchListItem = ({
  flag,
  selected,
  onChange,
  ...row
}: FlagSwitchListItemProps) =>
  useBooleanFlag(flag) ? (
    <AccountListItem
      {...row}
      rightElement={
        <ListItem.Switch accessibilityLabel={row.label} selected={selected} onChange={onChange} />
      }
    />
  ) : null;

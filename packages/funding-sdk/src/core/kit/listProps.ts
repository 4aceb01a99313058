import type { SizeName } from '@frontend/design-system-core';
import type { ButtonProps } from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKIcon } from '../constants';
import type { FundingSDKGroupedListItems, FundingSDKListItem } from '../types';
import type { KitIconButtonProps } from './inputProps';

export interface SDKIconProps {
  icon: FundingSDKIcon;
  /** Wins over the icon's own. */
  size?: SizeName;
}

export interface AssetConversionIconsProps {
  primary: string;
  primaryAssetClass?: string;
  secondary: string;
  secondaryAssetClass?: string;
  size?: SizeName;
}

export interface SDKListItemAction {
  id: string;
  label?: string;
  eventHandler?: (sdkListItem: FundingSDKListItem) => void;
}

export interface SDKGroupedListItemsProps {
  sdkGroupedListItems: FundingSDKGroupedListItems | undefined;
  onItemPress?: (sdkListItem: FundingSDKListItem) => void;
  /** The menu of each row that shows neither a value nor a chevron. */
  itemActions?: readonly SDKListItemAction[];
  /** Buttons under the groups, such as "Add an address". */
  groupActions?: readonly ButtonProps[];
}

export interface BankListEntry<Value> {
  label: string;
  subLabel?: string;
  iconStart: FundingSDKIcon;
  iconsEnd?: readonly FundingSDKIcon[];
  rightLabel?: string;
  rightSubLabel?: string;
  value: Value;
}

export interface BankListProps<Value> {
  items: readonly BankListEntry<Value>[];
  onItemPress: (value: Value) => void;
}

export interface SelectedItemCardProps {
  itemTitle: string;
  itemDescription?: string;
  itemIcon?: FundingSDKIcon;
  onPress?: () => void;
  /** A press goes to the next step, and opens no list. */
  leadsOn?: boolean;
}

export interface SelectedItemCardWithForwardCTAProps {
  cardProps: SelectedItemCardProps;
  buttonProps?: Partial<KitIconButtonProps>;
}

export interface SelectNetworkListProps {
  networks?: readonly FundingSDKListItem[];
  onSelect: (network: FundingSDKListItem) => void;
  /** Each card leads on to another screen. */
  isFullPage?: boolean;
}

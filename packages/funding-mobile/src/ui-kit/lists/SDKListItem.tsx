/*
 * Turns a funding item into a card whose end shows a value, a chevron or a menu of actions. The
 * menu lies over the card as its sibling, and the card holds an empty box at its end to keep its
 * content from running under the button.
 */
import { Foundation, isPro } from '@frontend/design-system-core';
import { ChevronForward } from '@frontend/design-system-icons';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKListItem, SDKListItemAction } from '@frontend/funding-sdk';
import { FundingSDKListItemType } from '@frontend/funding-sdk/constants';
import { StyleSheet, View } from 'react-native';
import { OverflowMenu } from '../inputs/OverflowMenu';
import { CardInfoItem, type CardInfoItemProps } from './CardInfoItem';

export const SDKListItemActions = ({
  actions,
  sdkListItem,
}: {
  actions: readonly SDKListItemAction[];
  sdkListItem: FundingSDKListItem;
}) => (
  <OverflowMenu
    items={actions.map(({ id, label = '', eventHandler }) => ({
      id,
      label,
      // The handler gets the whole item; an action without a handler does nothing.
      action: () => eventHandler?.(sdkListItem),
    }))}
    size="xxs"
    testID="More options"
  />
);

interface SDKListItemProps
  extends Pick<CardInfoItemProps, 'groupPosition' | 'onPress' | 'variant'> {
  sdkListItem: FundingSDKListItem;
  itemActions?: readonly SDKListItemAction[];
}

/**
 * The description of these goes in as the subtitle, cut to one line; for other items it may wrap.
 */
const isAccount = ({ type }: FundingSDKListItem) =>
  type === FundingSDKListItemType.PayPalAccount || type === FundingSDKListItemType.PlaidUSAccount;

/**
 * The type is checked first, since data.sdkMethod is read just for a single method. An item that
 * passes is drawn without its icon.
 */
const isCryptoMethod = (item: FundingSDKListItem) =>
  item.type === FundingSDKListItemType.SingleMethod && Boolean(item.data.sdkMethod.crypto);

/**
 * A value wins over the chevron; with neither, the end stays empty.
 */
function ValueOrChevron({ itemValue, showRightChevron }: FundingSDKListItem) {
  if (itemValue) return <Text type={isPro ? 'label1' : 'heading6'}>{itemValue}</Text>;
  return showRightChevron ? <ChevronForward size="sm" tone="dimmed" /> : null;
}

export function SDKListItem({ sdkListItem: item, itemActions, ...card }: SDKListItemProps) {
  // A value or a chevron takes the place of the menu, so such an item shows no actions even when
  // some are passed.
  const actions = item.itemValue || item.showRightChevron ? undefined : itemActions;
  return (
    <View>
      <CardInfoItem
        {...card}
        {...(isAccount(item)
          ? { subtitle: item.itemDescription }
          : { description: item.itemDescription })}
        disabled={item.disabled}
        icon={isCryptoMethod(item) ? undefined : item.itemIcon}
        indented={item.indented}
        rightComponent={actions ? <View style={styles.menuRoom} /> : <ValueOrChevron {...item} />}
        rightTags={item.rightItemTags}
        selected={item.selected}
        tags={item.itemTags}
        title={item.itemTitle}
        topTags={item.topItemTags}
      />
      {/* Over the card and not in it: a screen reader can't reach a button inside a button. */}
      {actions && (
        <View pointerEvents="box-none" style={styles.menu}>
          <SDKListItemActions actions={actions} sdkListItem={item} />
        </View>
      )}
    </View>
  );
}

/**
 * The menu's box spans the card's height, which centres the button in it. With box-none the box
 * lets touches through to the card, and just the button takes them.
 */
const styles = StyleSheet.create({
  menuRoom: { width: Foundation.spacing[9] },
  menu: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: Foundation.spacing[5],
    justifyContent: 'center',
  },
});

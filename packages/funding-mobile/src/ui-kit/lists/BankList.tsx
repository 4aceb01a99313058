/*
 * Draws a list of banks in which a press reports the value of the entry and not the entry itself.
 * The list is virtualised, so rows far out of view are not kept mounted.
 */
import { Foundation } from '@frontend/design-system-core';
import { Layout, ListItem, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { BankListEntry, BankListProps } from '@frontend/funding-sdk';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SDKIcon } from '../icons/SDKIcon';

/**
 * A right sub-label is shown just along with a right label; alone it is dropped.
 */
const BankRow = ({
  entry: { label, subLabel, iconStart, iconsEnd, rightLabel, rightSubLabel },
  onPress,
}: {
  /**
   * The row never reads the entry's value, so its type can stay unknown.
   */
  entry: BankListEntry<unknown>;
  onPress: () => void;
}) => (
  <ListItem
    icon={<SDKIcon icon={iconStart} />}
    onPress={onPress}
    spacingHorizontal={3}
    verticalPaddingSize="md"
  >
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel>{label}</ListItem.LeftPrimaryLabel>
      {subLabel ? <ListItem.SecondaryLabel type="body2">{subLabel}</ListItem.SecondaryLabel> : null}
    </ListItem.Left>
    {iconsEnd?.length ? (
      <Layout gap={3} horizontal>
        {iconsEnd.map((icon, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: icons have no name, and keep their order
          <SDKIcon key={index} icon={icon} />
        ))}
      </Layout>
    ) : null}
    {rightLabel ? (
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>{rightLabel}</ListItem.RightPrimaryLabel>
        {rightSubLabel ? (
          <ListItem.SecondaryLabel type="body2">{rightSubLabel}</ListItem.SecondaryLabel>
        ) : null}
      </ListItem.Right>
    ) : null}
  </ListItem>
);

export function BankList<Value>({ items, onItemPress }: BankListProps<Value>) {
  const { bottom } = useSafeAreaInsets();
  // The same inset goes above and below, with the device's lower safe area added at the end so
  // that the last row can be scrolled clear of it.
  const inset = Foundation.spacing[3];
  // A drag hides the keyboard, while a tap on a row counts at once even with the keyboard open.
  // The index in the key keeps banks with the same label apart.
  return (
    <Screen.FlashList
      contentContainerStyle={{ paddingTop: inset, paddingBottom: bottom + inset }}
      data={items}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ label }, index) => `${label}-${index}`}
      renderItem={({ item }) => <BankRow entry={item} onPress={() => onItemPress(item.value)} />}
    />
  );
}

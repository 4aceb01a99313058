/*
 * Draws groups of list items, each with its title above and its notes below, and the shared action
 * buttons after the last group. A flag decides whether the rows of a group are wrapped in one
 * visual block or stand apart.
 */
import { Button, Group, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { SDKGroupedListItemsProps } from '@frontend/funding-sdk';
import { PostNotes } from '../info/notes';
import { GroupTitle } from './GroupTitle';
import { SDKListItem } from './SDKListItem';

/**
 * Made once, so that Group gets the same array at each render.
 */
const JOINED = [SDKListItem];

export function SDKGroupedListItems({
  sdkGroupedListItems = [],
  onItemPress,
  itemActions,
  groupActions,
  withVisualGrouping,
}: SDKGroupedListItemsProps & { withVisualGrouping?: boolean }) {
  // A group without items is left out whole, so neither its title nor its notes appear.
  const groups = sdkGroupedListItems.filter(({ items }) => items.length > 0);
  return (
    <Layout gap={6}>
      {groups.map(({ groupTitle, items, groupPostNotes }) => {
        // Without onItemPress the rows get no press handler at all, rather than one that does
        // nothing.
        const rows = items.map((item, index) => (
          <SDKListItem
            // biome-ignore lint/suspicious/noArrayIndexKey: two cards may be called the same
            key={`${item.itemTitle}-${item.itemDescription}-${index}`}
            itemActions={itemActions}
            onPress={onItemPress && (() => onItemPress(item))}
            sdkListItem={item}
          />
        ));
        return (
          <Layout key={`${groupTitle}-${items[0]?.itemTitle}`} gap={3}>
            <GroupTitle title={groupTitle} />
            {withVisualGrouping ? <Group allowed={JOINED}>{rows}</Group> : rows}
            <PostNotes notes={groupPostNotes} />
          </Layout>
        );
      })}
      {groupActions?.map((button) => (
        <Button key={button.text} emphasis="medium" size="lg" {...button} />
      ))}
    </Layout>
  );
}

/**
 * The flag comes after the spread, so it is on whatever the props hold.
 */
export const SDKGroupedListItemsForOneFunding = (props: SDKGroupedListItemsProps) => (
  <SDKGroupedListItems {...props} withVisualGrouping />
);

/*
 * Shows groups of info rows, each with an optional heading, a button that shares the group's text,
 * and a note at the end. Presses on a row go to handlers: the plain component takes them as props,
 * while the one made by getSDKGroupedInfoItemsForOneFunding gets them from the hook it was bound
 * to and needs only the data from its user.
 */
import { BottomSheetContext, Divider, Layout } from '@frontend/design-system-ui-kit-mobile';
import type {
  FundingSDKGroupedInfoItems as GroupedInfoItems,
  SDKGroupedInfoItemsProps,
} from '@frontend/funding-sdk';
import { Fragment, use } from 'react';
import { GroupTitle } from '../lists/GroupTitle';
import { InfoRow, type InfoRowHandlers } from './InfoRow';
import { PostNotes } from './notes';
import { MaybeContainer, ShareButton } from './pieces';

/**
 * The row handlers are part of the props so that they can be gathered in one rest object and
 * spread on each row. A row whose handler is missing doesn't react to that press.
 */
interface Props extends InfoRowHandlers {
  items: GroupedInfoItems | undefined;
  horizontal?: boolean;
}

/** Each group stands on a card, except in a sheet, which is one already. */
export function FundingSDKGroupedInfoItems({ items = [], horizontal = true, ...handlers }: Props) {
  const isInSheet = use(BottomSheetContext);
  // A group without rows goes as a whole, with its title, share button and note. The keys below
  // join the title and the first label, so two untitled groups still differ as long as their first
  // rows do.
  const groups = items.filter((group) => group.items.length > 0);
  // A group without a title borrows the label of its copy text as heading. Dividers stand only
  // between rows: separatorAfter on the last row of a group draws nothing.
  return (
    <Layout alignSelf="stretch" gap={5}>
      {groups.map(({ groupTitle, items: rows, copy, postNote }) => (
        <Layout key={`${groupTitle}-${rows[0]?.label}`} gap={3}>
          {groupTitle || copy ? (
            <Layout align="center" gap={3} horizontal>
              <Layout flex>
                <GroupTitle title={groupTitle || copy?.label} />
              </Layout>
              {copy && <ShareButton value={copy.value} />}
            </Layout>
          ) : null}
          <MaybeContainer enableContainer={!isInSheet}>
            <Layout spacingHorizontal={isInSheet ? 0 : 5} spacingVertical={isInSheet ? 0 : 2}>
              {rows.map((item, index) => (
                <Fragment key={item.label}>
                  <InfoRow {...handlers} horizontal={horizontal} item={item} />
                  {item.separatorAfter && index < rows.length - 1 && (
                    <Divider spacingVertical={2} />
                  )}
                </Fragment>
              ))}
            </Layout>
          </MaybeContainer>
          <PostNotes notes={postNote && [postNote]} />
        </Layout>
      ))}
    </Layout>
  );
}

/**
 * Call this once, outside rendering. Each call makes a new component type, and React would mount
 * the whole list afresh if the type changed between renders.
 */
export const getSDKGroupedInfoItemsForOneFunding = (
  useInfoPanels: () => {
    navigateToGroupedInfoItemsPanel: InfoRowHandlers['onPressChildren'];
    navigateToInfoItemDescriptionPanel: InfoRowHandlers['onPressDescription'];
  },
) =>
  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the app loads its kit
  function SDKGroupedInfoItems({ sdkGroupedInfoItems, horizontal }: SDKGroupedInfoItemsProps) {
    'use no memo';
    const panels = useInfoPanels();
    return (
      <FundingSDKGroupedInfoItems
        horizontal={horizontal}
        items={sdkGroupedInfoItems}
        onPressChildren={panels.navigateToGroupedInfoItemsPanel}
        onPressDescription={panels.navigateToInfoItemDescriptionPanel}
      />
    );
  };

/*
 * Wraps the screen's FlashList with what the search lists share: padding, placeholders, a
 * permanent footer banner and the handling of keyboard and scroll position. Callers supply the
 * data and rows, and can add a header, a footer and a view for the empty list.
 */
import { Foundation } from '@frontend/design-system-core';
import { Layout, ListItem, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { TarselPermanentFooterBanner } from '../../markets';

/**
 * Kept outside the component, so that the list gets the same object on each render.
 */
const CONTENT_STYLE = { paddingHorizontal: Foundation.spacing[5] };
/** New results are read from their top; the list must not hold on to a row of the former ones. */
const FREE_POSITION = { disabled: true };

/**
 * Six fixed keys, one for each placeholder row.
 */
const SKELETON_ROWS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth'];

export const SkeletonList = () => (
  <Layout>
    {SKELETON_ROWS.map((key) => (
      <ListItem key={key} icon={<ListItem.AssetIcon asset="" skeleton />} verticalPaddingSize="md">
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel skeleton skeletonWidth={150} />
        </ListItem.Left>
        <ListItem.Right>
          <ListItem.RightPrimaryLabel skeleton skeletonWidth={50} />
          <ListItem.SecondaryLabel skeleton skeletonWidth={40} />
        </ListItem.Right>
      </ListItem>
    ))}
  </Layout>
);

export interface SearchListProps<Item>
  extends Pick<
    FlashListProps<Item>,
    'data' | 'renderItem' | 'keyExtractor' | 'getItemType' | 'onEndReached' | 'onScroll'
  > {
  emptyComponent?: ReactElement;
  /**
   * Matters only while there is no data: placeholders then go before `emptyComponent`, and rows
   * already present stay.
   */
  isLoading?: boolean;
  header?: ReactElement;
  footer?: ReactNode;
  /** The list goes back to its top when this changes. */
  searchKey?: string;
}

export function SearchList<Item>({
  emptyComponent,
  isLoading,
  header,
  footer,
  searchKey,
  ...list
}: SearchListProps<Item>) {
  const scroller = useRef<FlashListRef<Item>>(null);
  // Jumps without animation, as the rows scrolled past would belong to other results. Without a
  // key the list is left where it is.
  useEffect(() => {
    if (searchKey !== undefined) scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [searchKey]);

  // The caller's props are spread first, so those set here win. The threshold of 0.5 asks for more
  // when the end is half a visible length away. "handled" lets a tap reach a row while the
  // keyboard is still up.
  return (
    <Screen.FlashList
      {...list}
      ref={scroller}
      contentContainerStyle={CONTENT_STYLE}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={isLoading ? <SkeletonList /> : emptyComponent}
      ListFooterComponent={
        <>
          {footer}
          <TarselPermanentFooterBanner />
        </>
      }
      ListHeaderComponent={header}
      maintainVisibleContentPosition={FREE_POSITION}
      onEndReachedThreshold={list.onEndReached ? 0.5 : undefined}
      onScrollBeginDrag={Keyboard.dismiss}
      removeClippedSubviews
      testID="SearchList"
    />
  );
}

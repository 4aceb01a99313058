import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { Children, type ReactElement, type ReactNode, type Ref } from 'react';
import { ListCell } from './ListCell';

export interface LazyScrollViewProps
  extends Omit<FlashListProps<ReactElement>, 'children' | 'data' | 'renderItem'> {
  ref?: Ref<FlashListRef<ReactElement>>;
  children?: ReactNode;
}

/** A scroll view that draws only the children near the visible area, `drawDistance` points ahead. */
export const LazyScrollViewRender = ({
  children,
  drawDistance = 2000,
  ...props
}: LazyScrollViewProps) => (
  <FlashList
    CellRendererComponent={ListCell}
    {...props}
    data={Children.toArray(children) as ReactElement[]}
    drawDistance={drawDistance}
    renderItem={({ item }) => item}
  />
);

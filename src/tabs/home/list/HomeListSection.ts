import type { ReactElement } from 'react';

export interface HomeListItem {
  /** The id of the section that owns it. */
  section: string;
  /** Rows are recycled only among items of one section and type. */
  type: string;
}

/** A stretch of the home list. It is only ever handed items of its own. */
export interface HomeListSection<Item extends HomeListItem = HomeListItem> {
  id: string;
  items: readonly Item[];
  renderItem(info: { item: Item; index: number }): ReactElement | null;
  keyExtractor(item: Item, index: number): string;
  onEndReached?: () => void;
  onRefresh?: () => Promise<unknown>;
}

/*
 * Flattens sections into the single row of items that the portfolio list draws, each header
 * followed by its holdings. `kind` tells the two shapes apart, both for type narrowing and for the
 * list's recycling of rows.
 */
import type { Holding, PortfolioSection } from './holdings';
import type { BalanceSectionKey, PortfolioSectionKey } from './sectionKeys';

export interface SectionListItem {
  kind: 'section';
  section: BalanceSectionKey;
  /** In the currency of the portfolio. */
  value: string;
  isCollapsed: boolean;
}

export interface BalanceListItemData {
  kind: 'balance';
  section: BalanceSectionKey;
  holding: Holding;
  /**
   * Marks the row that closes the section's container: of three holdings, the one at index 2.
   */
  isLast: boolean;
}

export type PortfolioListItem = SectionListItem | BalanceListItemData;

/** The rows of the balances list; a folded section shows its header alone. */
export const toListItems = (
  sections: readonly PortfolioSection[],
  collapsed: Partial<Record<PortfolioSectionKey, boolean>>,
): PortfolioListItem[] =>
  sections.flatMap(({ key, value, holdings }) => {
    // A section without an entry counts as unfolded.
    const isCollapsed = collapsed[key] ?? false;
    const header: SectionListItem = { kind: 'section', section: key, value, isCollapsed };
    const rows = holdings.map(
      (holding, index): BalanceListItemData => ({
        kind: 'balance',
        section: key,
        holding,
        isLast: index === holdings.length - 1,
      }),
    );
    return isCollapsed ? [header] : [header, ...rows];
  });

/**
 * The asset class keeps equal symbols of different classes apart, as keys in a list must be
 * unique.
 */
export const keyOfListItem = (item: PortfolioListItem): string =>
  item.kind === 'section' ? item.section : `${item.holding.assetClass}:${item.holding.asset}`;

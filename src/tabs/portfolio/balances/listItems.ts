import { getAssetKey } from '@frontend/trading-utils';
import {
  type BalanceSectionKey,
  type Holding,
  type PortfolioSectionKey,
  SECTION_ORDER,
} from '../../../markets/balances';

export interface BalanceListItemData extends Holding {
  kind: 'balance';
  name: string;
  /** Closes the card of its section. */
  isLast: boolean;
}

export interface PortfolioSection {
  kind: 'section';
  section: BalanceSectionKey;
  holdings: readonly Holding[];
  rows: readonly BalanceListItemData[];
}

export type PortfolioListItem = PortfolioSection | BalanceListItemData;

/** A customer sees only the sections in which there is something. The names are in the order of the holdings. */
export function toSections(
  holdings: readonly Holding[],
  names: readonly string[],
): PortfolioSection[] {
  const named = holdings.map((holding, index) => ({
    ...holding,
    name: names[index] ?? holding.asset.asset,
  }));
  return SECTION_ORDER.flatMap((section) => {
    const own = named.filter((holding) => holding.section === section);
    const rows = own.map(
      (holding, index): BalanceListItemData => ({
        ...holding,
        kind: 'balance',
        isLast: index === own.length - 1,
      }),
    );
    return rows.length > 0 ? [{ kind: 'section', section, holdings: own, rows }] : [];
  });
}

/** A folded section shows its header alone. */
export const toListItems = (
  sections: readonly PortfolioSection[],
  collapsed: Partial<Record<PortfolioSectionKey, boolean>>,
): PortfolioListItem[] =>
  sections.flatMap((header) => (collapsed[header.section] ? [header] : [header, ...header.rows]));

export const keyOfListItem = (item: PortfolioListItem): string =>
  item.kind === 'section' ? item.section : getAssetKey(item.asset);

import { useObserved } from '@frontend/hooks';
import { createStoredObservable } from '@frontend/monorepo-websocket-legacy';
import { PORTFOLIO_SECTION_KEYS, type PortfolioSectionKey } from '../../../markets/balances';

type CollapsedSections = Partial<Record<PortfolioSectionKey, boolean>>;

/** Which sections are folded; a choice of this device, whoever is signed in. */
const collapsedSections$ = createStoredObservable<CollapsedSections>(
  'portfolio-sections-collapsed',
  Object.fromEntries(PORTFOLIO_SECTION_KEYS.map((key) => [key, false])),
);

const isCollapsed = (key: PortfolioSectionKey): boolean => collapsedSections$.peek()[key] ?? false;

function toggleSectionVisibility(key: PortfolioSectionKey): void {
  collapsedSections$.set({ ...collapsedSections$.peek(), [key]: !isCollapsed(key) });
}

const visibilityState = { isCollapsed, toggleSectionVisibility };

/** Reads the state at the time of the call; `useCollapsedSections` follows it. */
export const useSectionVisibilityState = () => visibilityState;

export const useCollapsedSections = (): CollapsedSections =>
  useObserved(() => collapsedSections$.get());

export const useIsCollapsed$ = (key: PortfolioSectionKey): boolean =>
  useCollapsedSections()[key] ?? false;

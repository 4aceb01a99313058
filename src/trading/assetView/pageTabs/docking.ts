const STEP = 0.1;

/** In points. `tabY` is where the tab bar stands in the content, which begins behind the header. */
export interface DockMeasures {
  tabY: number;
  headerHeight: number;
  tabHeaderHeight: number;
}

/** The bar docks one header's height before it would reach the header. */
export function getDocking(y: number, { tabY, headerHeight, tabHeaderHeight }: DockMeasures) {
  'worklet';
  const docked = Math.min(1, Math.max(0, (y - (tabY - 2 * headerHeight)) / STEP + 1));
  return {
    hidesBackground: y <= tabY - headerHeight,
    opacity: 1 - docked,
    height: headerHeight + docked * tabHeaderHeight,
  };
}

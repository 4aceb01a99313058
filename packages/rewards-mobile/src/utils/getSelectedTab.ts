/** The first tab whose route is the one that is shown. */
export const getSelectedTab = <Id extends string>(
  tabsToRoutesMap: Readonly<Record<Id, string>>,
  currentRouteName: string,
  fallback: Id,
): Id =>
  (Object.keys(tabsToRoutesMap) as Id[]).find((id) => tabsToRoutesMap[id] === currentRouteName) ??
  fallback;

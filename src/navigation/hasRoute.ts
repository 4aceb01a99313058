interface Navigator {
  getState(): { routeNames: readonly string[] } | undefined;
  getParent(): Navigator | undefined;
}

/**
 * Whether this navigator or one around it holds the route. A control that leads to another
 * feature's screen asks first, so that it appears by itself in a build that has the feature.
 */
export function hasRoute(navigation: Navigator, name: string): boolean {
  if (navigation.getState()?.routeNames.includes(name)) return true;
  const parent = navigation.getParent();
  return parent !== undefined && hasRoute(parent, name);
}

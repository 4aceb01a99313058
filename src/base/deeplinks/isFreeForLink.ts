import { authenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import type { NavigationState } from '@react-navigation/native';
import { getActiveViewFromNavigationState, isPrompt } from '../navigation';
import { getRoutes } from '../registry';
import type { LinkState } from './linkState';

/** Undefined until the first screens stand. */
type Root = Pick<NavigationState, 'routes'> | undefined;

/** The last steps of a sign-in and of a sign-up come when the customer is there already. */
const isForVisitors = ({ name }: { name: string }): boolean =>
  getRoutes('root').some((route) => route.name === name && route.access === 'visitor');

/** The screen that the customer is at, under a prompt that has opened there by itself. */
export function findPlace(root: Root) {
  const routes = root?.routes.filter((route) => isForVisitors(route) || !isPrompt(route.name));
  return routes && getActiveViewFromNavigationState({ routes, index: routes.length - 1 });
}

/**
 * Whether the customer still is where a start and a sign-in leave them, or where the link has found
 * them. Undefined on the way there, on which a visitor may look around.
 */
export function isFreeForLink(state: LinkState, root: Root, foundAt = ''): boolean | undefined {
  const place = findPlace(root);
  if (!place) return undefined;
  // The tabs stand at the first one before they are drawn.
  if (['Home', 'HomeTabs'].includes(place.name) || place.key === foundAt) return true;
  return authenticatedSelector(state) && !root?.routes.some(isForVisitors) ? false : undefined;
}

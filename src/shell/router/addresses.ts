import { toLinkAddress } from '../../base/deeplinks';
import { getRoutes } from '../../base/registry';

interface Route {
  name: string;
  params?: object;
  state?: RoutesState;
}

interface RoutesState {
  index?: number;
  routes: readonly Route[];
}

interface Address {
  path: string;
  /** The root stack that it stands for: the screen itself, on top of the way back from it. */
  routes: ReturnType<typeof tab | typeof screen>[];
  /** Whom it is for; without it, for everybody. */
  isSignedIn?: boolean;
}

const screen = (name: string) => ({ name, state: undefined });
const tab = (name: string) => ({ name: 'HomeTabs', state: { index: 0, routes: [{ name }] } });
const HOME = tab('Home');

/** The places that a browser can come back to. The steps within a flow share its address. */
function getAddresses(): Address[] {
  const tabs = getRoutes('HomeTabs').flatMap(({ name, address }) =>
    address ? { path: address, routes: [tab(name)] } : [],
  );
  const addressed = getRoutes('root')
    .flatMap((route) => (route.address ? { ...route, path: route.address } : []))
    .sort((one, other) => one.path.length - other.path.length);
  const screens = addressed.map((route) => {
    const way = addressed.filter(({ path }) => `${route.path}/`.startsWith(`${path}/`));
    const isSignedIn = route.access === 'everybody' ? undefined : route.access !== 'visitor';
    return { path: route.path, routes: [HOME, ...way.map(({ name }) => screen(name))], isSignedIn };
  });
  return [...tabs, ...screens];
}

/** An address that is unknown, or not meant for this visitor, leads to the home tab. */
export function getStateFromPath(url: string, isSignedIn: boolean) {
  const path = url.replace(/\/?([?#].*)?$/, '');
  const address = getAddresses().find(
    (each) => each.path === path && each.isSignedIn !== !isSignedIn,
  );
  const routes = address?.routes ?? [HOME];
  return { index: routes.length - 1, routes };
}

/** The tabs are told apart by the one that is open. */
const placeOf = (route: Route | undefined) =>
  route?.name === 'HomeTabs' ? route.state?.routes[route.state.index ?? 0]?.name : route?.name;

function getLinkTo({ name, params }: Route): string | undefined {
  const words = getRoutes('root')
    .find((route) => route.name === name)
    ?.link?.(params as never);
  return words && toLinkAddress(words);
}

/**
 * A screen without an address, such as a sheet, keeps that of the screen below it. Parameters get
 * into an address only as a link of the app's own: others may hold codes and callbacks.
 */
export function getPathFromState({ routes }: RoutesState): string {
  const addresses = getAddresses();
  const paths = routes.flatMap(
    (route) =>
      getLinkTo(route) ??
      addresses.find((each) => placeOf(each.routes.at(-1)) === placeOf(route))?.path ??
      [],
  );
  return paths.at(-1) ?? '/';
}

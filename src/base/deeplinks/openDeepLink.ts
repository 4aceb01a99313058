import { dismissDialogs } from '@frontend/design-system-ui-kit-mobile';
import { AppSchemes } from '@frontend/linking';
import { authenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { isSigningInSelector } from '../appLoading';
import { canOpenRoute, type OpenableRoute, openRoute } from '../navigation';
import { getRoutes, mergeFeatures } from '../registry';
import { resolveCampaignLink } from './attribution';
import { isCustomerReadyForLinks, type LinkState } from './linkState';

const { urlScheme } = AppSchemes['vorlan-consumer'];

/** Far more than any name or code in a link of ours has. */
const LONGEST_SEGMENT = 1000;

/** Links come from outside: a segment that is a path itself could lead a request elsewhere. */
const isPlainSegment = (segment: string) =>
  segment.length <= LONGEST_SEGMENT && !/^\.+$|[/\\\p{Cc}]/u.test(segment);

function readSegments(path: string): string[] | undefined {
  try {
    const segments = path.split('/').map(decodeURIComponent);
    return segments.every(isPlainSegment) ? segments : undefined;
  } catch {
    return undefined;
  }
}

function readLink(link: string) {
  const [url = ''] = link.split(/[?#]/);
  if (!url.startsWith(urlScheme)) return undefined;
  const [word = '', ...segments] = readSegments(url.slice(urlScheme.length)) ?? [];
  const links = mergeFeatures('links');
  const destination = Object.hasOwn(links, word) ? links[word] : undefined;
  return destination && { url, segments, destination };
}

/** Where a link of the app's own leads, whether or not that is there for this customer. */
export const getLinkedRoute = (link: string): OpenableRoute | undefined =>
  readLink(link)?.destination.route;

const isForCustomers = (name: OpenableRoute) =>
  getRoutes('root').some(
    (route) => route.name === name && (route.access ?? 'customer') === 'customer',
  );

/** Whether the link has been opened; undefined while it leads nowhere yet, and may be tried again. */
export async function openDeepLink(
  givenLink: string,
  state: LinkState,
): Promise<boolean | undefined> {
  const link = resolveCampaignLink(givenLink);
  const target = readLink(link);
  if (!target) return false;
  const { url, segments, destination } = target;
  const { route, needsAccount } = destination;
  if (needsAccount && !isCustomerReadyForLinks(state)) return undefined;
  // Its route is there in the middle of the sign-in, whose end would undo the link.
  const isHere = authenticatedSelector(state) && !isSigningInSelector(state);
  if (isForCustomers(route) && !isHere) return undefined;
  if (!canOpenRoute(route)) return undefined;
  // They would stand above its screen.
  dismissDialogs();

  const query = new URLSearchParams(/^[^?#]*\?([^#]*)/.exec(link)?.[1] ?? '');
  if (destination.open) return destination.open({ url, segments, query, state }) !== false;
  openRoute(destination.route);
  return true;
}

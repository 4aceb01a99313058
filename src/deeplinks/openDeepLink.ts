import { AppSchemes } from '@frontend/linking';
import { waitForIdle } from '../platform/waitForIdle';
import { DESTINATIONS } from './destinations';
import { isCustomerReadyForLinks, type LinkState } from './linkState';
import { canOpenRoute, openRoute } from './openRoute';

const { urlScheme } = AppSchemes['vorlan-consumer'];

/** Links come from outside: a segment that is a path itself could lead a request elsewhere. */
const isPlainSegment = (segment: string) => !/^\.+$|[/\\]/.test(segment);

function readSegments(path: string): string[] | undefined {
  try {
    const segments = path.split('/').map(decodeURIComponent);
    return segments.every(isPlainSegment) ? segments : undefined;
  } catch {
    return undefined;
  }
}

/** True once the link has been opened; one that leads nowhere yet may be tried again. */
export async function openDeepLink(link: string, state: LinkState): Promise<boolean> {
  const [url = ''] = link.split(/[?#]/);
  if (!url.startsWith(urlScheme)) return false;
  const [word = '', ...segments] = readSegments(url.slice(urlScheme.length)) ?? [];
  const destination = DESTINATIONS.get(word);
  if (!destination) return false;

  const { route, tab, needsAccount, open } = destination;
  if (needsAccount && !isCustomerReadyForLinks(state)) return false;
  // The store knows of a sign-in a moment before the navigators have drawn its routes.
  if (!canOpenRoute(route, tab)) await waitForIdle();
  if (!canOpenRoute(route, tab)) return false;

  if (open) open({ url, segments, state });
  else openRoute(route, tab ? { screen: tab } : undefined);
  return true;
}

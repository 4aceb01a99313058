import { AppSchemes, isAllowedContentLink } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { getLinkedRoute } from '../../../base/deeplinks';
import { canOpenRoute, useRootState, useStartSignInFlow } from '../../../base/navigation';
import { handleDeeplink } from '../../../customer/notifications';

const { urlScheme } = AppSchemes['vorlan-consumer'];

/** Follows a link that editors wrote; nothing for one that leads nowhere, or may not be opened. */
export function useContentLink(link: unknown): (() => void) | undefined {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { startSignInFlow } = useStartSignInFlow();
  const url = typeof link === 'string' && isAllowedContentLink(link) ? link : undefined;
  const isOwn = url?.startsWith(urlScheme) === true;
  const route = isOwn ? getLinkedRoute(url) : undefined;
  const isReachable = useRootState(() => route !== undefined && canOpenRoute(route));
  if (!url) return undefined;
  if (isOwn && !isReachable) {
    if (!route || isAuthenticated) return undefined;
    return () => {
      // The link waits, and opens once the visitor has signed in.
      void handleDeeplink(url);
      startSignInFlow();
    };
  }
  return () => void handleDeeplink(url);
}

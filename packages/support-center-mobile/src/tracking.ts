import { isConsumer, isPay } from '@frontend/design-system-core';
import { type EventProperties, trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

interface SupportArticle {
  articleTitle?: string;
  articleUrl?: string;
}

type SupportPage = EventProperties<'supportCenterLaunched'>;
type GetPage = (label: string) => SupportPage;

const otherProduct = isPay ? 'Pay' : 'Pro';
const PRODUCT = isConsumer ? 'Consumer' : otherProduct;

/** What every event of the support centre tells: the page, and the screen that led there. */
export function useGetInappSupportCenterGeneralProps({
  articleTitle,
  articleUrl = '',
}: SupportArticle): GetPage {
  // Prompts that stand beside the navigators offer support too, and are on no route.
  const path = useContext(NavigationRouteContext)?.name ?? '';
  return useCallback(
    (fallbackLabel) => {
      const label = articleTitle ?? fallbackLabel;
      const title = `${PRODUCT} - ${label}`;
      return { title, url: articleUrl, referrer: `${PRODUCT} - ${path}`, path, label };
    },
    [articleTitle, articleUrl, path],
  );
}

const createSupportEvent = <Values extends string[]>(
  send: (getPage: GetPage, ...values: Values) => Promise<void>,
) =>
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each event, as the module loads
  function useSupportEvent(article: SupportArticle = {}) {
    const getPage = useGetInappSupportCenterGeneralProps(article);
    return useCallback((...values: Values) => send(getPage, ...values), [getPage]);
  };

export const useTrackChatSupportLaunched = createSupportEvent((getPage, label: string) =>
  trackingPlan.chatSupportLaunched(getPage(label)),
);
export const useTrackSupportCenterLaunched = createSupportEvent((getPage) =>
  trackingPlan.supportCenterLaunched(getPage('')),
);
export const useTrackSupportPortalLaunched = createSupportEvent((getPage) =>
  trackingPlan.supportPortalLaunched(getPage('')),
);
export const useTrackSupportArticleSearched = createSupportEvent((getPage, searchTerm: string) =>
  trackingPlan.supportArticleSearched({ ...getPage(''), searchTerm }),
);
export const useTrackCallInitiated = createSupportEvent((getPage) =>
  trackingPlan.callInitiated(getPage('')),
);
export const useTrackCallEnded = createSupportEvent((getPage) =>
  trackingPlan.callEnded(getPage('')),
);
export const useTrackRMRequestInitiated = createSupportEvent((getPage, rmName: string) =>
  trackingPlan.rmRequestInitiated({ ...getPage(''), rmName }),
);
export const useTrackRMRequestSubmitted = createSupportEvent((getPage, rmName: string) =>
  trackingPlan.rmRequestSubmitted({ ...getPage(''), rmName }),
);

import '@frontend/support-center-mobile/module';
import { localeSelector } from '@frontend/app-core';
import {
  openAppSupportLandingPage,
  type SupportArticleParams,
  type SupportContentParams,
  type SupportSearchParams,
  type SupportWebviewParams,
  zendeskMessagingEffects,
} from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';
import { openRoute } from '../../base/navigation';
import { defineFeature, modal, screen, sheet } from '../../base/registry';

const access = 'everybody';

export const routes = {
  root: {
    ContactUsSheet: sheet({ access }),
    /** The portal, over whatever the customer was doing. */
    InAppSupportCenter: modal({ access }),
    InAppSupportCenterArticle: screen<SupportArticleParams>({ access }),
    InAppSupportCenterArticleModal: modal<SupportArticleParams>({ access }),
    /** No link may lead here, since the page and its script are parameters. */
    InAppSupportCenterWebviewScreen: screen<SupportWebviewParams>({ access }),
    InAppSupportChatListScreen: screen(),
    InAppSupportClosedChatScreen: screen<{ conversationId: string }>(),
    InAppSupportClosedChatsScreen: screen(),
    InAppSupportCmsContentScreen: screen<SupportContentParams>({ access }),
    InAppSupportPortalScreen: screen({ access, address: '/support' }),
    InAppSupportSearchScreen: screen<SupportSearchParams>({ access }),
    /** The screen of the desk that stands in for the real one: an id, "last" or "new". */
    LocalSupportConversation: screen<{ conversationId: string }>(),
    RestrictedAccountLocked: modal(),
    RestrictedAccountLockedCrypto: modal(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: {
    support: {
      route: 'InAppSupportPortalScreen',
      /** Messages lead to a page of help content by its key. */
      open: ({ segments: [contentKey] }) =>
        contentKey
          ? void openAppSupportLandingPage(contentKey)
          : openRoute('InAppSupportPortalScreen'),
    },
  },
  effects: { zendeskMessagingEffects },
  moduleSettings: { inAppSupportCenter: { useAppLanguage: () => useSelector(localeSelector) } },
});

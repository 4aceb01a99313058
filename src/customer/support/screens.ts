/*
 * Pairs each route name of the support feature with the component that draws it, taken from the
 * support library or from this folder. The feature loads this module through a dynamic `import()`,
 * so these components aren't needed just to define the routes.
 */
import {
  InAppSupportCenterWebviewScreen,
  InAppSupportChatListScreen,
  InAppSupportClosedChatScreen,
  InAppSupportClosedChatsScreen,
  InAppSupportCmsContentScreen,
  InAppSupportSearchScreen,
  LocalConversationScreen,
  SupportArticleModal,
  SupportArticleScreen,
} from '@frontend/support-center-mobile';
import { ContactUsSheet } from './contact/ContactUsSheet';
import { SupportPortalModal, SupportPortalScreen } from './portal/SupportPortalScreen';
import { RestrictedAccountLockedCryptoScreen } from './restricted/RestrictedAccountLockedCryptoScreen';
import { RestrictedAccountLockedScreen } from './restricted/RestrictedAccountLockedScreen';

/**
 * The keys must match the route names in `feature.ts`, even where the component is called
 * something else: `InAppSupportCenter` is drawn by `SupportPortalModal`, and
 * `LocalSupportConversation` by `LocalConversationScreen`. A route added there needs its entry
 * here.
 */
export const screens = {
  ContactUsSheet,
  InAppSupportCenter: SupportPortalModal,
  InAppSupportCenterArticle: SupportArticleScreen,
  InAppSupportCenterArticleModal: SupportArticleModal,
  InAppSupportCenterWebviewScreen,
  InAppSupportChatListScreen,
  InAppSupportClosedChatScreen,
  InAppSupportClosedChatsScreen,
  InAppSupportCmsContentScreen,
  InAppSupportPortalScreen: SupportPortalScreen,
  InAppSupportSearchScreen,
  LocalSupportConversation: LocalConversationScreen,
  RestrictedAccountLocked: RestrictedAccountLockedScreen,
  RestrictedAccountLockedCrypto: RestrictedAccountLockedCryptoScreen,
};

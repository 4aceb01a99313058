export * from './articles/openers';
export { SupportArticleModal, SupportArticleScreen } from './articles/SupportArticleScreen';
export * from './articles/supportArticles';
export { CONTENT_KEYS } from './cms/getContentByKey';
export { InAppSupportCmsContentScreen } from './cms/InAppSupportCmsContentScreen';
export {
  InAppSupportClosedChatScreen,
  InAppSupportClosedChatsScreen,
} from './conversations/closedConversations';
export { InAppSupportChatListScreen } from './conversations/InAppSupportChatListScreen';
export { LocalConversationScreen } from './conversations/LocalConversationScreen.standIn';
export * from './environment';
export * from './features/featureKeys';
export * from './features/useSupportFeatures';
export { HelpTopics } from './helpCentre/HelpTopics';
export { receiveLocalSupportMessage } from './messaging/localMessaging.standIn';
export { useZendeskMessagingState } from './messaging/messagingState';
export * from './messaging/openConversations';
export { shownConversations$ } from './messaging/shownConversations';
export { getInitialUrl, hasSupportDesk, startSupportMessaging } from './messaging/supportDesk';
export { zendeskMessagingEffects } from './messaging/zendeskMessagingEffects';
export type * from './navigation';
export * from './operations';
export { ContactSection } from './portal/ContactSection';
export { SupportContactCard } from './portal/SupportContactCard';
export { TierHeader } from './portal/TierHeader';
export { UnreadCountBadge } from './portal/UnreadCountBadge';
export { UnreadSupportNotification } from './portal/UnreadSupportNotification';
export * from './routes';
export { InAppSupportSearchScreen } from './search/InAppSupportSearchScreen';
export { SupportSearchSection } from './search/SupportSearchSection';
export * from './tracking';
export * from './useContactSupport';
export * from './voip';
export { isAllowedPage } from './webview/allowedPages';
export { InAppSupportCenterWebviewScreen } from './webview/InAppSupportCenterWebviewScreen';

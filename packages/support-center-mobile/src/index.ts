export { receiveLocalSupportMessage } from './messaging/localMessaging';
export { useZendeskMessagingState } from './messaging/messagingState';
export { getInitialUrl, startSupportMessaging } from './messaging/supportDesk';
export { zendeskMessagingEffects } from './messaging/zendeskMessagingEffects';
export * from './operations';
export * from './supportFeatures';
export * from './useContactSupport';

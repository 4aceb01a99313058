export * from './addresses';
export * from './apps';
export * from './buildUrlWithParams';
export * from './contact';
export * from './createInviteLink';
export * from './followedLinks';
export * from './followLink';
export { getDomain, isAllowedContentLink } from './linkRules';
export {
  directOpenInAppBrowser,
  handleExternalDeeplinkUrl,
  type LinkParameters,
  openInAppBrowser,
  openInAppBrowserWithCustomLink,
} from './openInAppBrowser';
export * from './openProviderPage';
export * from './openSupportService';
export * from './openUrlIfPossible';
export { closePageWindow, openPageWindow, withPageWindow } from './pageWindow';
export * from './providerStandIn';
export * from './supportLinks';
export * from './useLegalLinks';
export * from './webSupportService';

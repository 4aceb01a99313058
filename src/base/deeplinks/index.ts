export { getCampaignLink } from './attribution';
export { type Destination, linkActions$ } from './destinations';
export { incomingLinks$ } from './incomingLinks';
export { readLinkAddress, toLinkAddress } from './linkAddress';
export {
  isCustomerReadyForLinks,
  type LinkState,
  momentsAfterLostSession,
  momentsToOpenLink,
} from './linkState';
export { getLinkedRoute } from './openDeepLink';
export { forgetOpenedLinks, openInitialURL } from './openInitialURL';
export { followLink } from './platformLinks';

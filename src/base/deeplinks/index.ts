export { type Destination, linkActions$ } from './destinations';
export { readLinkAddress, toLinkAddress } from './linkAddress';
export { isCustomerReadyForLinks, type LinkState } from './linkState';
export { getLinkedRoute } from './openDeepLink';

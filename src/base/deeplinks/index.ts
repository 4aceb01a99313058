export { pendingAttributionLink$, startAttribution } from './attribution';
export { type Destination, linkActions$ } from './destinations';
export { readLinkAddress, toLinkAddress } from './linkAddress';
export { isCustomerReadyForLinks, type LinkState, momentsToOpenLink } from './linkState';
export { getLinkedRoute, openDeepLink } from './openDeepLink';
export { openInitialURL } from './openInitialURL';
export { followLink } from './platformLinks';

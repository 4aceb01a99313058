/*
 * Maps route names to the components that draw them.
 */
import { IncentiveDeepLink } from './IncentiveDeepLink';
import { UserActivationIncentiveDetails } from './UserActivationIncentiveDetails';

export const screens = { IncentiveDeepLink, UserActivationIncentiveDetails };

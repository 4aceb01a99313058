/*
 * Maps the incentive details route to the component of that name.
 */
import { UserActivationIncentiveDetails } from './UserActivationIncentiveDetails';

export const screens = { UserActivationIncentiveDetails };

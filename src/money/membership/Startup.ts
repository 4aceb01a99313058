/*
 * Runs the membership tracking as what the feature loads at startup.
 */
import { VorlanPlusSubscriptionTracking } from './VorlanPlusSubscriptionTracking';

export const Startup = VorlanPlusSubscriptionTracking;

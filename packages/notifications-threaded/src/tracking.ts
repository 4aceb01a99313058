/*
 * Adds the inbox's events and their payloads to the global AnalyticsEvents interface by
 * declaration merging, and creates the package's tracking plan.
 */
import { createPackageTrackingPlan } from '@frontend/monorepo-tracking-legacy';

declare global {
  interface AnalyticsEvents {
    notificationCardPressed: { title: string };
    notificationCardDismissed: { title: string };
    notificationThreadOpened: { category: string; context: string };
    notificationThreadDeleted: undefined;
    notificationsCleared: undefined;
  }
}

export const trackingPlan = createPackageTrackingPlan();

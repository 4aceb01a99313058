import { createPackageTrackingPlan } from '@frontend/monorepo-tracking-legacy';

export const trackingPlan = createPackageTrackingPlan();

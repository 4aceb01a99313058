import { deferComponent } from '@frontend/app-core';
import type { KycFlow } from '@frontend/kyc-flows';

// This function is part of the app's start; the banner, which few customers see, is not.
const Banner = deferComponent(
  () => import('./ContactSupportConsumerFutures'),
  (module) => module.ContactSupportConsumerFutures,
);

export const renderContactSupportBanner = (flow: KycFlow) => <Banner flow={flow} />;

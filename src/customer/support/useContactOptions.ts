import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useContactOptions as useOptions } from '@frontend/support-center-mobile';

/** By which ways the customer may reach support. */
export const useContactOptions = () =>
  useOptions({ voiceEnabled: useBooleanFlag('zendeskVoipEnabled') });

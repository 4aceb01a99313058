/*
 * Stacks the global notifications, with two from the portfolio added, above the CMS messages for
 * funding on Home. Both parts get the same spacing.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { GlobalNotifications } from '../../../components/GlobalNotifications';
import { FundingCMSMessages } from '../../../money/funding';
import {
  useDexPortfolioDegradedNotification,
  useFuturesMissingNotification,
} from '../../portfolio';

/**
 * The hooks are called inside the array literal, so this function has to be rendered as a
 * component and neither call may become conditional.
 */
export const HomeGlobalNotifications = (spacing: SpacingProps) => (
  <Layout gap={2}>
    <GlobalNotifications
      {...spacing}
      additionalNotifications={[
        useDexPortfolioDegradedNotification(),
        useFuturesMissingNotification(),
      ]}
    />
    <FundingCMSMessages cmsKey="funding-home" spacingProps={spacing} />
  </Layout>
);

/*
 * Gives the package's two hub screens this app's referral illustration, and adds the regulatory
 * banner to the home screen when the selector reports GB.
 */
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import { Layout, TransparentVideo } from '@frontend/design-system-ui-kit-mobile';
import {
  RewardsHubHome as PackageHome,
  RewardsHubCompleted as PackageRewardsHubCompleted,
} from '@frontend/rewards-mobile';
import { useSelector } from 'react-redux';
import { GBRegulatoryBanner, isGBAccountOrDeviceSelector } from '../../../components/NavBar';

/**
 * Created once when the module loads and shared by both screens, so its identity stays the same
 * across renders. It must therefore not depend on props or hooks.
 */
const invitation = (
  <Layout align="center">
    <TransparentVideo height={200} source={Referrals} width={200} />
  </Layout>
);

export function RewardsHubHome() {
  const isGB = useSelector(isGBAccountOrDeviceSelector);
  return (
    <PackageHome
      bigCardReferralsIllustration={invitation}
      gbRegulatoryBanner={isGB ? <GBRegulatoryBanner screen="RewardsHub" /> : undefined}
    />
  );
}

export const RewardsHubCompleted = () => (
  <PackageRewardsHubCompleted bigCardReferralsIllustration={invitation} />
);

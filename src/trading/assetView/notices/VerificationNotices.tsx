import type { SpacingProps } from '@frontend/design-system-core';
import {
  KycBannerLean,
  OnboardingState,
  type OnboardingStoreState,
  onboardingStateSelector,
  ProductOnboardingBanner,
  tradingAccessSelector,
  useConsumerOnboardingNeedsTokenizedEquitiesVerification,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { usePortfolioAssetHasCashBalance } from '../footer/usePortfolioAssetHasCashBalance';
import type { PageAsset } from '../params';

type Props = Pick<SpacingProps, 'spacingBottom' | 'spacingHorizontal'> & { asset: PageAsset };

/** Of a cool-off the footer tells, and a new customer's "Buy" leads to the verification. */
const isBarredByRemediation = (state: OnboardingStoreState) =>
  onboardingStateSelector(state) === OnboardingState.REMEDIATION &&
  !['active', 'coolOff'].includes(tradingAccessSelector(state));

function TokenizedEquitiesTest({ asset, ...margins }: Props) {
  const isHeld = usePortfolioAssetHasCashBalance(asset).data === true;
  const banner = useConsumerOnboardingNeedsTokenizedEquitiesVerification(isHeld);
  return <ProductOnboardingBanner {...margins} banner={banner} />;
}

/** Says why this asset can't be traded, where a verification is the reason. */
export function VerificationNotices({ asset, ...margins }: Props) {
  if (useSelector(isBarredByRemediation)) return <KycBannerLean {...margins} />;
  return asset.asset_class === 'tokenized_asset' ? (
    <TokenizedEquitiesTest {...margins} asset={asset} />
  ) : null;
}

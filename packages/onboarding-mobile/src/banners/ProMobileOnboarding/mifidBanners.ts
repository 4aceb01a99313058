/*
 * Finds the first due MiFID flow for a product and turns it into a banner for the screen that
 * asks. The screens' hooks hand their product and customer facts to one shared hook, which looks
 * the flow up in the store, reads its status and context into plain facts, and passes these to the
 * config maker. The result is undefined when nothing is due, the product isn't enabled or the
 * maker returns no config, so a caller can fall through to another banner. One hook answers with a
 * boolean instead.
 */
import { FlowNames, flowNamed, isFlowDue, type KycFlow } from '@frontend/kyc-flows';
import { useSelector } from 'react-redux';
import { canRetakeTest, hasFailedDocument } from '../../kycGuard/guardData';
import { useNavigateToOnboardingFlow } from '../../navigation/openFlow';
import { kycFlowsSelector } from '../../store/selectors';
import {
  type EnabledProducts,
  type ProductId,
  type ProMobileOnboardingBanner,
  useTrackingBannerClicked,
} from './banner';
import { makeProMobileOrderFormTradingMifidBannerConfig } from './mifidBannerConfig';
import { useTranslation } from './texts';

/**
 * Tokenized equities answer to two flow names, the other products to one.
 */
const PRODUCT_FLOWS = {
  tokenized_equities: flowNamed(FlowNames.MifidUnifiedEquities, FlowNames.TokenizedEquities),
  derivatives: flowNamed(FlowNames.MifidDerivatives),
  margin: flowNamed(FlowNames.MifidMargin),
  opt_in_rewards: flowNamed(FlowNames.MifidOptInRewards),
};

/**
 * The first match in store order wins. The result is undefined while the store has no flow list,
 * as well as when no flow is both due and of this product.
 */
const useDueFlow = (product: ProductId) =>
  useSelector(kycFlowsSelector)?.find((flow) => isFlowDue(flow) && PRODUCT_FLOWS[product](flow));

function readStanding(flow: KycFlow) {
  const { status, context = {} } = flow;
  const isWaiting = status === 'pending' || status === 'processing';
  // More than one fact can be true at once, so precedence is left to the config maker. In a
  // 'pending' flow, 3 days to wait turn documentsPending off and canRetakeTestAfterCooldown on;
  // with 0 days or none it is the other way round. An 'open' flow doesn't count as cooling down,
  // even with days left in its context.
  return {
    failedProVerification: status === 'blocked' && !context.retry_unlock_days,
    reuploadDocuments: hasFailedDocument({ flow }),
    documentsPending: isWaiting && !context.retry_unlock_days,
    isPostLiquidation: context.is_post_liquidation === true,
    isInReduceOnlyPeriod: context.is_reduce_only === true,
    isPastGracePeriod: context.is_past_grace_period === true,
    canRetakeTestAfterCooldown: status !== 'open' && Boolean(context.retry_unlock_days),
    canRetakeTestNow: status === 'open' && canRetakeTest({ flow }),
  };
}

interface Customer {
  userHasUsedProduct: boolean;
  enabled?: boolean;
  isSubAccount?: boolean;
}

function useMifidBanner(
  name: string,
  screen: string,
  product: ProductId,
  { userHasUsedProduct, enabled = false, isSubAccount = false }: Customer,
): ProMobileOnboardingBanner | undefined {
  const { t } = useTranslation();
  const flow = useDueFlow(product);
  const navigateToOnboardingFlow = useNavigateToOnboardingFlow(flow?.name);
  const trackPress = useTrackingBannerClicked('MiFID panel', screen);
  // The hooks above run before this exit, so that their order stays the same when the flow appears
  // or goes away.
  if (!flow || !enabled) return undefined;
  const bannerConfig = makeProMobileOrderFormTradingMifidBannerConfig({
    ...readStanding(flow),
    ...{ product, userHasUsedProduct, isSubAccount, t, navigateToOnboardingFlow, trackPress },
  });
  return bannerConfig ? { bannerConfig, name } : undefined;
}

export interface HomeBannerParams {
  hasDerivativesAccount: boolean;
  enabledProducts: EnabledProducts;
  isSubAccount?: boolean;
}

/** Home speaks only to those who have futures to lose. */
export const useProMobileHomeMifidBanner = (params: HomeBannerParams) =>
  useMifidBanner('proMobileOnboardingHomeMifidBanner', 'Home', 'derivatives', {
    userHasUsedProduct: params.hasDerivativesAccount,
    enabled: params.hasDerivativesAccount && params.enabledProducts.mifidDerivatives,
    isSubAccount: params.isSubAccount,
  });

export const useProMobileOrderFormMifidBanner = (
  product: ProductId,
  userHasUsedProduct: boolean,
  enabled: boolean,
  isSubAccount?: boolean,
) =>
  useMifidBanner('proMobileOnboardingOrderFormMifidBanner', 'Order form', product, {
    userHasUsedProduct,
    enabled,
    isSubAccount,
  });

export const useProMobileEarnMifidBanner = (userHasUsedProduct: boolean, enabled: boolean) =>
  useMifidBanner('proMobileOnboardingEarnMifidBanner', 'Earn', 'opt_in_rewards', {
    userHasUsedProduct,
    enabled,
  });

export function useProMobileMifidNeedsDerivativesVerification(enabled: boolean): boolean {
  // The hook stands left of the &&, so it runs even while enabled is false.
  return useDueFlow('derivatives') !== undefined && enabled;
}

export const useConsumerMifidTokenizedEquitiesVerification = (userHasUsedProduct: boolean) =>
  useMifidBanner('ConsumerOnboardingTokenizedEquitiesBanner', 'Asset', 'tokenized_equities', {
    userHasUsedProduct,
    enabled: true,
  });

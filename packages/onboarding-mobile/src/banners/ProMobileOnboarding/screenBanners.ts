/*
 * Chooses the one onboarding banner that a screen shows. The home and order form hooks ask for
 * both a MiFID and a PDSL banner and prefer the MiFID one, while the Earn hook has only a MiFID
 * source. All three fall back to a shared no-banner constant rather than undefined. The enabled
 * products decide which sources may answer, and the last two exports pass hooks on under other
 * names.
 */
import { FlowPredicates } from '@frontend/kyc-flows';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useSelector } from 'react-redux';
import { useNavigateToOnboardingFlow } from '../../navigation/openFlow';
import { bermudaFuturesTradersFlowSelector } from '../../store/selectors';
import {
  type EnabledProducts,
  isProductEnabled,
  PRO_MOBILE_ONBOARDING_NO_BANNER,
  type ProductId,
  type ProMobileOnboardingBanner,
} from './banner';
import {
  type HomeBannerParams,
  useConsumerMifidTokenizedEquitiesVerification,
  useProMobileEarnMifidBanner,
  useProMobileHomeMifidBanner,
  useProMobileMifidNeedsDerivativesVerification,
  useProMobileOrderFormMifidBanner,
} from './mifidBanners';
import { useTranslation } from './texts';

export function useProMobilePdslBanner(
  product: ProductId,
  hasAccount: boolean,
  enabled: boolean,
  dismissible: boolean,
): ProMobileOnboardingBanner | undefined {
  const { t } = useTranslation();
  const flow = useSelector(bermudaFuturesTradersFlowSelector);
  const isOn = useBooleanFlag('showPdslRemediationBanner');
  const onPress = useNavigateToOnboardingFlow(flow?.name);
  // The exit comes after the four hooks above, which have to run on every render. Since the
  // product must be derivatives, an order form for margin gets no banner here even when the flow
  // is due.
  if (!flow || !isOn || product !== 'derivatives' || !hasAccount || !enabled) return undefined;
  // The contact-support variant has no button and can't be dismissed, whatever the caller passes;
  // the dismissible argument counts only for the other variant.
  return {
    name: 'proMobileOnboardingPdslBanner',
    bannerConfig: FlowPredicates.isBermudaFuturesFlowContactSupport(flow)
      ? {
          title: t('PdslHomeBanner.Pending.title'),
          text: t('PdslHomeBanner.Pending.text'),
          tone: 'info',
          buttonPropsList: [],
          dismissible: false,
        }
      : {
          title: t('PdslHomeBanner.ExistingUser.title_tarsel'),
          text: t('PdslHomeBanner.ExistingUser.text'),
          tone: 'warning',
          buttonPropsList: [
            { emphasis: 'high', text: t('PdslHomeBanner.ExistingUser.buttonText'), onPress },
          ],
          dismissible,
        },
  };
}

export function useProMobileHomeOnboardingBanner(params: HomeBannerParams) {
  const { hasDerivativesAccount, enabledProducts } = params;
  const asksPdsl = enabledProducts.pdslDerivatives ?? false;
  // Both hooks are called before the choice. Written inline after the ??, the second would be
  // skipped whenever the first had a banner, and React needs the same hooks in the same order on
  // each render.
  const mifid = useProMobileHomeMifidBanner(params);
  const pdsl = useProMobilePdslBanner('derivatives', hasDerivativesAccount, asksPdsl, true);
  return mifid ?? pdsl ?? PRO_MOBILE_ONBOARDING_NO_BANNER;
}

export function useProMobileOrderFormOnboardingBanner(
  product: ProductId,
  enabledProducts: EnabledProducts,
  hasAccount: boolean,
  isSubAccount?: boolean,
) {
  const asksMifid = isProductEnabled(enabledProducts, product, 'mifid');
  const asksPdsl = isProductEnabled(enabledProducts, product, 'pdsl');
  const mifid = useProMobileOrderFormMifidBanner(product, hasAccount, asksMifid, isSubAccount);
  // Unlike on the home screen, the PDSL banner can't be dismissed here.
  const pdsl = useProMobilePdslBanner(product, hasAccount, asksPdsl, false);
  return mifid ?? pdsl ?? PRO_MOBILE_ONBOARDING_NO_BANNER;
}

export const useProMobileEarnOnboardingBanner = (params: {
  hasOIRAccount: boolean;
  enabledProducts: EnabledProducts;
}) =>
  useProMobileEarnMifidBanner(params.hasOIRAccount, params.enabledProducts.mifidOIR ?? false) ??
  PRO_MOBILE_ONBOARDING_NO_BANNER;

export const useProMobileOnboardingNeedsDerivativesVerification =
  useProMobileMifidNeedsDerivativesVerification;

export const useConsumerOnboardingNeedsTokenizedEquitiesVerification =
  useConsumerMifidTokenizedEquitiesVerification;

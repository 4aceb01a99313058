/*
 * Defines the remediation banners whose wording, tone or side effects depend on more than a fixed
 * description. Three of them go through `QuestionnaireBanner`, which supplies the urgent tone and
 * the button into the active flow, while the notice without a button uses `KycBannerBase`
 * directly. Each component is paired with a test hook to make an entry for `KycRemediationBanner`.
 */
import { createCriticalBannerHook } from '@frontend/design-system-ui-kit-mobile';
import type { KycFlow } from '@frontend/kyc-flows';
import { useCountriesIndex } from '@frontend/monorepo-intl-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import {
  isBcmNonBlockingFlow,
  isDocumentsFlow,
  isGlobalT3RemediationFlow,
  isItalyVaspRemediationFlow,
  isSpainVaspFlow,
  isTarselFlow,
} from '../../flowKinds';
import { useActiveRemediationFlow } from '../../navigation/openFlow';
import { hasIdentificationRemediationFlowSelector } from '../../store/selectors';
import { KycBannerBase, type KycBannerBaseProps } from '../KycBannerBase';
import { getUrgentTone, useRevampedTone } from '../useRevampedTone';
import { useIsActiveRemediation } from './createRemediationBanner';
import { useTranslation } from './texts';

/** Urgent, without an icon, and with the button that opens the active flow. */
function QuestionnaireBanner(props: KycBannerBaseProps) {
  // The caller's props are spread last, so they can override the button or tone set here. The
  // local `text` is the button's label; the banner's own text arrives through the props.
  const { t } = useTranslation();
  const { navigateTo } = useActiveRemediationFlow();
  const text = t('ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_BUTTON');
  return (
    <KycBannerBase
      buttonPropsList={[{ emphasis: 'high', text, onPress: navigateTo }]}
      hideIcon
      tone={getUrgentTone(useRevampedTone())}
      {...props}
    />
  );
}

/**
 * The order is the ranking: a blocked flow is FAILED whatever its locks say, and stage 2 outranks
 * stage 1. With both locks set and a status other than 'blocked' the result is LOCKED. A flow that
 * is undefined, or has no lock, gives OPEN.
 */
function getTarselStanding({ status, context }: Partial<KycFlow> = {}) {
  if (status === 'blocked') return 'FAILED';
  if (context?.tarsel?.is_stage_2_locked) return 'LOCKED';
  return context?.tarsel?.is_stage_1_locked ? 'RESTRICTED' : 'OPEN';
}

function TarselBanner() {
  const { t } = useTranslation();
  const standing = getTarselStanding(useActiveRemediationFlow().flow);
  return (
    <QuestionnaireBanner
      text={t(`ONBOARDING.KYC_FLOW.TARSEL_BANNER.${standing}.SUBTITLE`)}
      title={t(`ONBOARDING.KYC_FLOW.TARSEL_BANNER.${standing}.TITLE`)}
    />
  );
}

const useIsTarselActive = () => useIsActiveRemediation(isTarselFlow);

export const useTarselBanner = createCriticalBannerHook({
  useShouldRenderBanner: useIsTarselActive,
  BannerComponent: TarselBanner,
});

export function NLBEBCMRemediationBanner() {
  const { t } = useTranslation();
  const { flow } = useActiveRemediationFlow();
  // Reports once on mount and again when the `flow` object changes, not on every render. With no
  // active flow the event still goes out, with its fields undefined.
  useEffect(() => {
    void trackingPlan.remediationBannerShown({
      flow,
      flowName: flow?.name,
      flowModality: flow?.modality,
      flowStatus: flow?.status,
      flowTitle: flow?.title,
    });
  }, [flow]);
  // Informs without asking for anything, so it has no button and uses the info tone.
  return (
    <KycBannerBase
      hideIcon
      text={t(
        'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.PARAGRAPH',
      )}
      title={t(
        'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.TITLE',
      )}
      tone="info"
    />
  );
}

const useIsBcmNoticeActive = () => useIsActiveRemediation(isBcmNonBlockingFlow);

export const useNLBEBCMRemediationBanner = createCriticalBannerHook({
  useShouldRenderBanner: useIsBcmNoticeActive,
  BannerComponent: NLBEBCMRemediationBanner,
});

function PernelBanner() {
  const { t } = useTranslation();
  const { flow } = useActiveRemediationFlow();
  const body = isDocumentsFlow(flow?.title)
    ? t('ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.DOCUMENTS_BODY')
    : t('ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.BODY');
  // The revamped look has a heading with the body below it. The older one has no heading, so the
  // body moves into the title and there is no text.
  return useRevampedTone() ? (
    <QuestionnaireBanner
      text={body}
      title={t('ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.REVAMPED_TITLE')}
    />
  ) : (
    <QuestionnaireBanner title={body} />
  );
}

/**
 * Unlike its neighbours, this test asks a selector of its own instead of testing the active flow's
 * kind.
 */
const useNeedsIdentification = () => useSelector(hasIdentificationRemediationFlowSelector);

export const usePernelRemediationBanner = createCriticalBannerHook({
  useShouldRenderBanner: useNeedsIdentification,
  BannerComponent: PernelBanner,
});

/**
 * Pairs of a test and a full title that needs no country. The first pair whose test holds wins, so
 * put a narrower test before a broader one.
 */
const OWN_TITLES = [
  [
    isGlobalT3RemediationFlow,
    'ONBOARDING.REMEDIATION_QUESTIONNAIRE.GLOBAL_T3_REMEDIATION_BANNER_TEXT',
  ],
  [
    isItalyVaspRemediationFlow,
    'ONBOARDING.REMEDIATION_QUESTIONNAIRE.ITALY_VASP_REMEDIATION_BANNER_TEXT',
  ],
  [isSpainVaspFlow, 'ONBOARDING.REMEDIATION_QUESTIONNAIRE.SPAIN_VASP_REMEDIATION_BANNER_TEXT'],
] as const;

export function DefaultRemediationBanner() {
  const { t } = useTranslation();
  const { flow } = useActiveRemediationFlow();
  const code = useSelector(accountProfileCountrySelector) ?? '';
  // If the index has no name for the profile's country, the title starts with the generic “Your
  // country”.
  const country =
    useCountriesIndex().countries[code] ?? t('ONBOARDING.REMEDIATION_QUESTIONNAIRE.YOUR_COUNTRY');
  const key = OWN_TITLES.find(([applies]) => applies(flow))?.[1];
  return (
    <QuestionnaireBanner
      title={key ? t(key) : t('ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_TEXT', { country })}
    />
  );
}

export const useDefaultRemediationBanner = createCriticalBannerHook({
  // Holds for any flow, which makes this the fallback for remediations without a banner of their
  // own.
  useShouldRenderBanner: () => true,
  BannerComponent: DefaultRemediationBanner,
});

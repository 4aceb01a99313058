/*
 * Declares the remediation banners whose wording doesn't depend on the flow's state. Each call to
 * `createRemediationBanner` gives a tuple of entry hook, component and test hook, and a
 * declaration exports just the leading members it needs. The entry hooks feed
 * `KycRemediationBanner`; the test decides when a banner applies, and the rest of the description
 * how it looks.
 */
import { FlowNames, flowNamed } from '@frontend/kyc-flows';
import { openInAppBrowser } from '@frontend/linking';
import {
  isAcknowledgeIncidentRemediationFlow,
  isLatAmIndividualTaxIdRemediationFlow,
  isLegalFlow,
  isNDVGetHigherLimitsRemediationFlow,
  isUSGatherSSNRemediationFlow,
  isVintorFlow,
  isVintorOffboardWithdrawal,
} from '../../flowKinds';
import { createRemediationBanner } from './createRemediationBanner';

/**
 * The generic `Name` and `as const` keep each key a literal type, which lets the compiler check it
 * against the text table. 'VINTOR_BANNER' gives 'ONBOARDING.KYC_FLOW.VINTOR_BANNER.TITLE' as its
 * title key.
 */
const keysOf = <Name extends string>(name: Name) =>
  ({
    title: `ONBOARDING.KYC_FLOW.${name}.TITLE`,
    text: `ONBOARDING.KYC_FLOW.${name}.SUBTITLE`,
    button: `ONBOARDING.KYC_FLOW.${name}.BUTTON`,
  }) as const;

/**
 * Same idea for keys built on a flow's own name: that name must match the middle part of the keys
 * in the text table.
 */
const keysOfFlow = <Name extends string>(name: Name) =>
  ({
    title: `kycFlows.${name}.Banner.Title`,
    text: `kycFlows.${name}.Banner.Paragraph`,
    button: `kycFlows.${name}.Banner.Button`,
  }) as const;

export const [useVintorKycBanner, VintorKycBanner] = createRemediationBanner({
  applies: isVintorFlow,
  icon: 'unlessRevamped',
  keys: keysOf('VINTOR_BANNER'),
});

export const [useVintorOffboardWithdrawalBanner, VintorOffboardWithdrawalBanner] =
  createRemediationBanner({
    applies: isVintorOffboardWithdrawal,
    tone: 'negative',
    keys: keysOf('VINTOR_OFFBOARD_WITHDRAWAL_BANNER'),
    emphasis: 'medium',
    // Replaces the step into the flow, so this button only opens a page to read.
    action: () => openInAppBrowser('vintorOffBoardingLearnMore'),
  });

export const [useFranceBCMBanner] = createRemediationBanner({
  applies: flowNamed(FlowNames.FranceBcmRemediation),
  keys: keysOf('FRANCE_BCM_BANNER'),
});

export const [useUSGatherSSNBanner, USGatherSSNBanner, useShowUSGatherSSNBanner] =
  createRemediationBanner({
    applies: isUSGatherSSNRemediationFlow,
    icon: 'unlessRevamped',
    keys: keysOf('US_GATHER_SSN_BANNER'),
  });

/**
 * Its button key ends in CTA and its text key in PARAGRAPH, so neither key helper fits and the
 * keys are written out.
 */
export const [useToSRemediationBanner, ToSBanner] = createRemediationBanner({
  applies: isLegalFlow,
  tone: 'warning',
  icon: 'always',
  keys: {
    title: 'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.TITLE',
    text: 'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.PARAGRAPH',
    button: 'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.CTA',
  },
});

export const [useNDVGetHigherLimitsRemediationBanner, NDVGetHigherLimitsRemediationBanner] =
  createRemediationBanner({
    applies: isNDVGetHigherLimitsRemediationFlow,
    tone: 'warning',
    icon: 'always',
    keys: {
      title: 'ndv_get_higher_limits_remediation.Modal.title',
      text: 'ndv_get_higher_limits_remediation.Modal.paragraph',
      button: 'ndv_get_higher_limits_remediation.Modal.buttonText',
    },
  });

export const [useAcknowledgeIncidentRemediationBanner, AcknowledgeIncidentRemediationBanner] =
  createRemediationBanner({
    applies: isAcknowledgeIncidentRemediationFlow,
    keys: keysOfFlow(FlowNames.AcknowledgeIncident),
  });

/**
 * The explicit neutral tone keeps this one from falling back to the urgent tone.
 */
export const [useLatAmIndividualTaxIdRemediationBanner] = createRemediationBanner({
  applies: isLatAmIndividualTaxIdRemediationFlow,
  tone: 'neutral',
  keys: keysOfFlow(FlowNames.LatAmIndividualTaxId),
  emphasis: 'medium',
});

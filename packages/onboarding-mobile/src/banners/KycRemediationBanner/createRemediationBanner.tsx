/*
 * Turns a plain description of a banner into a component, a test hook and a `CriticalBanner` entry
 * hook. The test reads the active remediation flow from the store, while the component takes its
 * button's action from `useActiveRemediationFlow`.
 */
import { createCriticalBannerHook } from '@frontend/design-system-ui-kit-mobile';
import type { FlowKind } from '@frontend/kyc-flows';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { useSelector } from 'react-redux';
import { useActiveRemediationFlow } from '../../navigation/openFlow';
import { activeRemediationFlowSelector } from '../../store/selectors';
import { KycBannerBase, type KycBannerBaseProps } from '../KycBannerBase';
import { getUrgentTone, useRevampedTone } from '../useRevampedTone';
import { type remediationTexts, useTranslation } from './texts';

/**
 * The excluded text has a {{country}} placeholder, and `Remediation` calls `t` without values.
 */
type Key = Exclude<
  TextKey<typeof remediationTexts>,
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_TEXT'
>;

interface RemediationBanner {
  /**
   * Runs during render as part of a hook, so it should be a pure test of the flow.
   */
  applies: (flow: FlowKind) => boolean;
  /** Without one it is urgent: "negative" in the revamped tone, else "warning". */
  tone?: KycBannerBaseProps['tone'];
  /**
   * Left out, it means 'never'. With 'unlessRevamped' the icon goes away once the revamped tone is
   * on.
   */
  icon?: 'always' | 'never' | 'unlessRevamped';
  keys: { title: Key; text: Key; button: Key };
  emphasis?: 'high' | 'medium';
  /** In place of opening the flow. */
  action?: () => unknown;
}

export const useIsActiveRemediation = (applies: RemediationBanner['applies']): boolean =>
  applies(useSelector(activeRemediationFlowSelector).flow);

/** A banner for one kind of flow, with its test and its entry for a `CriticalBanner`. */
export function createRemediationBanner(banner: RemediationBanner) {
  // Binding fixes the description as the first argument. Call this at module level: a component
  // bound anew in each render would be a new type to React and would remount.
  const Banner = Remediation.bind(null, banner);
  const useShouldRenderBanner = useIsActiveRemediation.bind(null, banner.applies);
  const useBanner = createCriticalBannerHook({ useShouldRenderBanner, BannerComponent: Banner });
  return [useBanner, Banner, useShouldRenderBanner] as const;
}

function Remediation({ tone, icon = 'never', keys, emphasis = 'high', action }: RemediationBanner) {
  const { t } = useTranslation();
  const { navigateTo } = useActiveRemediationFlow();
  const isRevamped = useRevampedTone();
  return (
    <KycBannerBase
      buttonPropsList={[{ emphasis, text: t(keys.button), onPress: action ?? navigateTo }]}
      hideIcon={icon === 'never' || (icon === 'unlessRevamped' && isRevamped)}
      text={t(keys.text)}
      title={t(keys.title)}
      tone={tone ?? getUrgentTone(isRevamped)}
    />
  );
}

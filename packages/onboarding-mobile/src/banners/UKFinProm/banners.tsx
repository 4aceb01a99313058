/*
 * Shows a customer in the UK what stands between them and trading. The trading state in the store
 * selects the banner: a countdown, a locked assessment or one still to be finished, and none once
 * trading is active. The exported hook joins the test for whether to show a banner with the
 * component that renders it, and both read the same selector. The countdown's text comes from the
 * cool-off hook, which gives undefined when there is no time to promise.
 */
import {
  type ButtonProps,
  createCriticalBannerHook,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { useSelector } from 'react-redux';
import { config, type FundingBannerActions } from '../../config';
import { useNavigateToOnboardingFlow } from '../../navigation/openFlow';
import { kycTradingStateSelector, ukFinPromFlowSelector } from '../../store/selectors';
import { KycBannerBase } from '../KycBannerBase';
import { getUrgentTone, useRevampedTone } from '../useRevampedTone';
import { Trans, useTranslation } from './texts';
import { useRemainingCoolOffTime } from './useKycCoolOff';

function useStudyHelpButton(): ButtonProps {
  const { t } = useTranslation();
  return {
    text: t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.GET_STUDY_HELP'),
    onPress: () => openInAppBrowser('ukInvestorEducation'),
  };
}

export function UKFinPromLockedBanner() {
  const { t } = useTranslation();
  const isRevamped = useRevampedTone();
  return (
    <KycBannerBase
      buttonPropsList={[useStudyHelpButton()]}
      hideIcon={isRevamped}
      text={t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_SUBTITLE')}
      title={t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_TITLE')}
      tone={getUrgentTone(isRevamped)}
    />
  );
}

function DepositLinks({ depositFiat, depositCrypto }: FundingBannerActions) {
  // The link has no words of its own: Trans fills it with the text between the matching tags of
  // the sentence. The title isn't displayed here, but goes to the deposit action as part of its
  // source.
  const link = (deposit: typeof depositFiat, title: string) => (
    <Text
      accessibilityRole="link"
      tone="warning"
      type="label3"
      onPress={() => deposit({ type: 'Banner', title })}
    />
  );
  return (
    <Text type="body3">
      <Trans
        components={{
          cash: link(depositFiat, 'UK 24h Cooldown Banner Deposit Cash Link Clicked'),
          crypto: link(depositCrypto, 'UK 24h Cooldown Banner Deposit Crypto Link Clicked'),
        }}
        i18nKey="ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE_WITH_ACTIONS"
      />
    </Text>
  );
}

export function UKFinPromCoolOffBanner() {
  'use no memo'; // The compiler can't know that the configured hook never changes.
  const { t } = useTranslation();
  const remainingTime = useRemainingCoolOffTime();
  // This hook is called only where the app configures it, so the config has to be settled before
  // the banner mounts. Without it, or when it returns undefined, the plain sentence without
  // deposit links is shown.
  const actions = config.useGrowthFundingBannersActions?.();
  return (
    <KycBannerBase
      text={
        actions ? (
          <DepositLinks {...actions} />
        ) : (
          t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE')
        )
      }
      title={
        remainingTime
          ? t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_TITLE', { remainingTime })
          : t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_ENDING_TITLE')
      }
      tone={useRevampedTone() ? 'primary' : 'warning'}
    />
  );
}

export function UKFinPromActiveBanner() {
  const { t } = useTranslation();
  const isRevamped = useRevampedTone();
  const studyHelp = useStudyHelpButton();
  const start: ButtonProps = {
    emphasis: 'high',
    text: t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.START'),
    onPress: useNavigateToOnboardingFlow(useSelector(ukFinPromFlowSelector)?.name),
  };
  // The revamped look puts the start button first and gives the help button medium emphasis;
  // otherwise help comes first and sets no emphasis.
  return (
    <KycBannerBase
      buttonPropsList={
        isRevamped ? [start, { ...studyHelp, emphasis: 'medium' }] : [studyHelp, start]
      }
      text={t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_SUBTITLE')}
      title={t('ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_TITLE')}
      tone={getUrgentTone(isRevamped)}
    />
  );
}

/**
 * The active state keeps an entry without a component, so the lookup covers it and the banner
 * renders null.
 */
const BANNERS = {
  active: undefined,
  coolOff: UKFinPromCoolOffBanner,
  locked: UKFinPromLockedBanner,
  missingFlow: UKFinPromActiveBanner,
};

function UKFinPromBanner() {
  const Banner = BANNERS[useSelector(kycTradingStateSelector)];
  return Banner ? <Banner /> : null;
}

/**
 * Anything but 'active' counts as barred, so a newly added state would ask for a banner even
 * before it has an entry in the table above.
 */
const useIsTradingBarred = () => useSelector(kycTradingStateSelector) !== 'active';

export const useUKFinPromKycBanner = createCriticalBannerHook({
  useShouldRenderBanner: useIsTradingBarred,
  BannerComponent: UKFinPromBanner,
});

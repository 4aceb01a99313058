/*
 * Renders the bottom of the legacy deposit match screen: the terms line before joining, and below
 * it the action that fits the customer's status. Footer reads the deposits and the terms address
 * from the plan and hands the rest of its props to CtaButton, which chooses between joining,
 * depositing and viewing transactions. Presses on the terms and the deposit buttons are tracked
 * first and acted on second, under one screen name that OptInButton and ViewTransactionsButton
 * receive as well.
 */
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type DepositMatchIncentiveStatus,
  getRunningNetDeposits,
  type IncentivePlan,
} from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import { OptInButton } from '../OptInButton';
import { openTerms } from '../TermsAndConditions';
import { trackPressed } from '../tracking';
import { ViewTransactionsButton } from '../ViewTransactionsButton';
import { Trans, useTranslation } from './texts';

/**
 * Goes into event titles and displayedIn alike, so a changed word here changes what is recorded
 * for this screen's buttons.
 */
const LEGACY_SCREEN = 'Deposit Match Incentive Details Screen';

/**
 * The title joins the screen, the kind of press and "Tapped": track('Deposit') gives "Deposit
 * Match Incentive Details Screen CTA Tapped", while the terms pass "Terms Link" in place of "CTA".
 */
const track = (ctaName: string, pressed = 'CTA') =>
  trackPressed({
    title: `${LEGACY_SCREEN} ${pressed} Tapped`,
    displayedIn: LEGACY_SCREEN,
    ctaName,
  });

interface TermsProps {
  incentiveStatus: DepositMatchIncentiveStatus;
  landingPageUrl: string | undefined;
}

/**
 * The outer text takes the press, so a tap on the plain words opens the terms too; the inner Link
 * only sets a tone.
 */
export function Terms({ incentiveStatus, landingPageUrl }: TermsProps) {
  const { t } = useTranslation();
  return (
    <Text
      accessibilityRole="link"
      onPress={() => {
        track('Terms and Conditions', 'Terms Link');
        openTerms(landingPageUrl);
      }}
      textAlign="center"
      tone="neutral"
      type="body3"
    >
      {incentiveStatus === 'notEnrolled' ? (
        <Trans
          components={{
            Text: <Text tone="neutral" type="body3" />,
            Link: <Text tone="brand" type="body3" />,
          }}
          i18nKey="rewardsHub.incentivesDetails.termsAndConditions.disclaimer"
        />
      ) : (
        t('rewardsHub.incentivesDetails.termsAndConditions')
      )}
    </Text>
  );
}

interface DepositCryptoButtonProps {
  isLoading?: boolean;
  buttonText: string;
}

interface DepositButtonProps extends DepositCryptoButtonProps {
  onDepositPress: () => void;
}

export const DepositButton = ({ onDepositPress, isLoading, buttonText }: DepositButtonProps) => (
  <Button
    emphasis="high"
    loading={isLoading}
    onPress={() => {
      track('Deposit');
      onDepositPress();
    }}
    size="xl"
    text={buttonText}
    tone="primary"
  />
);

/**
 * Navigates by itself, unlike DepositButton, whose caller decides where a press leads.
 */
export function DepositCryptoButton({ isLoading, buttonText }: DepositCryptoButtonProps) {
  const { incentives } = useRewardsNavigation();
  return (
    <Button
      emphasis="medium"
      loading={isLoading}
      onPress={() => {
        track('Deposit Crypto');
        incentives.navigateToDepositCrypto();
      }}
      size="xl"
      text={buttonText}
    />
  );
}

interface CtaButtonProps {
  incentiveId: string;
  incentiveName: string;
  incentiveStatus: DepositMatchIncentiveStatus;
  onDepositPress: () => void;
  lastStepCompleted: number;
  hasDeposited: boolean;
}

export function CtaButton({
  incentiveId,
  incentiveName,
  incentiveStatus,
  onDepositPress,
  lastStepCompleted,
  hasDeposited,
}: CtaButtonProps) {
  const { t } = useTranslation();
  switch (incentiveStatus) {
    case 'notEnrolled':
      return (
        <OptInButton
          buttonText={t('rewardsHub.incentivesDetails.ctaButton.optIn.label.depositMatch')}
          displayedIn={LEGACY_SCREEN}
          incentiveId={incentiveId}
          incentiveName={incentiveName}
        />
      );
    case 'enrolled':
    case 'qualifiedForBonus': {
      // Step 2 or deposits above 0 are each enough for the "more" wording. At step 1 with 0
      // deposited the button says "Deposit cash"; at step 1 with 50 it says "Deposit more cash".
      const step = lastStepCompleted === 2 || hasDeposited ? 'depositMore' : 'deposit';
      const PREFIX = 'rewardsHub.depositMatchIncentiveDetails.instructions.listItem';
      return (
        <Layout gap={3}>
          <DepositButton
            buttonText={t(`${PREFIX}.${step}.cta.cash`)}
            onDepositPress={onDepositPress}
          />
          <DepositCryptoButton buttonText={t(`${PREFIX}.${step}.cta.crypto`)} />
        </Layout>
      );
    }
    case 'completed':
    case 'pendingPayout':
      return (
        <ViewTransactionsButton
          displayedIn={LEGACY_SCREEN}
          incentiveName={incentiveName}
          incentiveStatus={incentiveStatus}
        />
      );
    // A status without a case above gets no button at all.
    default:
      return null;
  }
}

interface FooterProps {
  incentiveDetails: IncentivePlan;
  incentiveId: string;
  incentiveName: string;
  incentiveStatus: DepositMatchIncentiveStatus;
  lastCompletedStepNumber: number | undefined;
  onDepositPress: () => void;
}

/**
 * A missing step number becomes 0, which is no step, so the wording of the deposit buttons then
 * rests on the deposits alone.
 */
export const Footer = ({ incentiveDetails, lastCompletedStepNumber = 0, ...cta }: FooterProps) => (
  <Layout gap={4} spacingVertical={4}>
    {cta.incentiveStatus === 'notEnrolled' && (
      <Terms
        incentiveStatus={cta.incentiveStatus}
        landingPageUrl={incentiveDetails.landing_page_url}
      />
    )}
    <CtaButton
      {...cta}
      hasDeposited={getRunningNetDeposits(incentiveDetails) > 0}
      lastStepCompleted={lastCompletedStepNumber}
    />
  </Layout>
);

/*
 * Draws the terms and the next action for a deposit match plan, split over two places on the
 * screen. `Footer` is rendered once as the sticky footer and once within the content; from the
 * status and `isStickyFooter` it decides where the terms go, and `CtaButton` decides by a rule of
 * its own where the button goes. The statuses run from joining, through depositing or transferring
 * stocks, to viewing the payout. Presses on the terms and the deposit buttons are tracked before
 * they act.
 */
import { Button, type ButtonProps, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type {
  DepositMatchChannelType,
  IncentivePlan,
  IncentivePlanStatus,
} from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import { openTerms } from '../TermsAndConditions';
import { trackPressed } from '../tracking';
import { ViewTransactionsButton } from '../ViewTransactionsButton';
import { DEPOSIT_MATCH_V2_SCREEN, pressedEvent } from './constants';
import { Trans, useTranslation } from './texts';

interface TermsProps {
  incentiveName: string;
  incentiveStatus: IncentivePlanStatus;
  isAutoEarnConditionMet: boolean;
  isSimplifiedAutoEarn: boolean;
  landingPageUrl: string | undefined;
}

const PREFIX = 'rewardsHub.depositMatchIncentiveDetails.terms';

/** Whoever joins agrees to the terms; to others they are only at hand. */
export function DepositMatchIncentiveDetailsTerms({
  incentiveName,
  incentiveStatus,
  isAutoEarnConditionMet,
  isSimplifiedAutoEarn,
  landingPageUrl,
}: TermsProps) {
  const { t } = useTranslation();
  const earns = isSimplifiedAutoEarn ? `${PREFIX}.earnsSome` : `${PREFIX}.earns`;
  // Only a customer who can still join sees the wording about joining, and the auto-earn note when
  // its condition is met. For others the same link opens the terms without either.
  const isOpen = incentiveStatus === 'notEnrolled';
  return (
    <Layout gap={2}>
      {isOpen && isAutoEarnConditionMet && (
        <Text textAlign="center" tone="neutral" type="body3">
          {t(earns as `${typeof PREFIX}.earns`)}
        </Text>
      )}
      <Text
        accessibilityRole="link"
        onPress={() => {
          trackPressed(pressedEvent(incentiveName, 'Terms and Conditions'));
          openTerms(landingPageUrl);
        }}
        textAlign="center"
        tone="neutral"
        type="body3"
      >
        <Trans
          components={{ link: <Text textDecorationLine="underline" tone="neutral" type="body3" /> }}
          i18nKey={isOpen ? `${PREFIX}.joining` : `${PREFIX}.link`}
        />
      </Text>
    </Layout>
  );
}

/**
 * Any further button props are spread after the defaults in both deposit buttons, so a caller's
 * `size` or `emphasis` wins.
 */
interface DepositButtonProps extends Partial<ButtonProps> {
  incentiveName: string;
  buttonText: string;
  isLoading?: boolean;
}

/**
 * `onDepositPress` replaces the navigation to the cash deposit, not the tracking, which runs first
 * in both cases.
 */
export function DepositButton({
  onDepositPress,
  isLoading,
  buttonText,
  incentiveName,
  ...button
}: DepositButtonProps & { onDepositPress?: () => void }) {
  const { incentives } = useRewardsNavigation();
  return (
    <Button
      emphasis="high"
      loading={isLoading}
      onPress={() => {
        trackPressed(pressedEvent(incentiveName, 'Deposit Cash'));
        if (onDepositPress) onDepositPress();
        else incentives.navigateToDepositCash();
      }}
      size="xxl"
      text={buttonText}
      tone="primary"
      {...button}
    />
  );
}

/**
 * Drawn with less emphasis than the cash button, since the two stand together, and without a way
 * to replace its navigation.
 */
export function DepositCryptoButton({
  isLoading,
  buttonText,
  incentiveName,
  ...button
}: DepositButtonProps) {
  const { incentives } = useRewardsNavigation();
  return (
    <Button
      emphasis="medium"
      loading={isLoading}
      onPress={() => {
        trackPressed(pressedEvent(incentiveName, 'Deposit Crypto'));
        incentives.navigateToDepositCrypto();
      }}
      size="xxl"
      text={buttonText}
      {...button}
    />
  );
}

interface CtaButtonProps {
  isStickyFooter: boolean;
  channelType: DepositMatchChannelType;
  isExpired: boolean;
  incentiveName: string;
  incentiveStatus: IncentivePlanStatus;
  onACATsTransferPress: () => void;
  isEnrollmentLoading: boolean;
  handleEnroll: () => void;
  /** How many steps the customer has taken; from the second on, a deposit is a further one. */
  activeStep: number;
}

/** What the customer can do next stays in reach; the way to the payout stands below the text. */
export function CtaButton({
  isStickyFooter,
  channelType,
  isExpired,
  incentiveName,
  incentiveStatus,
  onACATsTransferPress,
  isEnrollmentLoading,
  handleEnroll,
  activeStep,
}: CtaButtonProps) {
  const { t } = useTranslation();
  const CTA = 'rewardsHub.depositMatchIncentiveDetails.cta';
  const isPaidOut = incentiveStatus === 'completed' || incentiveStatus === 'pendingPayout';
  // Lets one of the two footers through. Once paid out or pending, the sticky one stops here (true
  // !== false) and the one in the content goes on (true !== true is false); for other statuses it
  // is the reverse. Without this the same button would appear twice.
  if (isPaidOut !== !isStickyFooter) return null;
  if (isPaidOut) {
    return (
      <ViewTransactionsButton
        displayedIn={DEPOSIT_MATCH_V2_SCREEN}
        incentiveName={incentiveName}
        incentiveStatus={incentiveStatus}
      />
    );
  }
  // Stands after the payout case on purpose: an expired plan offers no joining or depositing, but
  // a completed one must still lead to its transactions.
  if (isExpired) return null;
  // Joining isn't tracked here; the press goes straight to the handler that the screen passes in.
  if (incentiveStatus === 'notEnrolled') {
    return (
      <Button
        loading={isEnrollmentLoading}
        onPress={handleEnroll}
        size="xxl"
        text={t(`${CTA}.join`)}
        tone="primary"
      />
    );
  }
  // From here on the customer is enrolled, so what remains is choosing how to bring money in.
  if (incentiveStatus !== 'enrolled') return null;
  // This channel offers the stock transfer alone; the others get cash and crypto together.
  if (channelType === 'acat') {
    return (
      <Button
        onPress={() => {
          trackPressed(pressedEvent(incentiveName, 'Transfer Stocks'));
          onACATsTransferPress();
        }}
        size="xxl"
        text={t(`${CTA}.transfer`)}
        tone="primary"
      />
    );
  }
  // The screen passes 3 once something has been deposited, which turns both labels into their
  // "more" form; at 2 the labels still speak of a first deposit.
  const isFurther = activeStep > 2;
  return (
    <Layout gap={3}>
      <DepositButton
        buttonText={t(isFurther ? `${CTA}.moreCash` : `${CTA}.cash`)}
        incentiveName={incentiveName}
      />
      <DepositCryptoButton
        buttonText={t(isFurther ? `${CTA}.moreCrypto` : `${CTA}.crypto`)}
        incentiveName={incentiveName}
      />
    </Layout>
  );
}

/**
 * The screen spreads one object into both footers, so a prop added here reaches them together.
 */
interface FooterProps extends CtaButtonProps {
  incentiveDetails: IncentivePlan;
  isAutoEarnConditionMet: boolean;
  isSimplifiedAutoEarn: boolean;
}

/** Stands once at the lower edge and once below the content, each with its part. */
export function Footer({
  incentiveDetails,
  isAutoEarnConditionMet,
  isSimplifiedAutoEarn,
  ...cta
}: FooterProps) {
  const { isStickyFooter, incentiveName, incentiveStatus } = cta;
  // Before joining, the terms belong above the sticky button, so that they are read with it;
  // afterwards they move into the content. For "enrolled" the right side is false, so only the
  // footer with `isStickyFooter` false shows them, while the deposit buttons stay in the sticky
  // one.
  const hasTerms = isStickyFooter === (incentiveStatus === 'notEnrolled');
  return (
    <Layout gap={4} spacingVertical={isStickyFooter ? 4 : 0}>
      {hasTerms && (
        <DepositMatchIncentiveDetailsTerms
          {...{ incentiveName, incentiveStatus, isAutoEarnConditionMet, isSimplifiedAutoEarn }}
          landingPageUrl={incentiveDetails.landing_page_url}
        />
      )}
      <CtaButton {...cta} />
    </Layout>
  );
}

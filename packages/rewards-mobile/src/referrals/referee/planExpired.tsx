/*
 * Tells a referee that the plan has expired, in a sheet that depends on what they can do next.
 * RefereePlanExpired records the display and then chooses: customers who aren't verified are asked
 * to verify, verified ones are offered the referrer plan or, without one, just a way out. The
 * three variants fill one container with their texts and buttons, and the look of that container
 * follows the app's flavour. Leaving the sheet is up to the callbacks passed in from outside.
 */
import { isConsumer, isPay } from '@frontend/design-system-core';
import { WarningCircle } from '@frontend/design-system-icons';
import { ProWarning, Warning } from '@frontend/design-system-mobile-illustrations';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Illustration,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  paysAmount,
  type RefereePlan,
  type ReferrerPlan,
  useReferralsPreferences,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { type ReactNode, useEffect } from 'react';
import { pickByFlavour } from '../../utils/pickByFlavour';
import { useIsVerified } from '../data';
import { useTranslation } from './texts';

/**
 * Returns an element, not a component, so the result can be kept in the table below.
 */
const centred = (source: typeof Warning, width: number) => (
  <Layout align="center">
    <Illustration source={source} width={width} />
  </Layout>
);

/**
 * Chosen once as the module loads, since the flavour doesn't change between renders. The 'as
 * const' at its end keeps values such as 'heading2' as literal types, which the text props need.
 */
const look = pickByFlavour({
  consumer: {
    picture: centred(Warning, 200),
    textAlign: 'center',
    title: 'heading2',
    body: 'body1',
  },
  pro: {
    picture: centred(ProWarning, 140),
    textAlign: 'center',
    title: 'editorial3',
    body: 'body2',
  },
  pay: {
    picture: (
      <Layout align="start">
        <WarningCircle size="xxl" tone="negative" />
      </Layout>
    ),
    textAlign: 'left',
    title: 'heading3',
    body: 'body1',
  },
} as const);

interface ContainerProps {
  /**
   * Called when the sheet is dismissed without a button. The variants pass the same callback here
   * as to their closing button, so both ways out end alike.
   */
  onDismiss: () => void;
  title: string;
  body: string;
  buttons: ReactNode;
}

/**
 * Takes finished texts and buttons and decides nothing itself. The title is also the accessibility
 * label, as the sheet has no title bar.
 */
export const RefereePlanExpiredContainer = ({
  onDismiss,
  title,
  body,
  buttons,
}: ContainerProps) => (
  <BottomSheet accessibilityLabel={title} isScreensPanel onDismiss={onDismiss}>
    <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING}>
      {look.picture}
      <Layout gap={2}>
        <Text accessibilityRole="header" textAlign={look.textAlign} type={look.title}>
          {title}
        </Text>
        <Text textAlign={look.textAlign} tone="neutral" type={look.body}>
          {body}
        </Text>
      </Layout>
      {buttons}
    </Layout>
  </BottomSheet>
);

/**
 * Keeps emphasis, size and tone in step between the two variants with a single button. The type
 * admits just the press and the text, so callers set no look of their own.
 */
const MainButton = (props: { onPress: () => void; text: string }) => (
  <Button
    emphasis={isPay ? 'high' : 'medium'}
    size={isConsumer ? 'xxl' : 'xl'}
    tone={isConsumer ? 'neutral' : 'primary'}
    {...props}
  />
);

/**
 * The one callback serves the button and the dismissal alike.
 */
interface RegularProps {
  onPress: () => void;
  referrerPlan: ReferrerPlan;
}

/** The customer can still earn by inviting others. */
export function RefereePlanExpiredRegular({ onPress, referrerPlan }: RegularProps) {
  const { t } = useTranslation();
  // Formatted even if the reward pays no amount, because the hook can't be skipped; the revshare
  // text then does without it.
  const rewardAmount = useRewardAmountFormatted(referrerPlan.maxReward);
  // Ends the key of the body that names an amount: the pro flavour reads
  // 'refereePlanExpired.regular.body.pro', pay reads 'refereePlanExpired.regular.body.pay'.
  const body = pickByFlavour({ consumer: '', pro: '.pro', pay: '.pay' } as const);
  // Each flavour has its own button text. The literal types let the composed key be checked
  // against the known translations.
  const button = pickByFlavour({ consumer: 'consumer', pro: 'pro', pay: 'pay' } as const);
  return (
    <RefereePlanExpiredContainer
      body={
        // A share of fees has no largest amount to name.
        paysAmount(referrerPlan.maxReward)
          ? t(`refereePlanExpired.regular.body${body}`, { rewardAmount })
          : t('refereePlanExpired.regular.body.revshare')
      }
      buttons={
        <MainButton onPress={onPress} text={t(`refereePlanExpired.regular.button.${button}`)} />
      }
      onDismiss={onPress}
      title={t('refereePlanExpired.regular.title')}
    />
  );
}

/**
 * For verified customers without a referrer plan: there is nothing to offer, so the button and the
 * dismissal both mean done.
 */
export function RefereePlanExpiredNoPlansAvailable({ onDonePress }: { onDonePress: () => void }) {
  const { t } = useTranslation();
  const button = pickByFlavour({ consumer: 'consumer', pro: 'pro', pay: 'pay' } as const);
  return (
    <RefereePlanExpiredContainer
      body={t('refereePlanExpired.noPlansAvailable.body')}
      buttons={
        <MainButton
          onPress={onDonePress}
          text={t(`refereePlanExpired.noPlansAvailable.button.${button}`)}
        />
      }
      onDismiss={onDonePress}
      title={t('refereePlanExpired.noPlansAvailable.title')}
    />
  );
}

interface NotVerifiedProps {
  onDonePress: () => void;
  onVerifyPress: () => void;
}

/**
 * Dismissing counts as done, not as verifying, so verification starts only through its own button.
 */
export function RefereePlanExpiredNotVerified({ onDonePress, onVerifyPress }: NotVerifiedProps) {
  const { t } = useTranslation();
  return (
    <RefereePlanExpiredContainer
      body={t('refereePlanExpired.notVerified.body')}
      buttons={
        <Layout gap={3}>
          <Button
            onPress={onVerifyPress}
            size="xl"
            text={t('refereePlanExpired.notVerified.buttons.verify')}
            tone="primary"
          />
          <Button
            emphasis="none"
            onPress={onDonePress}
            size="xl"
            text={t('refereePlanExpired.notVerified.buttons.done')}
          />
        </Layout>
      }
      onDismiss={onDonePress}
      title={t('refereePlanExpired.notVerified.title')}
    />
  );
}

export interface RefereePlanExpiredProps extends NotVerifiedProps {
  /** Under which the customer can invite others now. */
  referrerPlan?: ReferrerPlan;
  /**
   * Its name is the key under which the sheet is remembered as seen.
   */
  refereePlan: RefereePlan;
}

/** Tells once that the time for the welcome reward is over. */
export function RefereePlanExpired({
  onDonePress,
  onVerifyPress,
  referrerPlan,
  refereePlan,
}: RefereePlanExpiredProps) {
  // Decides which sheet is shown, but has no part in the effect below, which runs for all three
  // variants.
  const isVerified = useIsVerified();
  const { updatePreferences } = useReferralsPreferences();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the sheet opens
  useEffect(() => {
    // Not awaited, so the sheet doesn't depend on the tracking being sent.
    void trackingPlan.messageComponentDisplayed({
      context: 'General',
      displayedIn: 'Triggered Automatically',
      title: 'Referee Plan Expired Panel',
      type: 'Sheet',
    });
    // Stored as the sheet opens rather than when it closes, so it counts as seen even if the app
    // is quit before a button is pressed. Storing it under the plan's name keeps plans apart.
    updatePreferences(refereePlan.name, { referee: { isPlanExpiredSeen: true } });
  }, []);

  // Comes before the look at the referrer plan: a customer who isn't verified gets the request to
  // verify even if a referrer plan was passed.
  if (!isVerified) {
    return (
      <RefereePlanExpiredNotVerified onDonePress={onDonePress} onVerifyPress={onVerifyPress} />
    );
  }
  // Without a referrer plan there is no reward to name, so the variant that needs one can't be
  // used.
  return referrerPlan ? (
    <RefereePlanExpiredRegular onPress={onDonePress} referrerPlan={referrerPlan} />
  ) : (
    <RefereePlanExpiredNoPlansAvailable onDonePress={onDonePress} />
  );
}

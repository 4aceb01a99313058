/*
 * Offers Auto Earn to a customer and confirms that it is on. Two screens wrap the same opt-in view
 * and differ in where they lead: the plain one closes and opens the success sheet, or goes back
 * when skipped, while the onboarding one moves on to the next module either way. A sheet for
 * choosing programmes hands the choice to a callback from its route parameters and sends nothing
 * itself.
 */
import { Success } from '@frontend/design-system-mobile-illustrations';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Illustration,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { updateAccountPreferences } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import {
  openRoute,
  useCloseThen,
  useRootNavigation,
  useRouteParams,
} from '../../../base/navigation';
import { useOnboardingFlowIdentityVerified } from '../../../customer/onboardingFlow';

import { NewEarnOptInView } from './NewEarnOptInView';
import { ProgramChoice } from './ProgramChoice';
import type { ProgramType } from './programs';
import { useTranslation } from './texts';
import { usePrograms } from './usePrograms';

export function EarnOptInView() {
  const dispatch = useDispatch();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  // The route can be opened without parameters, so a missing object counts as an ordinary visit.
  const isTakeover = useRouteParams<'EarnOptIn'>()?.isAutoEnrollmentTakeover === true;
  useEffect(() => {
    // Being shown is enough to set the preference; it doesn't wait for an answer, so leaving
    // without a choice counts too.
    if (!isTakeover) return;
    void trackingPlan.rewardsTakeoverViewed();
    dispatch(updateAccountPreferences({ 'global.earn.auto_earn_takeover_completed': true }));
  }, [isTakeover, dispatch]);
  return (
    <NewEarnOptInView
      accessedFrom={isTakeover ? 'Takeover' : 'EarnOptIn'}
      onDone={() => closeThen(() => openRoute('OptInSuccessSheet'))}
      onSkip={navigation.goBack}
    />
  );
}

/** The same as a step of a new customer's first days. */
export function EarnOptInOnboardingPromotion() {
  const { withinOnboardingEngageFlow } = useRouteParams<'EarnOptInOnboardingPromotion'>();
  const { refetch, handleNavigateToNextModule } =
    useOnboardingFlowIdentityVerified('featuresAutoEarn');
  // Accepting and skipping go the same way: the state of the flow is fetched again first, and the
  // step to the next module waits for it.
  const proceed = () => void refetch().then(handleNavigateToNextModule);
  return (
    <NewEarnOptInView
      accessedFrom="EngageFlow"
      asset={withinOnboardingEngageFlow.assetCode || undefined}
      onDone={proceed}
      onSkip={proceed}
    />
  );
}

export function OptInSuccessSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const title = t('AUTOEARN.OPT_IN_SUCCESS.TITLE');
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel>
      <Layout align="center" gap={5} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Illustration source={Success} width={150} />
        <Layout gap={2}>
          <Text accessibilityRole="header" textAlign="center" type="heading3">
            {title}
          </Text>
          <Text textAlign="center" tone="neutral">
            {t('AUTOEARN.OPT_IN_SUCCESS.SUBTITLE')}
          </Text>
        </Layout>
        <Button
          fullWidth
          onPress={navigation.goBack}
          size="lg"
          text={t('AUTOEARN.OPT_IN_SUCCESS.CTA')}
          tone="primary"
        />
      </Layout>
    </BottomSheet>
  );
}

function AutoEarnProgramDetails() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { setUserRewardsChoice, rewardChoiceDefaults } =
    useRouteParams<'AutoEarnProgramDetailsPanel'>();
  const { programs } = usePrograms();
  // A programme is listed if the defaults have its key, whatever the value: { staking: false }
  // offers staking unticked, and leaves out base rewards, which have no key there.
  const offered = programs.filter(({ type }) => type in rewardChoiceDefaults);
  // The function runs on the first render only; after that the choice changes through
  // ProgramChoice alone.
  const [chosen, setChosen] = useState<ProgramType[]>(() =>
    offered.map(({ type }) => type).filter((type) => rewardChoiceDefaults[type]),
  );
  // Writes out what was left unticked as well. With staking and opt-in rewards offered and staking
  // chosen, the opener receives { staking: true, opt_in_rewards: false }, so it can tell a refusal
  // from a programme that wasn't offered.
  function save() {
    setUserRewardsChoice(
      Object.fromEntries(offered.map(({ type }) => [type, chosen.includes(type)])),
    );
    navigation.goBack();
  }
  return (
    <Layout gap={4} spacingHorizontal={BOTTOM_SHEET_SPACING}>
      <ProgramChoice chosen={chosen} onChange={setChosen} programs={offered} />
      <Button onPress={save} size="xl" text={t('AUTOEARN.DETAILS.SAVE')} />
    </Layout>
  );
}

export const AutoEarnProgramDetailsPanel = () => (
  <BottomSheet
    disableFooterSpacing
    isScreensPanel
    scrollable
    title={useTranslation().t('AUTOEARN.DETAILS.TITLE')}
  >
    <AutoEarnProgramDetails />
  </BottomSheet>
);

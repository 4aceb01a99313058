/*
 * Presents the deposit match offer in two states on one layout: before enrolment a percentage with
 * the footer for joining, afterwards a deposit button and a way to the list of what counts. Which
 * state shows is derived from the plan by `useDepositMatchExperimentUi`; no local flag is set when
 * the customer joins, so the screen changes only once the plan's status does. The exported
 * component puts `InitOneFunding` around `Offer`, whose hooks start the funding flow.
 */
import { CoinsStack } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  Button,
  InfoContent,
  Screen,
  Text,
  TransparentVideo,
} from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { FundingMode } from '@frontend/funding-sdk';
import { useAsyncMutex } from '@frontend/hooks';
import type { IncentivePlan } from '@frontend/rewards-core';
import { useEffect } from 'react';
import { useCloseThen, useRootNavigation } from '../../../../base/navigation';
import { InitOneFunding, useLocalizedFunding } from '../../../../money/funding';

import { useTranslation } from '../texts';
import { PreEnrolledFooter } from './PreEnrolledFooter';
import { useDepositMatchExperimentUi } from './useDepositMatchExperimentUi';
import { useVerificationSuccessDepositMatchExperiment } from './useVerificationSuccessDepositMatchExperiment';
import { useWaitTillFundingMethodsExist } from './useWaitTillFundingMethodsExist';

interface DepositMatchExperimentProps {
  incentiveDetails: IncentivePlan;
}

function Offer({ incentiveDetails }: DepositMatchExperimentProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  const { startLocalizedFunding } = useLocalizedFunding();
  const waitTillFundingMethodsExist = useWaitTillFundingMethodsExist({ mode: FundingMode.Deposit });
  const { withMutex, isExecuting: isWaiting } = useAsyncMutex();
  // What is not named here is collected in `offer` and spread into `PreEnrolledFooter`, so a value
  // that the footer needs, such as `isLoading` or `incentiveId`, must be returned by the hook
  // under the footer's own name for it.
  const { isEnrolled, percentage, qualifyingFundingMethods, handleEnroll, ...offer } =
    useDepositMatchExperimentUi({ incentiveDetails });
  const { startExperimentTracking } = useVerificationSuccessDepositMatchExperiment();
  // The experiment does not start by itself, so without this effect nobody who sees the offer
  // would be tracked. `void` drops the return value, because React would take a returned value for
  // a cleanup function.
  useEffect(() => void startExperimentTracking(), [startExperimentTracking]);

  // The mutex spans the whole wait, so `isWaiting` keeps the button in its loading state until the
  // hand-over to funding.
  const deposit = () =>
    withMutex(async () => {
      // Comes first because a customer who was verified a moment ago may still have an empty list
      // of funding methods. If the wait rejects, the next line is not reached and this screen
      // stays open.
      await waitTillFundingMethodsExist();
      // The starter is passed as a callback, not called here, which leaves its timing to
      // `closeThen`.
      closeThen(startLocalizedFunding);
    });
  return (
    <Screen
      footer={
        <Actions>
          {isEnrolled ? (
            <>
              <Button
                loading={isWaiting}
                onPress={() => void deposit()}
                size="xxl"
                text={t('DEPOSIT_MATCH_EXPERIMENT.CTA.DEPOSIT')}
              />
              <Button
                emphasis="medium"
                onPress={() =>
                  navigation.navigate('IncentiveEligibleDepositsPanel', {
                    fundingMethods: qualifyingFundingMethods,
                  })
                }
                size="xxl"
                text={t('DEPOSIT_MATCH_EXPERIMENT.CTA.WHAT_COUNTS')}
              />
            </>
          ) : (
            <PreEnrolledFooter {...offer} onEnroll={() => void handleEnroll()} />
          )}
        </Actions>
      }
      header={<Screen.NavBar onClose={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
    >
      <Screen.ScrollView>
        <InfoContent
          align="center"
          body={
            isEnrolled
              ? t('DEPOSIT_MATCH_EXPERIMENT.JOINED.BODY')
              : t('DEPOSIT_MATCH_EXPERIMENT.BODY', { percentage: formatPercent(percentage) })
          }
          decoration={<TransparentVideo loop={false} source={CoinsStack} width={192} />}
          spacingTop={9}
          title={
            <Text accessibilityRole="header" spacingTop={5} textAlign="center" type="editorial4">
              {t(
                isEnrolled
                  ? 'DEPOSIT_MATCH_EXPERIMENT.JOINED.TITLE'
                  : 'DEPOSIT_MATCH_EXPERIMENT.TITLE',
              )}
            </Text>
          }
        />
      </Screen.ScrollView>
    </Screen>
  );
}

/** What follows a verification: an offer to join, then the first deposit. */
export const DepositMatchExperiment = (props: DepositMatchExperimentProps) => (
  <InitOneFunding>
    <Offer {...props} />
  </InitOneFunding>
);

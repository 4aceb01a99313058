/*
 * Explains the test deposit in three steps, on two screens that share
 * useTravelRuleSatoshiTestInstructionsBase. The main one also starts the test: the button runs the
 * mutation under a mutex, and an effect sends NEXT once the eligibility holds a running test. The
 * secondary one repeats the steps for reading and only leads back.
 */
import { Clock, Coins, Wallet } from '@frontend/design-system-icons';
import { getCommonAssetName } from '@frontend/formatting-core';
import { useAsyncMutex } from '@frontend/hooks';
import { useEffect, useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { maskAddress } from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSelectedSDKAsset,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { useFundingSDKTravelRuleEligibility } from '../../data/selection/selectionState';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';
import { Question, useInitiateTravelRuleSatoshiTest, useProofOutcome } from './verification';

/**
 * Each name is completed to a Title and a Text key, so a new step needs both texts under
 * SatoshiTest.
 */
const STEPS = [
  ['Step1', Wallet],
  ['Step2', Coins],
  ['Step3', Clock],
] as const;

export function useTravelRuleSatoshiTestInstructionsBase() {
  const { t } = useTranslation();
  const { InstructionItems } = useOneFundingDepComponents();
  const [{ asset = '', network = '' }] = useFundingSDKState();
  const address = maskAddress(useFundingSDKTravelRuleEligibility()?.addressToVerify) ?? '';
  // The same values go to every step's text, and each takes what its placeholders name: the first
  // uses address, the second asset and network, the third none.
  const values = { address, network, asset: getCommonAssetName(asset) };
  const items = STEPS.map(([step, vdsIcon]) => ({
    icon: { type: 'VDSIcon', vdsIcon } as const,
    title: t(`OneFunding.TravelRule.SatoshiTest.${step}Title`),
    text: t(`OneFunding.TravelRule.SatoshiTest.${step}Text`, values),
  }));
  return { bodyMiddleContent: <InstructionItems items={items} /> };
}

export function useTravelRuleSatoshiTestInstructionsMainLayerScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const { bodyMiddleContent } = useTravelRuleSatoshiTestInstructionsBase();
  const isFocused = useIsFocused();
  const eligibility = useFundingSDKTravelRuleEligibility(isFocused);
  const sdkAsset = useFundingSelectedSDKAsset(isFocused);
  const [network = ''] = useFundingSDKState('network', isFocused);
  const { mutateAsync: initiate } = useInitiateTravelRuleSatoshiTest();
  const { onError } = useProofOutcome();
  const { withMutex, isExecuting } = useAsyncMutex();

  // The next screen reads the test from the eligibility, and must not find an expired one there.
  const [hasStarted, setHasStarted] = useState(false);
  // An expired test may still be in the eligibility after a new one has been requested. It doesn't
  // count as running, so the effect goes on waiting until the new one shows up.
  const isRunning = Boolean(eligibility?.models.satoshiTestInfo) && !eligibility?.isExpired;
  useEffect(() => {
    if (!hasStarted || !isRunning) return;
    // Cleared before leaving, so a later change of the eligibility can't send NEXT a second time
    // for the same start.
    setHasStarted(false);
    send({ type: 'NEXT' });
  }, [hasStarted, isRunning, send]);

  // Only requests the test and doesn't navigate, because the resolved mutation alone doesn't prove
  // that the eligibility has the new test. A missing address or asset throws, which ends in
  // onError through the button's catch, so the customer sees a notification and hasStarted stays
  // false.
  async function start() {
    const address = eligibility?.addressToVerify;
    if (!address || !sdkAsset) throw new Error('There is no address to verify');
    await initiate({ address, asset: sdkAsset.asset, asset_class: sdkAsset.assetClass, network });
    setHasStarted(true);
  }

  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: false,
    title: t('OneFunding.TravelRule.Common.OwnershipVerification'),
    bodyMiddleContent: (
      <Layout gap={6}>
        <Question title={t('OneFunding.TravelRule.Method.satoshiTest')} />
        {bodyMiddleContent}
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        loading={isExecuting}
        onPress={() => void withMutex(start).catch(onError)}
        text={t('OneFunding.TravelRule.SatoshiTest.Start')}
      />
    ),
  };
}

/**
 * Takes just the steps from the base hook, so opening it can neither start a test nor send NEXT.
 */
export function useTravelRuleSatoshiTestInstructionsSecondaryLayerScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  return {
    hasInputs: false,
    title: t('OneFunding.TravelRule.Common.OwnershipVerification'),
    onBack: useOneFundingScreenCommonCallbacks().onBack,
    bodyMiddleContent: useTravelRuleSatoshiTestInstructionsBase().bodyMiddleContent,
    bodyBottomContent: (
      <Body.BottomButton
        emphasis="high"
        onPress={() => send({ type: 'BACK' })}
        size="lg"
        text={t('Common.General.Close')}
      />
    ),
  };
}

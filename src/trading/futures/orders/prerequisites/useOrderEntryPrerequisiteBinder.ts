import { useTap } from '@frontend/app-core';
import {
  derivativesOnboardingFlowSelector,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../../base/navigation';
import {
  futuresPositions,
  hasNonIsolatedPosition$,
  isProFuturesUser$,
  isRestrictedFromFutures$,
} from '../../../../markets/futures';
import { useCustomerFacts, useRefuse } from '../../../trade';

import {
  evaluateOrderEntryPrerequisites,
  mapOrderEntryPrerequisiteFailureToRemediation,
  type OrderEntryRemediation,
} from './orderEntryPrerequisites';

interface Entered {
  assetName: string;
  /** Of a position, which names the asset even where the caller does not. */
  instrumentSymbol?: string;
}

/**
 * Lets in whoever may order, or else starts what they lack. `mayRemediate` false only asks; what
 * follows is run by the caller at once, since a remedy ends on a screen of its own.
 */
export type PrerequisiteHandler = (mayRemediate: boolean, proceed: () => void) => boolean;

export function useOrderEntryPrerequisiteBinder() {
  const navigation = useRootNavigation();
  const customer = useCustomerFacts();
  const { passes } = useRefuse();
  const application = useSelector(derivativesOnboardingFlowSelector);
  const { navigateTo: openFlow } = useSchemaDrivenKycFlows();
  const held = useTap(futuresPositions.heldAssetsWithPositions$);
  const positions = useTap(futuresPositions.positions$);
  const isProFuturesUser = useTap(isProFuturesUser$);
  const hasNonIsolatedPosition = useTap(hasNonIsolatedPosition$);
  const isRestrictedUser = useTap(isRestrictedFromFutures$);

  function check({ assetName, instrumentSymbol = '' }: Entered) {
    const hasOpenPositionForAsset =
      held.includes(assetName) || instrumentSymbol.toUpperCase() in positions;
    const result = evaluateOrderEntryPrerequisites({
      authenticated: customer.isSignedIn,
      isFullyVerified: customer.access !== 'unverified',
      // Nobody is kept from a position by an application that came after it.
      isTradingBlocked:
        customer.access !== 'active' || (application !== undefined && !hasOpenPositionForAsset),
      hasAnyOpenPositions: held.length > 0,
      // Until the account's details have come, nobody is sent to the Pro app.
      isConsumerFuturesUser: !isProFuturesUser,
      hasNonIsolatedPosition,
      hasOpenPositionForAsset,
      isRestrictedUser,
      assetName,
    });
    return result.ok ? undefined : mapOrderEntryPrerequisiteFailureToRemediation(result.failure);
  }

  const remedies: Record<OrderEntryRemediation['type'], (assetName: string) => void> = {
    'sign-in': () => passes({ to: 'signIn' }, undefined),
    'profile-onboarding': () => passes({ to: 'onboarding' }, undefined),
    'kyc-flow': () =>
      customer.access !== 'active'
        ? passes({ to: 'verification' }, undefined)
        : openFlow({ flow: application }),
    'open-pro-positions': (assetName) =>
      navigation.navigate('FuturesProPositionsSheet', { assetName }),
    'restricted-user': () => navigation.navigate('FuturesRestrictedSheet'),
  };

  return {
    willRemediate: (entered: Entered) => check(entered) !== undefined,
    bindHandlePrerequisites:
      (entered: Entered): PrerequisiteHandler =>
      (mayRemediate) => {
        const remediation = check(entered);
        if (remediation && mayRemediate) remedies[remediation.type](entered.assetName);
        return remediation === undefined;
      },
  };
}

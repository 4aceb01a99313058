/*
 * Finds the payment method and the saved cards for a card deposit. The first hook loads the
 * instant methods, and the second narrows them down: from the card method to its entry for the
 * asset, then to the accounts that are cards, then to the chosen card. For methods of another flow
 * nothing is requested or selected.
 */
import type { InstantPayMethod } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { FundingFlowKey } from '../../core/constants';
import type {
  FundingSDKMethod,
  FundingSDKPublicState,
  SelectedSDKPaymentMethod,
} from '../../core/types';
import { useInstantMethods } from '../../operations';
import { requestOptions } from '../../requestOptions';
import { useQueryResultCombined } from './queryGate/useQueryResultCombined';

/**
 * Matches in two places: as the name of the instant method and as the type of the accounts under
 * it.
 */
const CARD = 'creditCard';

interface WithMethod {
  selectedSDKMethod?: FundingSDKMethod;
}

const isCardDeposit = (sdkMethod: FundingSDKMethod | undefined) =>
  sdkMethod?.flowKey === FundingFlowKey.CardPayDeposit;

/**
 * The query stays disabled until a card deposit is selected, so other flows don't cause a request.
 */
export function useInstantMethodsByParams({ selectedSDKMethod }: WithMethod) {
  const instantMethods = useInstantMethods({
    params: { options: requestOptions },
    options: { enabled: isCardDeposit(selectedSDKMethod) },
  });
  return useQueryResultCombined({ instantMethods }, instantMethods.data);
}

interface PaymentSources extends WithMethod, Pick<FundingSDKPublicState, 'asset' | 'flowSpecific'> {
  instantMethods?: InstantPayMethod[];
}

export function useSelectedSDKPaymentMethodByParams({
  asset,
  flowSpecific,
  instantMethods,
  selectedSDKMethod,
}: PaymentSources): SelectedSDKPaymentMethod | undefined {
  // The flow is checked here as well, because the list comes in as a parameter and may still be
  // there after a switch to another method.
  const paymentMethod = isCardDeposit(selectedSDKMethod)
    ? instantMethods?.find(({ method }) => method === CARD)
    : undefined;
  const cardId = flowSpecific?.CardPayDeposit?.selectedInstantMethodCardId;
  return useMemo(() => {
    const paymentMethodForAsset = paymentMethod?.assets?.find((entry) => entry.asset === asset);
    // The card method must list the asset. If it has entries for EUR and USD and the asset is GBP,
    // there is no payment method.
    if (!asset || !paymentMethod || !paymentMethodForAsset) return undefined;
    const cards = paymentMethodForAsset.accounts?.filter(({ type }) => type === CARD) ?? [];
    // No chosen id, or one that isn't among the cards, leaves selectedCard undefined while the
    // rest is still returned. With cards a and b, the id b selects the second and the id c none.
    const selectedCard = cards.find(({ account_id }) => account_id === cardId);
    return { asset, paymentMethodForAsset, cards, selectedCard, models: { paymentMethod } };
  }, [asset, paymentMethod, cardId]);
}

/*
 * Builds two screens of the travel rule check: one asks what kind of address is involved, the
 * other how its ownership is to be proved. Both describe their cards in a small table and pass
 * them to useChoiceScreen, which adds the address, the loading and failure states and the link to
 * the regulations. Pressing a card sends its state machine event, so which screen follows isn't
 * decided here.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { BadgeTick, Building, Pencil, Send, Wallet } from '@frontend/design-system-icons';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKState,
  useIsFocused,
  useOneFundingDepComponents,
  useTryRefetchSDKQueries,
} from '../../context';
import type { OneFundingMachineEvent } from '../../context/events';
import { useFundingSDKTravelRuleEligibility } from '../../data/selection/selectionState';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';
import { useTravelRuleVerificationStatus } from './useTravelRuleVerificationStatus';
import { Question } from './verification';

/**
 * The title doubles as the React key of the card, so titles have to differ within one screen.
 */
interface Choice {
  title: string;
  text: string;
  icon: IconComponent;
  event: OneFundingMachineEvent;
}

function useChoiceScreen(question: string, choices: readonly Choice[]): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Notification, SelectedItemCard, SkeletonItem } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const eligibility = useFundingSDKTravelRuleEligibility(useIsFocused());
  // A retry function is read as the sign of a failed load. Without eligibility, its absence shows
  // the skeleton and its presence shows the notice with a retry button; with eligibility, the
  // cards appear either way.
  const retry = useTryRefetchSDKQueries();
  // Both screens listen for this, so a verification that is reported meanwhile moves the flow on
  // without a card being pressed.
  useTravelRuleVerificationStatus({ onVerified: () => send({ type: 'SUCCESS' }) });
  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: false,
    title: t('OneFunding.TravelRule.Common.OwnershipVerification'),
    bodyMiddleContent: (
      <Layout gap={6}>
        <Question address={eligibility?.addressToVerify} title={question} />
        {!eligibility && !retry && <SkeletonItem height={144} width="100%" />}
        {!eligibility && retry && (
          <Notification
            buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: retry }]}
            text={t('OneFunding.TravelRule.Common.LoadFailed')}
            tone="negative"
          />
        )}
        {eligibility && (
          <Layout gap={3}>
            {choices.map(({ title, text, icon, event }) => (
              <SelectedItemCard
                key={title}
                itemDescription={text}
                itemIcon={{ type: 'VDSIcon', vdsIcon: icon, circle: true }}
                itemTitle={title}
                leadsOn
                onPress={() => send(event)}
              />
            ))}
            {choices.length === 0 && (
              <Notification text={t('OneFunding.TravelRule.Method.None')} tone="warning" />
            )}
          </Layout>
        )}
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        emphasis="none"
        onPress={() => send({ type: 'SHOW_REGULATIONS' })}
        text={t('OneFunding.TravelRule.Regulations.Link')}
      />
    ),
  };
}

/**
 * The first entry of a row is part of the text keys and also travels with the event as
 * addressClassification. A private address sends NEXT, while a hosted one goes directly to
 * self-attestation.
 */
const ADDRESS_TYPES = [
  ['private', Wallet, 'NEXT'],
  ['hosted', Building, 'VERIFY_BY_SELF_ATTESTATION'],
] as const;

export function useTravelRuleAddressTypeSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const [mode = FundingMode.Withdraw] = useFundingSDKState('mode');
  return useChoiceScreen(
    t(`OneFunding.TravelRule.AddressType.Title_${mode}`),
    ADDRESS_TYPES.map(([addressClassification, icon, type]) => ({
      title: t(`OneFunding.TravelRule.AddressType.${addressClassification}`),
      text: t(`OneFunding.TravelRule.AddressType.${addressClassification}Text`),
      icon,
      event: { type, routeParams: { addressClassification } },
    })),
  );
}

/**
 * The first entry of a row is also the name of the eligibility flag that allows this proof, so the
 * two names have to stay the same. The rows are in the order of the cards.
 */
const PROOFS = [
  ['selfAttestation', BadgeTick, 'VERIFY_BY_SELF_ATTESTATION'],
  ['satoshiTest', Send, 'VERIFY_BY_SATOSHI_TEST'],
  ['digitalSignature', Pencil, 'VERIFY_BY_SIGNATURE'],
] as const;

export function useTravelRuleOwnershipMethodSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  // Read here as well as in useChoiceScreen, because the list of cards depends on it. Until it is
  // there no proof passes the filter, but that empty list isn't shown as having no method, since
  // useChoiceScreen gives that notice only once eligibility is known. If satoshiTest alone is
  // true, one card remains.
  const eligibility = useFundingSDKTravelRuleEligibility(useIsFocused());
  return useChoiceScreen(
    t('OneFunding.TravelRule.Method.Title'),
    PROOFS.filter(([proof]) => eligibility?.[proof]).map(([proof, icon, type]) => ({
      title: t(`OneFunding.TravelRule.Method.${proof}`),
      text: t(`OneFunding.TravelRule.Method.${proof}Text`),
      icon,
      event: { type },
    })),
  );
}

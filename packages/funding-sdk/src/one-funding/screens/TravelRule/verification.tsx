/*
 * Holds what the ways of proving ownership share: the mutations that submit a declaration or start
 * a test deposit, the handling of their outcome, and the heading above a step.
 */
import { failureText } from '@frontend/monorepo-intl-legacy';
import { isRefusal } from '@frontend/zweb-request';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import { createZwebMutationOptions } from '../../data/fundingData/createZwebMutationOptions';
import { useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

export const useSubmitTravelRuleSelfAttestation = () =>
  useMutation(createZwebMutationOptions.submitTravelRuleSelfAttestation(useQueryClient()));

export const useInitiateTravelRuleSatoshiTest = () =>
  useMutation(createZwebMutationOptions.initiateTravelRuleSatoshiTest(useQueryClient()));

/**
 * What a proof's answer leads to. Anything but an acceptance keeps the customer where they are, and
 * `refusal` may say more closely what wasn't accepted.
 */
export function useProofOutcome({ refusal }: { refusal?: string } = {}) {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  // The signature screen passes its own wording, "This signature doesn’t fit the address." Others
  // fall back to the general one.
  const refused = refusal ?? t('OneFunding.TravelRule.Common.NotAccepted');
  return {
    // Undefined counts as not accepted, so an answer that lacks the flag can't lead on.
    onAnswer: (isAccepted: boolean | undefined) =>
      isAccepted ? send({ type: 'SUCCESS' }) : notify({ tone: 'negative', text: refused }),
    onError(error: unknown) {
      const failed = t('OneFunding.TravelRule.Common.Failed');
      // A refusal gets the same text as a negative answer. For other errors failureText picks the
      // text, with the general failure as its fallback.
      notify({ tone: 'negative', text: isRefusal(error) ? refused : failureText(error, failed) });
    },
  };
}

/** A step's question, over the address that it is about. */
export function Question({ title, address }: { title: string; address?: string }) {
  const { CryptoFullAddress, Layout, Text } = useOneFundingDepComponents();
  return (
    <Layout gap={3}>
      <Text type="heading5">{title}</Text>
      {address ? <CryptoFullAddress address={address} justify="start" /> : null}
    </Layout>
  );
}

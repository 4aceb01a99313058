/*
 * Lays out the fields of an address form with even gaps, and gives the button that leads to a
 * deletion.
 */
import type { ReactNode } from 'react';
import type { FundingSDKAddress } from '../../../core/types';
import { useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

export function AddressFormBody({
  onSubmit,
  children,
}: {
  onSubmit: () => void;
  children: ReactNode;
}) {
  const { Form, Layout } = useOneFundingDepComponents();
  return (
    <Form onSubmit={onSubmit}>
      <Layout gap={5}>{children}</Layout>
    </Form>
  );
}

/**
 * Deletes nothing itself: it sends DELETE_ADDRESS, with the address as a route param for the step
 * that follows.
 */
export function DeleteAddressButton({ sdkAddress }: { sdkAddress: FundingSDKAddress | undefined }) {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  return (
    <Body.BottomButton
      emphasis="none"
      onPress={() => send({ type: 'DELETE_ADDRESS', routeParams: { sdkAddress } })}
      text={t('OneFunding.Addresses.Delete')}
      tone="negative"
    />
  );
}

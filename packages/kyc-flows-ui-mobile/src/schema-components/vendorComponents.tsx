import type { KycFlowContext } from '@frontend/kyc-flows';
import { type ComponentType, useMemo } from 'react';
import { PlaidKycAutofill } from '../plaid/PlaidKycAutofill';
import type { VendorComponentProps } from './vendorProps';

/** Each value is also the vendor's name among a screen's components. */
export const VendorComponentKeys = { PlaidKycAutofill: 'PlaidKycAutofill' } as const;
type VendorKey = keyof typeof VendorComponentKeys;

/** A step that needs a vendor without an entry here is offered on the web. */
export const VendorComponents: Partial<Record<VendorKey, ComponentType<VendorComponentProps>>> = {
  PlaidKycAutofill,
};

interface VendorContext extends KycFlowContext {
  PLAID_LINK_TOKEN?: string;
  plaid?: { link_token?: string; link_token_layer?: string };
  phone?: string;
}

interface VendorBindings {
  onExit?: (exit?: { vendor: VendorKey }) => void;
  onSubmit: VendorComponentProps['onDone'];
  context?: VendorContext;
  trackingPlans?: Partial<Record<VendorKey, VendorComponentProps['trackingPlan']>>;
}

function getVendorProps(vendor: string, bindings: VendorBindings): VendorComponentProps {
  const { onExit, onSubmit, context, trackingPlans } = bindings;
  if (vendor !== VendorComponentKeys.PlaidKycAutofill) return { onExit, onDone: onSubmit };
  return {
    onExit: () => onExit?.({ vendor }),
    onDone: onSubmit,
    linkToken: context?.PLAID_LINK_TOKEN ?? context?.plaid?.link_token,
    linkTokenLayer: context?.plaid?.link_token_layer,
    phoneNumber: context?.phone,
    trackingPlan: trackingPlans?.PlaidKycAutofill,
  };
}

const bindVendors = (bindings: VendorBindings): Record<string, ComponentType> =>
  Object.fromEntries(
    Object.entries(VendorComponents).map(([vendor, Vendor]) => [
      vendor,
      () => <Vendor {...getVendorProps(vendor, bindings)} />,
    ]),
  );

/** A change of any binding mounts the vendors anew, so the callbacks must be stable. */
export const useVendorComponentsWithProps = ({
  onExit,
  onSubmit,
  context,
  trackingPlans,
}: VendorBindings) =>
  useMemo(
    () => bindVendors({ onExit, onSubmit, context, trackingPlans }),
    [onExit, onSubmit, context, trackingPlans],
  );

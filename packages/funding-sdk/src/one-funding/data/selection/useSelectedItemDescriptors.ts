/*
 * Adds what depends on the method to the descriptors of the screen hook, which has the same name
 * and is therefore imported under another. It masks the addresses of crypto withdrawals and fills
 * an empty warning with the one about loans.
 */
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { maskAddress } from '../../../core/utils';
import { useIsMobile } from '../../context';
import type { SelectedItemDescriptor } from './selectedItemCards';
import { useLoanWithdrawalGuard } from './useLoanWithdrawalGuard';
import {
  type SelectedItemParams,
  useSelectedItemDescriptors as useDescriptorsOfScreen,
} from './useScreenSelectedItemDescriptors';

/**
 * Makes new objects, so the descriptors from the screen hook stay unmasked.
 */
const masked = ({ cardProps, ...descriptor }: SelectedItemDescriptor): SelectedItemDescriptor => ({
  ...descriptor,
  cardProps: { ...cardProps, itemDescription: maskAddress(cardProps.itemDescription) },
});

export function useSelectedItemDescriptors(
  params: SelectedItemParams,
  sdkMethod: FundingSDKMethod | undefined,
) {
  const { selectedItemDescriptors, isLoading, warningContent } = useDescriptorsOfScreen(params);
  const loanGuard = useLoanWithdrawalGuard(sdkMethod);
  // Masking runs over the description of every card. On a phone the network card keeps the
  // network's name there, which would be masked too; elsewhere that card has no description.
  const isMasked =
    !useIsMobile() && sdkMethod?.mode === FundingMode.Withdraw && sdkMethod.crypto !== undefined;
  // There is room for one warning, and the one from the screen hook goes before the one about
  // loans.
  return {
    isLoading,
    warningContent: warningContent ?? loanGuard.warningContent,
    selectedItemDescriptors: isMasked
      ? selectedItemDescriptors.map(masked)
      : selectedItemDescriptors,
  };
}

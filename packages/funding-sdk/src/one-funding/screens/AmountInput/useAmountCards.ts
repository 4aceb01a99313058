import { useIsScreenShort } from '@frontend/design-system-core';
import { Wallet } from '@frontend/design-system-icons';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { useFundingSelectedSDKAsset } from '../../context';
import {
  getShouldFetchAddresses,
  type SelectedItemDescriptor,
  useFundingSelectedSDKAddress,
  useWithdrawalAddressAutoSelection,
} from '../../data';
import { useSelectedItemDescriptors } from '../../data/selection/useSelectedItemDescriptors';
import { useOneFundingSend } from '../shared';
import { useTranslation } from './texts';
import { useBankCards } from './useBankCards';

/** The way that the money takes, and where it goes. Each card leads to the other choices. */
export function useAmountCards(sdkMethod: FundingSDKMethod | undefined, isFocused: boolean) {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const { noOfNetworks = 0, noOfMethods = 0, isFiat } = useFundingSelectedSDKAsset() ?? {};
  const needsAddress =
    sdkMethod?.mode === FundingMode.Withdraw && getShouldFetchAddresses(sdkMethod);
  const lacksAddress = useFundingSelectedSDKAddress() === undefined && needsAddress;
  const isChoosing = useWithdrawalAddressAutoSelection(
    {
      onAutoCreateAddress: () => send({ type: 'AUTO_ADD_ADDRESS' }),
      onAutoListAddresses: () => send({ type: 'AUTO_LIST_ADDRESSES' }),
    },
    isFocused,
  );

  const onPressAddress = () => send({ type: 'LIST_ADDRESSES' });
  const listOthers = () => send({ type: noOfNetworks > 1 ? 'LIST_NETWORKS' : 'LIST_METHODS' });
  const { selectedItemDescriptors, warningContent } = useSelectedItemDescriptors(
    { onPressMethod: noOfMethods > 1 ? listOthers : undefined, onPressAddress },
    sdkMethod,
  );
  const prompt: SelectedItemDescriptor = {
    cardProps: {
      itemTitle: t(`OneFunding.AmountInput.${isFiat ? 'ChooseAccount' : 'ChooseAddress'}`),
      itemIcon: { type: 'VDSIcon', vdsIcon: Wallet },
      onPress: onPressAddress,
    },
  };
  const { bankCard, schemeCard, bankWarning, lacksBank = false } = useBankCards(isFocused);
  const isScreenShort = useIsScreenShort();
  const cards = [
    ...(schemeCard ? [schemeCard] : selectedItemDescriptors),
    ...(bankCard ? [bankCard] : []),
    ...(lacksAddress ? [prompt] : []),
  ];
  return {
    // A short screen keeps one card, and that of a scheme, which alone leads to the others.
    cards: isScreenShort && !schemeCard ? cards.slice(-1) : cards,
    warningContent: bankWarning ?? warningContent,
    lacksAddress: lacksAddress || lacksBank,
    isLoading: lacksAddress && isChoosing,
  };
}

/*
 * Builds the cards that show what is already selected: network, method, address, bank or SEPA
 * mode. The hooks read the SDK state and pass a label with card props to useDescriptor, which
 * settles whether the label is shown above the card. They call their inner hooks unconditionally
 * and drop an unwanted card only on return, because the order of hook calls must stay the same
 * between renders. The caller's onPress is passed on untouched.
 */
import { FundingFlowKey } from '../../../core/constants';
import type { SelectedItemCardProps } from '../../../core/kit';
import type { FundingSDKListItem } from '../../../core/types';
import {
  useFundingSDKFlowSpecificState,
  useFundingSelectedSDKMethod,
  useIsFocused,
  useIsMobile,
} from '../../context';
import { useFundingSelectedSDKAddress } from './selectionState';
import { useTranslation } from './texts';
import { useSEPAGroupedListItems } from './useSEPAGroupedListItems';

export interface SelectedItemDescriptor {
  /** Above the card; a phone has no room for it. */
  headerTitle?: string;
  /**
   * The tags are picked from the list item, so that the SEPA mode card can show the same
   * processing time as its list entry.
   */
  cardProps: SelectedItemCardProps & Pick<FundingSDKListItem, 'itemTags'>;
}

type OnPress = () => void;

function useDescriptor(
  headerTitle: string,
  cardProps: SelectedItemDescriptor['cardProps'],
): SelectedItemDescriptor {
  // Callers hand over the label in any case; on a phone the key is left out altogether, not set to
  // undefined.
  return useIsMobile() ? { cardProps } : { headerTitle, cardProps };
}

export function useSelectedItemCardForNetwork(onPress?: OnPress): SelectedItemDescriptor {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const sdkMethod = useFundingSelectedSDKMethod();
  const label = t('InfoItems.WithdrawalConfirmation.Network');
  const networkName = sdkMethod?.crypto?.networkName ?? '';
  // A phone shows no header, so the label moves into the card as its title and the network name
  // becomes the description: "Network" over "Ethereum". Elsewhere the name itself is the title.
  // Without crypto data there is no icon, and a network without an asset of its own takes the icon
  // of the method's asset.
  return useDescriptor(label, {
    ...(isMobile ? { itemTitle: label, itemDescription: networkName } : { itemTitle: networkName }),
    itemIcon: sdkMethod?.crypto && {
      type: 'Network',
      networkAsset: sdkMethod.crypto.networkAsset ?? sdkMethod.asset,
      networkName,
      size: isMobile ? 'md' : 'xl',
    },
    onPress,
  });
}

export function useSelectedItemCardForMethod(onPress?: OnPress): SelectedItemDescriptor {
  const { t } = useTranslation();
  const sdkMethod = useFundingSelectedSDKMethod();
  // The display name is tested with || and not ??, so an empty one also falls back to the method's
  // name.
  return useDescriptor(t('InfoItems.WithdrawalConfirmation.Method'), {
    itemTitle: sdkMethod?.texts.displayName || sdkMethod?.name || '',
    itemIcon: sdkMethod?.icon,
    onPress,
  });
}

/** Nothing while no address is selected. */
export function useSelectedItemCardForAddress(
  onPress?: OnPress,
): SelectedItemDescriptor | undefined {
  const { t } = useTranslation();
  const sdkAddress = useFundingSelectedSDKAddress();
  const label = t('OneFunding.SelectedItem.Address');
  const descriptor = useDescriptor(label, {
    itemTitle: sdkAddress?.name ?? label,
    itemDescription: sdkAddress?.copyValue,
    itemIcon: useFundingSelectedSDKMethod()?.icon,
    onPress,
  });
  // The descriptor is built even without an address, with the label standing in for the name, and
  // is then withheld here.
  return sdkAddress && descriptor;
}

export function useSelectedItemCardForBank(onPress?: OnPress) {
  const { t } = useTranslation();
  const [bank] = useFundingSDKFlowSpecificState(
    FundingFlowKey.PlaidEUDeposit,
    'selectedBank',
    useIsFocused(),
  );
  // A bank name is cut at " - ": "Example Bank - Retail" gives the title "Example Bank" and the
  // description "Retail". A name without that separator has no description, and a third part would
  // be dropped.
  const [itemTitle = '', itemDescription] = bank?.name.split(' - ') ?? [];
  const descriptor = useDescriptor(t('OneFunding.Plaid.YourBank'), {
    itemTitle,
    itemDescription,
    itemIcon: {
      type: 'PlaidInstitutionIconFromCDN',
      institutionId: bank?.institution_id ?? '',
      size: 'sm',
    },
    onPress,
  });
  return { descriptor };
}

/** No card where there is nothing to choose. */
export function useSelectedItemCardForSEPAMode(onPress?: OnPress) {
  const { t } = useTranslation();
  const modes = useSEPAGroupedListItems()[0]?.items;
  // The card copies the entry that the list marks as selected, so the default for an unmade choice
  // is settled in useSEPAGroupedListItems and not repeated here.
  const { itemTitle = '', itemIcon, itemTags } = modes?.find(({ selected }) => selected) ?? {};
  const descriptor = useDescriptor(t('Common.General.DepositMethod'), {
    itemTitle,
    itemIcon,
    itemTags,
    onPress,
  });
  // A currency with a single scheme offers no choice, so its card is dropped after the hooks have
  // run.
  return { descriptor: modes?.length === 1 ? undefined : descriptor };
}

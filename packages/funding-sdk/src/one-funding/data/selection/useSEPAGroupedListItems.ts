/*
 * Lists the SEPA payment schemes of the selected method's currency as one untitled group of list
 * items. The currency's entry in the config decides which schemes there are, and the flow state
 * which of them is selected; the card for the SEPA mode reads the same list.
 */
import {
  FundingFlowKey,
  FundingSDKListItemType,
  PLAID_EU_DEPOSIT_CUSTOM_CONFIG,
  type PlaidSchema,
} from '../../../core/constants';
import type { FundingSDKListItem } from '../../../core/types';
import {
  useFundingSDKFlowSpecificState,
  useFundingSDKTranslation,
  useFundingSelectedSDKMethod,
} from '../../context';
import { useTranslation } from './texts';

type SchemaItem = FundingSDKListItem & { plaidSchema: PlaidSchema };

/** The payment schemes of the selected currency. Until one is chosen, the first counts as chosen. */
export function useSEPAGroupedListItems(): { groupTitle: string; items: SchemaItem[] }[] {
  const { t } = useTranslation();
  const translateFn = useFundingSDKTranslation().t;
  const sdkMethod = useFundingSelectedSDKMethod();
  const [chosen] = useFundingSDKFlowSpecificState(FundingFlowKey.PlaidEUDeposit, 'plaidSchema');
  const config = PLAID_EU_DEPOSIT_CUSTOM_CONFIG[sdkMethod?.asset ?? ''];
  // A currency without an entry in the config has no schemes, so there is no group at all, not an
  // empty one.
  if (!sdkMethod || !config) return [];

  // The order of the keys in the config is the order of the list, and it also fixes the default:
  // with SEPA before InstantSEPA and nothing chosen, SEPA is marked as selected.
  const schemas = Object.keys(config) as PlaidSchema[];
  const items = schemas.map((plaidSchema): SchemaItem => {
    // The processing time is a text key for the SDK's general translator, not for the one of this
    // folder. A scheme without a time gets no tag.
    const time = config[plaidSchema]?.processingTime;
    return {
      type: FundingSDKListItemType.SingleMethod,
      itemTitle: t(`OneFunding.Plaid.Schema.${plaidSchema}`),
      itemIcon: { type: 'Bank' },
      itemTags: time ? [translateFn(time)] : [],
      selected: plaidSchema === (chosen ?? schemas[0]),
      plaidSchema,
      data: { sdkMethod },
    };
  });
  return [{ groupTitle: '', items }];
}

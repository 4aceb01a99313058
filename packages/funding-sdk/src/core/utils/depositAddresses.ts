/*
 * Derives what a deposit screen shows beside the address itself: a memo or tag with its label, an
 * expiry time, a help article and a notice of network delays. The functions hold no state and do
 * not call one another, apart from the memo lookup, which takes its field from the address record
 * and its wording from the shared field keys. Where there is nothing to show, they return
 * undefined or null, so a caller has to handle absence; the article alone has a default.
 */
import { EXIT_POINT_CONFIG } from '../constants/exitPoints';
import type {
  FundingAddressModel,
  FundingSDKAddress,
  FundingSDKMethod,
  TranslateExists,
  TranslateFn,
  VirtualAccountInfo,
} from '../types';
import { getFieldI18nVars, getFieldLabel } from './fieldI18nKeys';
import { v1Helpers } from './v1Helpers';

/**
 * V1 records are searched for a tag first, the others for a memo first. An empty value counts as
 * absent: a newer record with memo '' and tag '7' gives the tag.
 */
function findMemoOrTag(model: FundingAddressModel) {
  const fields = v1Helpers.getAddressInfoFields(model);
  const order = v1Helpers.isAddressV1(model) ? ['tag', 'memo'] : ['memo', 'tag'];
  const name = order.find((each) => fields[each]);
  return name ? { name, value: fields[name] ?? '' } : undefined;
}

/** What some networks need beside the address, to tell whose deposit it is. */
export function getDepositAddressMemoOrTag(
  sdkAddress: FundingSDKAddress | undefined,
  sdkMethod: FundingSDKMethod | undefined,
  t: TranslateFn,
  exists: TranslateExists,
) {
  const field = sdkAddress && findMemoOrTag(sdkAddress.models.address);
  if (!field) return undefined;
  // The label may go by another name than the record's field, as for a tag that is shown as a
  // memo, while the value stays that of the original field.
  const variables = getFieldI18nVars(sdkMethod, field.name);
  return {
    fieldValue: field.value,
    uiMappedFieldName: variables.uiFieldName,
    uiMappedFieldLabel: getFieldLabel(variables, { t, exists }),
  };
}

/** In seconds since the epoch; nothing for an address that lasts. */
export const getDepositAddressExpiry = ({ models: { address } }: FundingSDKAddress) =>
  ('expire_time' in address && Number(address.expire_time)) || undefined;

export const getVirtualAccountArticle = (
  info: Pick<VirtualAccountInfo, 'isOpenPaydMethod'> | undefined,
): string =>
  info?.isOpenPaydMethod
    ? EXIT_POINT_CONFIG.articles.openPaydTextMethodArticle
    : EXIT_POINT_CONFIG.articles.bankingCircleMethodArticle;

export function getFundingNetworkStatusNotificationTexts({
  sdkMethod,
  translateFn,
}: {
  sdkMethod: FundingSDKMethod | undefined;
  translateFn: TranslateFn;
}): { title: string; body: string } | null {
  const network = sdkMethod?.crypto?.networkName;
  // The text needs a network to name, so a status without a known network name gives no notice.
  if (!sdkMethod?.consolidatedComponentStatus || !network) return null;
  return {
    title: translateFn('InfoItems.FundingStatus.NetworkDelays.Title', { network }),
    body: translateFn('InfoItems.FundingStatus.NetworkDelays.Description', { network }),
  };
}

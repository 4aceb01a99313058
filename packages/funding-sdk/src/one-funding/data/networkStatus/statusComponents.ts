/*
 * Works out the status of a funding method from the components of a status page. Components are
 * tied to a method by the text of their names: the ticker in parentheses and the network after the
 * last separator. Among the matches the worst status wins. The getter at the end joins these steps
 * and remembers its answer for each method object.
 */
import { NETWORK_NAMES_BY_IDS } from '../../../core/constants';
import type { FundingComponentStatus, FundingMethodModel } from '../../../core/types';
import { getMethodModel, getNetworkInfo, type MethodOrModel, v1Helpers } from '../../../core/utils';

/** A line of the public status page, named like "Tether (USDT) - Tron". */
export interface StatusComponent {
  id: string;
  name: string;
  status: string;
  group_id?: string | null;
}

export const ComponentGroupIdMap = {
  DigitalCurrencyFunding: '8nh7rvvs6mjh',
  PaymentMethods: 'p52436prwj8n',
};

/**
 * The order is the rule itself: the search for the worst status stops at the first entry that some
 * component has, so moving a line changes results.
 */
export const COMPONENT_STATUS_IN_PRECEDENCE_ORDER: readonly FundingComponentStatus[] = [
  'major_outage',
  'partial_outage',
  'degraded_performance',
  'under_maintenance',
  'operational',
];

const SEPARATOR = ' - ';

/**
 * Where `group_id` is null or missing the component's own id is compared, so the entry of a listed
 * group passes too.
 */
export const isFundingComponent = ({ id, group_id }: StatusComponent) =>
  Object.values(ComponentGroupIdMap).includes(group_id ?? id);

/** A component that names no network stands for all of them. */
export function matchesMethodNetwork({
  component,
  networkName,
}: {
  component: StatusComponent;
  networkName?: string;
}) {
  // "Tether (USDT) - Tron" is cut at the last separator and gives "Tron", which must equal the
  // method's network exactly, case included.
  const at = component.name.lastIndexOf(SEPARATOR);
  if (at === -1) return true;
  if (!networkName) return false;
  return (
    component.name.slice(at + SEPARATOR.length) ===
    networkName.replace('Avalanche C-Chain', 'Avalanche')
  );
}

interface ComponentFilter {
  component: StatusComponent;
  asset?: string;
  networkName?: string;
}

/**
 * The parentheses keep one ticker from matching inside another: "(ETH)" isn't found in "Wrapped
 * Ether (WETH)". An undefined asset or network skips its test, although `matchesMethodNetwork`
 * alone would refuse a component that names a network when it is given none.
 */
export const filterFundingMethods = ({ component, asset, networkName }: ComponentFilter) =>
  isFundingComponent(component) &&
  (asset === undefined || component.name.toUpperCase().includes(`(${asset.toUpperCase()})`)) &&
  (networkName === undefined || matchesMethodNetwork({ component, networkName }));

/**
 * With one component under maintenance and one in partial outage this gives `partial_outage`; for
 * an empty list it gives undefined.
 */
export const getConsolidatedComponentsStatus = (components: readonly StatusComponent[]) =>
  COMPONENT_STATUS_IN_PRECEDENCE_ORDER.find((worst) =>
    components.some(({ status }) => status === worst),
  );

/**
 * The name listed for the network's id comes first, and the record's own network name serves only
 * where the id is missing or not listed.
 */
export function getNetworkStandardName(method: MethodOrModel | undefined): string | undefined {
  if (!method) return undefined;
  const id = v1Helpers.getNetworkId(getMethodModel(method));
  return (id && NETWORK_NAMES_BY_IDS[id]) || v1Helpers.getNetworkName(getNetworkInfo(method));
}

/** The status page lists a wrapped coin under its own ticker: "WBTC - Ethereum" on "Ethereum (WBTC)". */
export function getWrappedAssetFromMethod(method: FundingMethodModel): string | undefined {
  const [ticker, network] = v1Helpers.getMethodName(method).split(SEPARATOR);
  const isWrapped =
    network !== undefined &&
    network === getNetworkStandardName(method) &&
    v1Helpers.getNetworkName(getNetworkInfo(method))?.endsWith(`(${ticker})`);
  return isWrapped ? ticker : undefined;
}

/** The getter gives null for a method that nothing ails, and nothing while the page is not known. */
export function createComponentStatusGetter(ailing: readonly StatusComponent[] | undefined) {
  // Keyed by the object and not by its name, so a refetched record is worked out anew and an old
  // one can be collected along with its answer.
  const known = new WeakMap<FundingMethodModel, FundingComponentStatus | null | undefined>();
  return ({ methodModel }: { methodModel: FundingMethodModel }) => {
    // `has` is asked rather than the stored value, since null is an answer too and needn't be
    // worked out twice.
    if (ailing && !known.has(methodModel)) {
      const asset =
        getWrappedAssetFromMethod(methodModel) ?? v1Helpers.getMethodAsset(methodModel) ?? '';
      const networkName = getNetworkStandardName(methodModel);
      const own = ailing.filter((component) =>
        filterFundingMethods({ component, asset, networkName }),
      );
      known.set(methodModel, own.length > 0 ? getConsolidatedComponentsStatus(own) : null);
    }
    return known.get(methodModel);
  };
}

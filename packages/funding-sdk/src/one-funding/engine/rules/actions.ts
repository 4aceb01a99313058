/*
 * The actions that the machine's transitions name. Most turn the event and the stores into a patch
 * for `sdkStateSetter`, without waiting for it to finish. The last two instead write to the
 * machine's internals, where `runMachine` reads them to work out the way back.
 */
import type { AccountProfile } from '@frontend/zweb-internal-handlers';
import type { FundingAddressModel, FundingSDKStatePatch } from '../../../core/types';
import {
  getFundingSDKAddressUID,
  getKnownCpf,
  getSDKAsset,
  getSDKStatePatchFromEvent,
  pickByPreference,
  fundingSDKWithdrawalHelpers as plaidRTP,
  fundingSDKInstantDepositHelpers as plaidUS,
} from '../../../core/utils';
import { isAutoEvent } from '../../context/events';
import type {
  MachineArguments,
  OneFundingMachineContext,
  ResetParams,
} from '../../context/machine';
import { getCurrentMethod, NO_ASSET_SELECTIONS, NO_METHOD_SELECTIONS } from './selections';

/**
 * Without a mode or a selected asset the patch is empty. An address that names its own method also
 * selects that method.
 */
function getAddressPatch(
  { sdkPublicStoreRef, sdkPrivateStoreRef }: OneFundingMachineContext,
  address: FundingAddressModel,
): FundingSDKStatePatch {
  const { mode } = sdkPublicStoreRef.current;
  const { selectedSDKAsset, selectedSDKMethod } = sdkPrivateStoreRef.current;
  if (!mode || !selectedSDKAsset) return {};
  const methodModel = selectedSDKMethod?.models.method;
  return {
    address: getFundingSDKAddressUID({ addressModel: address, methodModel }),
    ...('method' in address && address.method ? { method: address.method } : undefined),
  };
}

type BankAccount = NonNullable<ReturnType<typeof plaidUS.getPlaidUSBankAccounts>>[number];
type AccountTest = (bankAccount: BankAccount) => boolean;

/**
 * Keeps a stored selection as long as it is still among the accounts, and replaces it once it is
 * not. With no accounts nothing is written.
 */
function selectAccountIfNotSet(
  context: OneFundingMachineContext,
  flowKey: 'PlaidUSDeposit' | 'PlaidUSWithdrawalRTP',
  accounts: BankAccount[] | undefined = [],
  preferences: AccountTest[],
): void {
  const { itemId, accountId } = context.sdkPublicStoreRef.current.flowSpecific?.[flowKey] ?? {};
  // Both ids must match, so an equal account id under another bank item does not count.
  const isSelected: AccountTest = ({ account, bankInfo }) =>
    account.account_id === accountId && bankInfo.item_id === itemId;
  // If no preference is met the first account is taken, so a non-empty list always gives a
  // candidate.
  const best = pickByPreference(accounts, preferences) ?? accounts[0];
  if (!best || accounts.some(isSelected)) return;
  const selection = { itemId: best.bankInfo.item_id, accountId: best.account.account_id };
  void context.sdkStateSetter({ flowSpecific: { [flowKey]: selection } });
}

const isAuthorized: AccountTest = ({ bankInfo }) =>
  !plaidUS.getIsPlaidUSBankReauthorizationNeeded(bankInfo);

const hasMatchingName: AccountTest = ({ account }) =>
  !plaidUS.getIsPlaidUSAccountNameMismatch(plaidUS.getAccountValidationKey(account), undefined);

const isCapable: AccountTest = ({ account }) =>
  plaidRTP.getIsPlaidRTPAccountExplicitlyCapable(account);

/** None waits for the private store, which catches up after the transition. */
export const stateActions = {
  setSDKState({ context }: MachineArguments, patch: FundingSDKStatePatch) {
    void context.sdkStateSetter(patch);
  },

  // An event's address may be a full model, while the state holds a uid. The model is blanked
  // first and the uid spread over it, so if `getAddressPatch` returns nothing the address ends up
  // undefined rather than an object.
  applyEventPatch({ context, event }: MachineArguments) {
    if (!event.data) return;
    const { address } = event.data;
    void context.sdkStateSetter(
      typeof address === 'object'
        ? { ...event.data, address: undefined, ...getAddressPatch(context, address) }
        : (event.data as FundingSDKStatePatch),
    );
  },

  forgetOtherAsset({ context, event }: MachineArguments) {
    // The event's own values come second, so they survive the clearing.
    void context.sdkStateSetter({ ...NO_ASSET_SELECTIONS, ...getSDKStatePatchFromEvent(event) });
  },

  forgetOtherMethod({ context }: MachineArguments) {
    void context.sdkStateSetter(NO_METHOD_SELECTIONS);
  },

  setSDKAssetDefaultSelections({ context, event }: MachineArguments, params?: { asset?: string }) {
    // An asset named by the transition wins over the event's, and the stored one is used only if
    // both are missing.
    const asset =
      params?.asset ??
      getSDKStatePatchFromEvent(event, true)?.asset ??
      context.sdkPublicStoreRef.current.asset;
    const defaults = getSDKAsset(context.sdkPrivateStoreRef, asset)?.defaultSelections;
    if (defaults) void context.sdkStateSetter(defaults);
  },

  selectAddressByModel({ context, event }: MachineArguments) {
    if ('addressModel' in event) {
      void context.sdkStateSetter(getAddressPatch(context, event.addressModel));
    }
  },

  selectPlaidUSAccountIfNotSet({ context }: MachineArguments) {
    const banks = plaidUS.getPlaidUSBanks(getCurrentMethod(context));
    // From strongest wish to weakest: both tests, then the name alone, then authorization alone. A
    // matching name that needs reauthorization is thus preferred to an authorized account with a
    // mismatch.
    selectAccountIfNotSet(context, 'PlaidUSDeposit', plaidUS.getPlaidUSBankAccounts(banks), [
      (each) => isAuthorized(each) && hasMatchingName(each),
      hasMatchingName,
      isAuthorized,
    ]);
  },

  selectPlaidRTPAccountIfNotSet({ context }: MachineArguments) {
    const banks = plaidRTP.getPlaidRTPBanks(getCurrentMethod(context)?.models.method);
    const accounts = plaidRTP.getPlaidRTPBankAccounts(banks);
    // Here capability ranks above authorization, and the name plays no part.
    selectAccountIfNotSet(context, 'PlaidUSWithdrawalRTP', accounts, [
      (each) => isCapable(each) && isAuthorized(each),
      isCapable,
      isAuthorized,
    ]);
  },

  /** In place of the screen that would have shown it. */
  fillInTaxId({ context }: MachineArguments) {
    const { method, inputFormValues } = context.sdkPublicStoreRef.current;
    const { data: profile } = context.sdkPrivateStoreRef.current.sdkQueries.queries.readProfile as {
      data?: AccountProfile;
    };
    const cpf = profile && getKnownCpf(profile, method);
    // The other form values are kept. Without a loaded profile `cpf` is written as undefined.
    void context.sdkStateSetter({ inputFormValues: { ...inputFormValues, cpf } });
  },

  // Only leaves a note; `follow` in `runMachine` takes it up with the next snapshot and clears it.
  resetPreviousScreens({ context }: MachineArguments, params: ResetParams) {
    context.machineInternalRefs.current.pendingReset = params;
  },

  // Leaving by BACK wipes the record, so the state counts as never passed. Any other exit notes
  // whether an automatic event caused it, which `recordWayBack` uses to drop the old entry when
  // the state is opened again.
  autoProceedingStateExit({ context, event }: MachineArguments, { key }: { key: string }) {
    const { autoProceeding } = context.machineInternalRefs.current;
    if (event.type === 'BACK') delete autoProceeding[key];
    else autoProceeding[key] = { isLastExitAuto: isAutoEvent(event) };
  },
};

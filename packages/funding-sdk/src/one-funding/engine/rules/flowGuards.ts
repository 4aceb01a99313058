/*
 * Answers the yes-or-no questions by which the funding machine picks its next state, in three
 * groups that oneFundingStateMachineSetup spreads into its `guards`. Each predicate reads the
 * stores through the refs in the context when it is called, so it sees their present content, and
 * none of them writes. The instruction guards lay the event's choice over the stored state, while
 * those that go through getCurrentMethod see only the method already stored.
 */
import type { AccountProfile } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import type { StateValue } from 'xstate';
import { FundingMode, METHOD_NAMES } from '../../../core/constants';
import type { EntrypointDescriptor } from '../../../core/types';
import {
  getEntrypointDescriptor,
  getKnownCpf,
  fundingSDKWithdrawalHelpers as plaidRTP,
  fundingSDKInstantDepositHelpers as plaidUS,
  selectPayPalAccounts,
  v1Helpers,
} from '../../../core/utils';
import { type InstructionsKind, isInstructionsAcknowledged } from '../../context/instructions';
import type { MachineArguments } from '../../context/machine';
import { getCurrentMethod, getStateWithEvent } from './selections';
import { toDotNotation, toStateId } from './stateValues';

/**
 * Takes the state with the running event's choices laid over it, so a method or network that is
 * being picked right now is the one checked, even before it reaches the store.
 */
const areInstructionsDue = (args: MachineArguments, kind: InstructionsKind) =>
  !isInstructionsAcknowledged(getStateWithEvent(args), args.context.sdkLocalStorage, kind);

export const methodGuards = {
  isMethodInstructionsNotAcknowledged: (args: MachineArguments) =>
    areInstructionsDue(args, 'methodInstructions'),

  isCryptoDepositInstructionsShouldShow: (args: MachineArguments) =>
    !!args.context.oneFundingConfigRef.current.isShowCryptoDepositInstructions &&
    areInstructionsDue(args, 'networkInstructions'),

  isMethodNeedsActivation({ context }: MachineArguments) {
    // A method that cannot be found gives false here, so activation is asked for only on the
    // strength of a record at hand.
    const record = getCurrentMethod(context)?.models.method;
    return record !== undefined && v1Helpers.isMethodNeedsActivation(record);
  },

  // The method in the public store decides; the name of the selected method in the private store
  // counts only while the public one is unset.
  isBillPayApayloMethod: ({ context }: MachineArguments) =>
    (context.sdkPublicStoreRef.current.method ??
      context.sdkPrivateStoreRef.current.selectedSDKMethod?.name) === METHOD_NAMES.BILL_PAY_APAYLO,

  doesMethodAskForAccountHolder({ context }: MachineArguments) {
    const method = getCurrentMethod(context)?.models.method;
    // With no method or no field list, the optional chain ends in undefined and `!!` turns that
    // into false.
    const fields = method && v1Helpers.getMethodFields(method);
    return !!fields?.some(({ name }) => name === 'name_on_account');
  },

  hasPayPalLinkedAccount: ({ context }: MachineArguments) =>
    !!selectPayPalAccounts(getCurrentMethod(context))?.some(({ status }) => status === 'active'),

  // The strict comparison keeps an unknown list apart from an empty one: with no list the length
  // is undefined and the guard is false, while a list of zero accounts gives true. Testing for a
  // falsy length instead would treat data that is not there as "no accounts".
  hasNoPlaidUSAccounts: ({ context }: MachineArguments) =>
    plaidUS.getPlaidUSBankAccounts(plaidUS.getPlaidUSBanks(getCurrentMethod(context)))?.length ===
    0,

  hasNoPlaidRTPLinkedAccounts: ({ context }: MachineArguments) =>
    plaidRTP.getPlaidRTPBankAccounts(plaidRTP.getPlaidRTPBanks(getCurrentMethod(context)))
      ?.length === 0,

  shouldSkipBrlCpfInput({ context }: MachineArguments) {
    const { mode, method } = context.sdkPublicStoreRef.current;
    const isDeposit = mode === FundingMode.Deposit;
    // All three must be on. The middle name depends on the mode: a deposit asks for
    // "funding_enforce_tax_id_in_deposit_flow", and any other mode, an unset one included, for the
    // withdrawal gate.
    const gates = [
      'funding_should_skip_tax_id_input_screen',
      `funding_enforce_tax_id_in_${isDeposit ? 'deposit' : 'withdrawal'}_flow`,
      'funding_use_tax_id_for_fx_methods',
    ];
    const { data: profile } = (context.sdkPrivateStoreRef.current.sdkQueries.queries.readProfile ??
      {}) as { data?: AccountProfile };
    // A missing Statsig client yields undefined for the first gate, which `every` takes as a no.
    // Only the first tax id is tested for a value, and getKnownCpf must accept the profile as
    // well, so a filled-in id of another kind does not skip the screen.
    return (
      gates.every((gate) => context.statsigClientRef.current?.checkGate(gate)) &&
      Boolean(profile?.tax_id?.[0]?.value && getKnownCpf(profile, method))
    );
  },
};

const getEligibility = ({ context }: MachineArguments) =>
  context.sdkPrivateStoreRef.current.sdkTravelRuleEligibility;

export const travelRuleGuards = {
  isTravelRuleSatoshiTestDepositConfirmed(args: MachineArguments) {
    const test = getEligibility(args)?.models.satoshiTestInfo;
    // Confirmations are nested by asset, network and address: `{ BTC: { Bitcoin: { one: true } }
    // }` confirms address "one" but says nothing about "another" on the same network.
    const confirmed = args.context.sdkLocalStorage.getItem('confirmedSatoshiTestDeposit');
    return !!test && !!confirmed?.[test.asset]?.[test.network]?.[test.deposit_address.address];
  },

  isTravelRuleEligibilityMethodSatoshiTestPendingUnexpired(args: MachineArguments) {
    const eligibility = getEligibility(args);
    const test = eligibility?.satoshiTest && eligibility.models.satoshiTestInfo;
    // A test that expires at this very millisecond no longer counts. A date that cannot be parsed
    // becomes NaN, for which the comparison is false too.
    return !!test?.expires_at && new Date(test.expires_at).getTime() > backendNow();
  },
};

type EntrypointType = EntrypointDescriptor['type'];

export const journeyGuards = {
  isEntrypoint: (
    { context, event }: MachineArguments,
    types: EntrypointType | readonly EntrypointType[],
  ) => [types].flat().some((type) => type === getEntrypointDescriptor(context, event)?.type),

  isEntrypointDepositWithConnectedBankAccount({ context }: MachineArguments) {
    const descriptor = getEntrypointDescriptor(context);
    return (
      descriptor?.type === 'depositFiatPlaidUSConnectBankAccount' &&
      descriptor.payload?.onSuccessAction === 'depositWithConnectedBankAccount'
    );
  },

  // Only undefined means "not selected"; null or an empty text would count as a selection.
  hasSelected: (
    { context }: MachineArguments,
    what: 'asset' | 'network' | 'method' | 'address' | 'inputAmount',
  ) => context.sdkPublicStoreRef.current[what] !== undefined,

  isSkipTarget: ({ event }: MachineArguments, dottedState: string) =>
    'targetState' in event && toDotNotation(event.targetState) === dottedState,

  /** A state given as text is a full id, such as "#oneFunding.notSupported". */
  isPreviousStateValue({ context }: MachineArguments, { stateValue }: { stateValue: StateValue }) {
    // The entry below the top of the stack. With fewer than two entries it is undefined, and the
    // guard is false.
    const previous = context.machineInternalRefs.current.valueStack.getStack().at(-2);
    const wanted = typeof stateValue === 'string' ? stateValue : toStateId(stateValue);
    return previous !== undefined && toStateId(previous) === wanted;
  },
};

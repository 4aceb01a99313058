/*
 * Has the customer prove ownership of a crypto address by self-attestation, a signature or a test
 * deposit. Two groups of like-named states, one inside the crypto withdrawal and one for deposits,
 * share each screen row. SUCCESS and SHOW_REGULATIONS are handled on the group, so its steps need
 * no line for them. The groups part only at "done": a withdrawal goes on to its confirmation or
 * amount, and a deposit closes.
 */
import { resetExcludingScreens } from '../rules/resetActions';
import type { EventTargets, Road, StateRow, Transitions } from './types';

const hooks = () => import('../../screens/TravelRule');

const OF_WITHDRAWAL = 'withdrawal.crypto.standard.travelRule';
const OF_DEPOSIT = 'deposit.crypto.travelRule';
/**
 * inBoth('verified') gives withdrawal.crypto.standard.travelRule.verified and
 * deposit.crypto.travelRule.verified, so short targets stay in the group where the customer is.
 */
const inBoth = (name: string) => [`${OF_WITHDRAWAL}.${name}`, `${OF_DEPOSIT}.${name}`];

/**
 * Spread into the screens of a running test. When the test expires, the customer chooses a method
 * of proof again but keeps the address type step behind them.
 */
const AWAITING_TEST_DEPOSIT: EventTargets = {
  SHOW_INSTRUCTIONS: 'satoshiTest.instructionsSheet',
  EXPIRED: {
    to: 'ownershipMethodSelection',
    actions: resetExcludingScreens('TravelRuleSatoshiTestDepositQRCodeInfo'),
  },
};

/**
 * Kept apart from the road so that "junctions" can read its keys for the reset on SUCCESS. A row
 * added here joins that reset by itself; TravelRuleAddressOwnershipVerified is added later and is
 * not part of it.
 */
const screens = {
  TravelRuleAddressTypeSelection: {
    state: inBoth('addressTypeSelection'),
    hook: async () => (await hooks()).useTravelRuleAddressTypeSelectionScreen,
    on: { NEXT: 'ownershipMethodSelection', VERIFY_BY_SELF_ATTESTATION: 'selfAttestation' },
  },
  TravelRuleOwnershipMethodSelection: {
    state: inBoth('ownershipMethodSelection'),
    hook: async () => (await hooks()).useTravelRuleOwnershipMethodSelectionScreen,
    on: {
      VERIFY_BY_SELF_ATTESTATION: 'selfAttestation',
      VERIFY_BY_SATOSHI_TEST: 'satoshiTest.instructions',
      VERIFY_BY_SIGNATURE: 'signature.instructions',
    },
  },
  TravelRuleSelfAttestation: {
    state: inBoth('selfAttestation'),
    // Needs no events of its own: a SUCCESS raised here is caught by the group and leads to
    // "verified".
    hook: async () => (await hooks()).useTravelRuleSelfAttestationScreen,
  },
  TravelRuleSatoshiTestInstructionsMainLayer: {
    state: inBoth('satoshiTest.instructions'),
    // "qrCode" resolves to satoshiTest.qrCode, a sibling of this state. Moving either out of the
    // satoshiTest path would break the short name.
    hook: async () => (await hooks()).useTravelRuleSatoshiTestInstructionsMainLayerScreen,
    on: { NEXT: 'qrCode' },
  },
  TravelRuleSatoshiTestInstructionsSecondaryLayer: {
    state: inBoth('satoshiTest.instructionsSheet'),
    hook: async () => (await hooks()).useTravelRuleSatoshiTestInstructionsSecondaryLayerScreen,
    layer: 'Secondary',
  },
  TravelRuleSatoshiTestDepositQRCodeInfo: {
    state: inBoth('satoshiTest.qrCode'),
    hook: async () => (await hooks()).useTravelRuleSatoshiTestDepositQRCodeInfoScreen,
    on: { ...AWAITING_TEST_DEPOSIT, NEXT: 'depositConfirmation' },
  },
  TravelRuleSatoshiTestDepositConfirmation: {
    state: inBoth('satoshiTest.depositConfirmation'),
    hook: async () => (await hooks()).useTravelRuleSatoshiTestDepositConfirmationScreen,
    layer: 'Secondary',
    on: { ...AWAITING_TEST_DEPOSIT, CONFIRM: 'pending' },
  },
  TravelRuleSatoshiTestDepositPending: {
    state: inBoth('satoshiTest.pending'),
    hook: async () => (await hooks()).useTravelRuleSatoshiTestDepositPendingScreen,
    isPassing: true,
    on: { ...AWAITING_TEST_DEPOSIT, SHOW_QR_CODE: 'qrCode' },
  },
  TravelRuleSignatureVerificationInstructions: {
    state: inBoth('signature.instructions'),
    hook: async () => (await hooks()).useTravelRuleSignatureVerificationInstructionsScreen,
    on: { NEXT: 'messageSigning' },
  },
  TravelRuleSignatureVerificationMessageSigning: {
    state: inBoth('signature.messageSigning'),
    hook: async () => (await hooks()).useTravelRuleSignatureVerificationMessageSigningScreen,
  },
  TravelRuleRegulations: {
    state: inBoth('regulations'),
    hook: async () => (await hooks()).useTravelRuleRegulationsScreen,
    layer: 'Secondary',
  },
} satisfies Road['screens'];

/**
 * In "start" this guard stands first together with the confirmed check and then alone. Since it
 * also holds whenever the pair does, the reverse order would send a confirmed test back to the QR
 * code instead of to "pending".
 */
const IS_TEST_RUNNING = 'isTravelRuleEligibilityMethodSatoshiTestPendingUnexpired';

/**
 * Builds the group's own events, its start and its end; only onceVerified differs between the two
 * groups. For a withdrawal with an amount, "confirmation" is looked up from travelRule.done and
 * found one level above the group, at withdrawal.crypto.standard.confirmation.
 */
const junctions = (group: string, onceVerified: Transitions): Record<string, StateRow> => ({
  [group]: {
    on: {
      SHOW_REGULATIONS: 'regulations',
      SUCCESS: { to: 'verified', actions: resetExcludingScreens(...Object.keys(screens)) },
    },
  },
  [`${group}.start`]: {
    always: [
      {
        when: [IS_TEST_RUNNING, 'isTravelRuleSatoshiTestDepositConfirmed'],
        to: 'satoshiTest.pending',
      },
      { when: IS_TEST_RUNNING, to: 'satoshiTest.qrCode' },
      'addressTypeSelection',
    ],
  },
  [`${group}.done`]: { always: onceVerified },
});

/** Proving whose address it is: between a withdrawal's amount and its confirmation, or for a held deposit. */
export const travelRule = {
  screens: {
    ...screens,
    TravelRuleAddressOwnershipVerified: {
      state: inBoth('verified'),
      // A separate step between SUCCESS and "done", so the customer sees the result before the
      // flow moves on.
      hook: async () => (await hooks()).useTravelRuleAddressOwnershipVerifiedScreen,
      isPassing: true,
      on: { NEXT: 'done' },
    },
  },
  states: {
    'withdrawal.crypto.standard.amountInput': {
      on: { TRAVEL_RULE_VERIFICATION_REQUIRED: 'travelRule.start' },
    },
    // A test deposit that was begun earlier is followed before there is an amount.
    ...junctions(OF_WITHDRAWAL, [
      { when: { type: 'hasSelected', params: 'inputAmount' }, to: 'confirmation' },
      'amountInput',
    ]),
    ...junctions(OF_DEPOSIT, 'closed'),
  },
} satisfies Road;

import { resetExcludingScreens } from '../screenRegistry/resetActions';
import type { EventTargets, Road } from './types';
import { unbuilt } from './unbuilt';

const GROUP = 'withdrawal.crypto.standard.travelRule';

const AWAITING_TEST_DEPOSIT: EventTargets = {
  SHOW_INSTRUCTIONS: 'satoshiTest.instructionsSheet',
  EXPIRED: 'ownershipMethodSelection',
};

const screens = {
  TravelRuleAddressTypeSelection: {
    state: `${GROUP}.addressTypeSelection`,
    hook: unbuilt,
    on: { NEXT: 'ownershipMethodSelection', VERIFY_BY_SELF_ATTESTATION: 'selfAttestation' },
  },
  TravelRuleOwnershipMethodSelection: {
    state: `${GROUP}.ownershipMethodSelection`,
    hook: unbuilt,
    on: {
      VERIFY_BY_SELF_ATTESTATION: 'selfAttestation',
      VERIFY_BY_SATOSHI_TEST: 'satoshiTest.instructions',
      VERIFY_BY_SIGNATURE: 'signature.instructions',
    },
  },
  TravelRuleSelfAttestation: { state: `${GROUP}.selfAttestation`, hook: unbuilt },
  TravelRuleSatoshiTestInstructionsMainLayer: {
    state: `${GROUP}.satoshiTest.instructions`,
    hook: unbuilt,
    on: { NEXT: 'qrCode' },
  },
  TravelRuleSatoshiTestInstructionsSecondaryLayer: {
    state: `${GROUP}.satoshiTest.instructionsSheet`,
    hook: unbuilt,
    layer: 'Secondary',
  },
  TravelRuleSatoshiTestDepositQRCodeInfo: {
    state: `${GROUP}.satoshiTest.qrCode`,
    hook: unbuilt,
    on: { ...AWAITING_TEST_DEPOSIT, NEXT: 'depositConfirmation' },
  },
  TravelRuleSatoshiTestDepositConfirmation: {
    state: `${GROUP}.satoshiTest.depositConfirmation`,
    hook: unbuilt,
    layer: 'Secondary',
    on: { CONFIRM: 'pending' },
  },
  TravelRuleSatoshiTestDepositPending: {
    state: `${GROUP}.satoshiTest.pending`,
    hook: unbuilt,
    isPassing: true,
    on: { ...AWAITING_TEST_DEPOSIT, SHOW_QR_CODE: 'qrCode' },
  },
  TravelRuleSignatureVerificationInstructions: {
    state: `${GROUP}.signature.instructions`,
    hook: unbuilt,
    on: { NEXT: 'messageSigning' },
  },
  TravelRuleSignatureVerificationMessageSigning: {
    state: `${GROUP}.signature.messageSigning`,
    hook: unbuilt,
  },
  TravelRuleRegulations: { state: `${GROUP}.regulations`, hook: unbuilt, layer: 'Secondary' },
} satisfies Road['screens'];

/** Proving whose address it is, between the amount and the confirmation. */
export const travelRule = {
  screens: {
    ...screens,
    TravelRuleAddressOwnershipVerified: {
      state: `${GROUP}.verified`,
      hook: unbuilt,
      isPassing: true,
      on: { NEXT: 'confirmation' },
    },
  },
  states: {
    'withdrawal.crypto.standard.amountInput': {
      on: { TRAVEL_RULE_VERIFICATION_REQUIRED: 'travelRule.start' },
    },
    [GROUP]: {
      on: {
        SHOW_REGULATIONS: 'regulations',
        SUCCESS: { to: 'verified', actions: resetExcludingScreens(...Object.keys(screens)) },
      },
    },
    [`${GROUP}.start`]: {
      always: [
        {
          when: [
            'isTravelRuleEligibilityMethodSatoshiTestPendingUnexpired',
            'isTravelRuleSatoshiTestDepositConfirmed',
          ],
          to: 'satoshiTest.pending',
        },
        {
          when: 'isTravelRuleEligibilityMethodSatoshiTestPendingUnexpired',
          to: 'satoshiTest.qrCode',
        },
        'addressTypeSelection',
      ],
    },
  },
} satisfies Road;

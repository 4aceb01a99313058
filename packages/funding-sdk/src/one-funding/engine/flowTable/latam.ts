/*
 * Builds the deposit and withdrawal roads for four currencies from two tables of steps. A method
 * enters at `start`, which shows instructions if needed, and then `begin` opens the first step.
 * Each step's screen reports NEXT to a `Done` junction, and that junction knows the following step
 * or, after the last, the amount. Screens are thereby shared between currencies and directions
 * while the order stays in the tables. After the amount, deposits show payment details and
 * withdrawals a confirmation.
 */
import { METHOD_NAMES } from '../../../core/constants';
import { RESET_ALL_PREVIOUS_SCREENS } from '../rules/resetActions';
import { ON_ARRIVAL } from './frame';
import type { Road, ScreenRow, StateRow } from './types';

const screens = () => import('../../screens/FiatLatam');

const DEPOSIT = 'deposit.fiat.latam';
const WITHDRAWAL = 'withdrawal.fiat.latam';

/** What each country asks for, in this order, before the amount. */
const DEPOSIT_STEPS = {
  brl: ['cpf'],
  mxn: ['curp'],
  ars: ['account'],
  cop: ['document', 'bank', 'phoneNumber'],
};
/**
 * The order in each list is the order of the screens. For `cop`, `documentDone` leads to `bank`,
 * `bankDone` to `bankAccount`, and `bankAccountDone` finds no next step and goes to `amountInput`.
 */
const WITHDRAWAL_STEPS = {
  brl: ['cpf', 'pixKey'],
  mxn: ['curp', 'clabe'],
  ars: ['account'],
  cop: ['document', 'bank', 'bankAccount'],
};
/**
 * Requires both tables to have all four countries. `inEach` depends on this, as it takes the
 * countries from the deposit table for withdrawals too.
 */
type Steps = Record<'brl' | 'mxn' | 'ars' | 'cop', string[]>;

/**
 * `inEach(WITHDRAWAL, 'confirmation')` gives four states, from
 * `withdrawal.fiat.latam.brl.confirmation` to the one for `cop`.
 */
const inEach = (road: string, state: string) =>
  Object.keys(DEPOSIT_STEPS).map((country) => `${road}.${country}.${state}`);

/** The screens of the steps know only that they are done: these junctions know what follows. */
const junctionsOf = (road: string, allSteps: Steps): Record<string, StateRow> =>
  Object.fromEntries(
    Object.entries(allSteps).flatMap(([country, steps]) => [
      [
        `${road}.${country}.start`,
        { always: [{ when: 'isMethodInstructionsNotAcknowledged', to: 'instructions' }, 'begin'] },
      ],
      [`${road}.${country}.begin`, { always: steps[0] }],
      ...steps.map((step, index): [string, StateRow] => [
        `${road}.${country}.${step}Done`,
        { always: steps[index + 1] ?? 'amountInput' },
      ]),
    ]),
  );

/**
 * Replaces the generated `brl.begin`, so it must be spread after `junctionsOf`. A skipped CPF goes
 * to `cpfDone`, as if the screen had been completed: a deposit then continues with the amount, a
 * withdrawal with the Pix key. `fillInTaxId` runs on that way, since no screen will ask for the
 * number.
 */
const beginWithCpf: StateRow = {
  always: [{ when: 'shouldSkipBrlCpfInput', to: 'cpfDone', actions: 'fillInTaxId' }, 'cpf'],
};

/** The row of a step's screen, in one direction. */
const stepOf =
  (road: string, allSteps: Steps) =>
  (step: string, hook: ScreenRow['hook']): ScreenRow => ({
    state: Object.entries(allSteps)
      .filter(([, steps]) => steps.includes(step))
      .map(([country]) => `${road}.${country}.${step}`),
    hook,
    on: { NEXT: `${step}Done` },
  });

/**
 * Fixes the road and its table, leaving the step and hook to fill in. `depositStep('bank', …)`
 * finds the step under `cop` alone, so its state is `deposit.fiat.latam.cop.bank` and its NEXT
 * goes to `bankDone`.
 */
const depositStep = stepOf(DEPOSIT, DEPOSIT_STEPS);
const withdrawalStep = stepOf(WITHDRAWAL, WITHDRAWAL_STEPS);

/**
 * Just the steps found in both tables belong here. One missing from a table would get an empty
 * list of states, and nothing would lead to its screen in that direction.
 */
const sharedSteps = (step: typeof depositStep) => ({
  FiatLatamBrlInputCpf: step('cpf', async () => (await screens()).useFiatLatamBrlInputCpfScreen),
  FiatLatamMxnInputCurp: step('curp', async () => (await screens()).useFiatLatamMxnInputCurpScreen),
  FiatLatamArsInputCuitAndCbu: step(
    'account',
    async () => (await screens()).useFiatLatamArsInputCuitAndCbuScreen,
  ),
  FiatLatamCopInputIdDetails: step(
    'document',
    async () => (await screens()).useFiatLatamCopInputIdDetailsScreen,
  ),
  FiatLatamCopBankSelection: step(
    'bank',
    async () => (await screens()).useFiatLatamCopBankSelectionScreen,
  ),
});

/**
 * NEXT goes to `begin`, past the check in `start`, so the instructions are not shown twice. For
 * `brl` that is still the junction that may skip the CPF.
 */
const instructions = (road: string): ScreenRow => ({
  state: inEach(road, 'instructions'),
  hook: async () => (await screens()).useFxMethodInstructionsScreen,
  isPassing: true,
  on: { NEXT: 'begin' },
});

/** Reais, pesos and the like come in and are held as dollars. */
export const latamDeposits = {
  takes: [
    {
      when: { type: 'isSDKListItemForFlow', params: 'PayAmigoPixDeposit' },
      to: `${DEPOSIT}.brl.start`,
    },
    {
      when: { type: 'isSDKListItemForFlow', params: 'PayAmigoSpeiDeposit' },
      to: `${DEPOSIT}.mxn.start`,
    },
    {
      when: { type: 'isSDKListItemForFlow', params: 'PayAmigoArObtDeposit' },
      to: `${DEPOSIT}.ars.start`,
    },
    {
      when: { type: 'isSDKListItemForFlow', params: 'PayAmigoCopDeposit' },
      to: `${DEPOSIT}.cop.start`,
    },
  ],
  screens: {
    ...sharedSteps(depositStep),
    FiatLatamCopDepositPhoneNumber: depositStep(
      'phoneNumber',
      async () => (await screens()).useFiatLatamCopDepositPhoneNumberScreen,
    ),
    FxMethodInstructions: instructions(DEPOSIT),
    FiatLatamFxMethodAmountInput: {
      state: inEach(DEPOSIT, 'amountInput'),
      // One screen for all four currencies, whose NEXT leads to the `payment` state of the same
      // country. These have a screen each, because the details to pay to differ.
      hook: async () => (await screens()).useFiatLatamFxMethodAmountInputScreen,
      on: { NEXT: 'payment' },
    },
    FiatLatamBrlDepositPixKeyQRCode: {
      state: `${DEPOSIT}.brl.payment`,
      // Keeps to the common state name `payment`; another name would break NEXT from the shared
      // amount screen.
      hook: async () => (await screens()).useFiatLatamBrlDepositPixKeyQRCodeScreen,
      on: ON_ARRIVAL,
    },
    FiatLatamMxnDepositBankDetails: {
      state: `${DEPOSIT}.mxn.payment`,
      hook: async () => (await screens()).useFiatLatamMxnDepositBankDetailsScreen,
      on: ON_ARRIVAL,
    },
    FiatLatamArsDepositBankDetails: {
      state: `${DEPOSIT}.ars.payment`,
      hook: async () => (await screens()).useFiatLatamArsDepositBankDetailsScreen,
      on: ON_ARRIVAL,
    },
    FiatLatamCopDepositBankDetails: {
      state: `${DEPOSIT}.cop.payment`,
      hook: async () => (await screens()).useFiatLatamCopDepositBankDetailsScreen,
      on: ON_ARRIVAL,
    },
  },
  states: { ...junctionsOf(DEPOSIT, DEPOSIT_STEPS), [`${DEPOSIT}.brl.begin`]: beginWithCpf },
} satisfies Road;

/** Paid from dollars, to an account that the customer names each time. */
export const latamWithdrawals = {
  takes: [
    {
      when: { type: 'isSDKListItemForFlow', params: 'PayAmigoPixWithdrawal' },
      to: `${WITHDRAWAL}.brl.start`,
    },
    {
      when: { type: 'isSDKListItemForFlow', params: 'PayAmigoSpeiWithdrawal' },
      to: `${WITHDRAWAL}.mxn.start`,
    },
    // It has no flow of its own, and the standard one knows of no conversion.
    {
      when: { type: 'isSDKListItemForMethodName', params: METHOD_NAMES.PAYAMIGO_AR_OBT },
      to: `${WITHDRAWAL}.ars.start`,
    },
    {
      when: { type: 'isSDKListItemForFlow', params: 'PayAmigoCopWithdrawal' },
      to: `${WITHDRAWAL}.cop.start`,
    },
  ],
  screens: {
    ...sharedSteps(withdrawalStep),
    FiatLatamBrlWithdrawalInputPixKey: withdrawalStep(
      'pixKey',
      async () => (await screens()).useFiatLatamBrlWithdrawalInputPixKeyScreen,
    ),
    FiatLatamMxnInputClabe: withdrawalStep(
      'clabe',
      async () => (await screens()).useFiatLatamMxnInputClabeScreen,
    ),
    FiatLatamCopBankAccountDetails: withdrawalStep(
      'bankAccount',
      async () => (await screens()).useFiatLatamCopBankAccountDetailsScreen,
    ),
    FxMethodInstructions: instructions(WITHDRAWAL),
    FiatLatamFxMethodAmountInput: {
      state: inEach(WITHDRAWAL, 'amountInput'),
      // The same hook as for deposits, with other events: NEXT asks for a confirmation, and the
      // available balance can be opened.
      hook: async () => (await screens()).useFiatLatamFxMethodAmountInputScreen,
      on: { NEXT: 'confirmation', SHOW_AVAILABLE_BALANCE: 'availableBalance' },
    },
    FiatLatamFxMethodWithdrawalAvailableBalance: {
      state: inEach(WITHDRAWAL, 'availableBalance'),
      // A sheet without events of its own, opened from the amount screen of the same country.
      hook: async () => (await screens()).useFiatLatamFxMethodWithdrawalAvailableBalanceScreen,
      layer: 'Secondary',
    },
    FiatLatamFxMethodWithdrawalConfirmation: {
      state: inEach(WITHDRAWAL, 'confirmation'),
      // `withdrawal.status` is a full path outside this road. The history is cleared on the way,
      // so BACK cannot lead to a confirmation that was already submitted.
      hook: async () => (await screens()).useFiatLatamFxMethodWithdrawalConfirmationScreen,
      on: { SUCCESS: { to: 'withdrawal.status', actions: RESET_ALL_PREVIOUS_SCREENS } },
    },
  },
  states: {
    ...junctionsOf(WITHDRAWAL, WITHDRAWAL_STEPS),
    [`${WITHDRAWAL}.brl.begin`]: beginWithCpf,
  },
} satisfies Road;

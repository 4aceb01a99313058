/*
 * Brings the customer from the entry to a chosen method, in the deposit and the withdrawal branch
 * alike. "start" skips the asset list when an asset is already selected; the kind of asset then
 * picks the crypto or the fiat init state, which loads the methods and runs an ordered list of
 * guards. The first that holds opens a screen or takes the preselected method. Deposits alone can
 * detour through the auto-earn disclaimer, whose NEXT returns to "assetChosen" and so repeats the
 * loading and the guards.
 */
import type { Road, StateRow, Transition, Transitions } from './types';

const screens = () => import('../../screens/Selection');
const general = () => import('../../screens/General');

const BRANCHES = ['deposit', 'withdrawal'];
const inBothBranches = (path: string) => BRANCHES.map((branch) => `${branch}.${path}`);

/** A shorter wait keeps the screen before, rather than flash a spinner. */
const SHOW_WAIT_AFTER_MS = 250;

/**
 * The second entry has no guard, so it catches whatever is not crypto. The targets are relative:
 * from deposit.assetChosen, "crypto.init" is deposit.crypto.init.
 */
const BY_KIND_OF_ASSET: Transition[] = [
  { when: 'isSDKAssetCrypto', to: 'crypto.init' },
  { to: 'fiat.init' },
];

/**
 * Stands first in each list, since the unguarded last entry would otherwise try to take a method
 * for an asset that has none.
 */
const NO_METHODS: Transition = { when: 'isSDKAssetWithNoMethods', to: 'notSupported' };
/**
 * Has no target, so the transition runs its action and leaves the machine in its state.
 */
const TAKE_PRESELECTED: Transition = { actions: 'selectPreselectedMethod' };
const HAS_METHOD: Transition = {
  when: { type: 'hasSelected', params: 'method' },
  ...TAKE_PRESELECTED,
};

/**
 * The order decides. Take an asset with two networks, one of them selected and offering two
 * methods: the selected-network guard holds and asks for the method. Were the multiple-networks
 * guard ahead of it, the customer would be asked for the network again.
 */
const CRYPTO_CHOICES: Transition[] = [
  HAS_METHOD,
  { when: 'isSDKAssetCryptoWithOneNetworkMultipleMethods', to: 'crypto.methodSelection' },
  { when: 'isSelectedNetworkWithMultipleMethods', to: 'crypto.methodSelection' },
  { when: 'isSDKAssetCryptoWithMultipleNetworks', to: 'crypto.networkSelection' },
  { when: 'isSDKAssetCryptoWithOnlyOneNetwork', ...TAKE_PRESELECTED },
  { when: 'isSDKAssetWithMultipleMethods', to: 'crypto.methodSelection' },
  TAKE_PRESELECTED,
];

/**
 * Eligibility for a recommendation is asked before the plain count of methods, so an asset to
 * which both apply gets fiat.methodSelection.
 */
const FIAT_CHOICES: Transition[] = [
  HAS_METHOD,
  {
    when: 'isSDKAssetEligibleForFiatMethodSelectionWithRecommendation',
    to: 'fiat.methodSelection',
  },
  { when: 'isSDKAssetWithMultipleMethods', to: 'fiat.transferMethodSelection' },
  TAKE_PRESELECTED,
];

/**
 * The acknowledgement must be recorded before NEXT leaves the disclaimer, or this guard holds
 * again on the second pass and shows it anew.
 */
const AUTO_EARN: Transition = {
  when: 'isSDKAssetAutoEarnEnabledAndDisclaimerNotAcknowledged',
  to: 'deposit.autoEarnDisclaimer',
};

/** Waits for the asset's methods, and asks the customer only what has more than one answer. */
const decide = (path: string, onDone: Transitions): Record<string, StateRow> => ({
  [path]: { initial: 'autoTarget', invoke: { src: 'loadMethods', onDone, onError: SEND_ERROR } },
  [`${path}.autoTarget`]: { after: { [SHOW_WAIT_AFTER_MS]: 'loading' } },
});

/**
 * Declared below "decide" but read only when that function is called, in the table further down,
 * by which time it is set.
 */
const SEND_ERROR: Transition = { actions: 'sendError' };

/**
 * Sits on the branch itself, so these events work from the states within it. SELECT_ASSET copies
 * both transitions in order to add the same actions to each.
 */
const branchEvents: StateRow = {
  on: {
    LIST_ASSETS: 'assetSelection',
    LIST_NETWORKS: 'crypto.networkSelection',
    LIST_METHODS: [
      { when: 'isSDKAssetCrypto', to: 'crypto.methodSelection' },
      'fiat.methodSelection',
    ],
    SELECT_ASSET: BY_KIND_OF_ASSET.map((transition) => ({
      ...transition,
      actions: ['forgetOtherAsset', 'setSDKAssetDefaultSelections'] as const,
    })),
  },
};

const start: StateRow = {
  always: [{ when: { type: 'hasSelected', params: 'asset' }, to: 'assetChosen' }, 'assetSelection'],
};

/** From the entry to one method, the same in both directions. */
export const selection = {
  takes: BRANCHES.flatMap((branch) => [
    {
      when: { type: 'isSDKListItemOfType', params: 'ManualTransferMethods' },
      to: `${branch}.fiat.transferMethodSelection`,
    },
    {
      when: [
        { type: 'isSDKListItemOfType', params: 'CryptoNetworkWithMultipleMethods' },
        'isSDKListItemForCryptoNetworkWithStandardFlow',
      ],
      to: `${branch}.crypto.methodSelection`,
    },
  ]),
  screens: {
    AssetSelection: {
      state: inBothBranches('assetSelection'),
      hook: async () => (await screens()).useAssetSelectionScreen,
    },
    CryptoNetworkSelection: {
      state: inBothBranches('crypto.networkSelection'),
      hook: async () => (await screens()).useCryptoNetworkSelectionScreen,
    },
    CryptoMethodSelection: {
      state: inBothBranches('crypto.methodSelection'),
      hook: async () => (await screens()).useCryptoMethodSelectionScreen,
    },
    FiatMethodSelection: {
      state: inBothBranches('fiat.methodSelection'),
      hook: async () => (await screens()).useFiatMethodSelectionScreen,
    },
    FiatTransferMethodSelection: {
      state: inBothBranches('fiat.transferMethodSelection'),
      hook: async () => (await screens()).useFiatTransferMethodSelectionScreen,
    },
    MethodsLoading: {
      state: [...inBothBranches('crypto.init.loading'), ...inBothBranches('fiat.init.loading')],
      // Shown only if the methods take longer than the delay. The request belongs to the parent
      // init state, so moving from "autoTarget" to "loading" does not restart it.
      hook: async () => (await general()).useLoadingScreen,
      isPassing: true,
    },
    AutoEarnAssetDisclaimer: {
      state: 'deposit.autoEarnDisclaimer',
      hook: async () => (await screens()).useAutoEarnAssetDisclaimerScreen,
      isPassing: true,
      on: { NEXT: 'assetChosen' },
    },
  },
  states: {
    deposit: branchEvents,
    'deposit.start': start,
    'deposit.assetChosen': { always: BY_KIND_OF_ASSET },
    ...decide('deposit.crypto.init', [NO_METHODS, AUTO_EARN, ...CRYPTO_CHOICES]),
    ...decide('deposit.fiat.init', [NO_METHODS, AUTO_EARN, ...FIAT_CHOICES]),

    withdrawal: branchEvents,
    'withdrawal.start': start,
    'withdrawal.assetChosen': { always: BY_KIND_OF_ASSET },
    ...decide('withdrawal.crypto.init', [NO_METHODS, ...CRYPTO_CHOICES]),
    ...decide('withdrawal.fiat.init', [NO_METHODS, ...FIAT_CHOICES]),
  },
} satisfies Road;

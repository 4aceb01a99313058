/*
 * Builds a run of sample transactions as plain data. Small builders turn a type, an amount and an
 * asset into one `SeedDetails`, and `inStates` copies it once per state with the matching status.
 * The copies of one kind form an inner array, which stands for a day, and the tables by topic are
 * lists of such days. `DAYS` joins the tables, and an entry's place there becomes its age. So
 * order matters: what is sold, converted or repaid is listed after the entry that brought it in.
 */
import type { ConsolidatedTransactionCore } from '@frontend/zweb-internal-handlers';
import type { EntryType, Status } from '../features/portfolio/entries';
import {
  at,
  cryptoDeposit,
  deposit,
  dividend,
  earnReward,
  hashOf,
  loan,
  loanRepayment,
  onChain,
  type SeedDetails,
  type SeedEvent,
  shares,
  trade,
} from './seedEvents';

/** The overall status that goes with each finer state. */
const STATUSES = {
  success: 'successful',
  settled: 'in_progress',
  pending: 'in_progress',
  pending_email_verification: 'in_progress',
  failed: 'failed',
  expired: 'failed',
  cancelled: 'failed',
} satisfies Record<string, Status>;

/**
 * Taken from the keys above, so the compiler refuses a state in the lists below that has no
 * status.
 */
type State = keyof typeof STATUSES;

/**
 * A later place is a later time on the same day, by 0.004 days or just under six minutes. With
 * `success` at the end, the completed copy is the newest of its kind.
 */
const ORDER: State[] = ['failed', 'pending', 'success'];
const DEPOSIT: State[] = ['settled', ...ORDER];
const TRANSFER: State[] = ['expired', 'cancelled', ...ORDER];
/**
 * Spreads out to six states: `pending_email_verification`, `expired`, `cancelled`, `failed`,
 * `pending`, `success`. A state added to `ORDER` reaches deposits, transfers and withdrawals too.
 */
const WITHDRAWAL: State[] = ['pending_email_verification', ...TRANSFER];

/**
 * State and status come after the spread, so they replace any that `details` already has. The
 * copies are shallow and share one `core` and one `extended`.
 */
const inStates = (states: State[], details: SeedDetails): SeedDetails[] =>
  states.map((state) => ({ ...details, state, status: STATUSES[state] }));

/**
 * For amounts inside `core`, which name their class; those in `spend` and `receive` do not.
 */
const money = (amount: string, asset = 'USD') => ({ asset, amount, class: 'currency' });
/**
 * Fills `spend` alone, so it can be spread together with `into` of the same type to make an
 * exchange: 0.08 ETH out and 1 NFT in is a purchase.
 */
const out = (type: EntryType, amount: string, asset = 'USD') => ({
  type,
  spend: { asset, amount },
});
const into = (type: EntryType, amount: string, asset = 'USD') => ({
  type,
  receive: { asset, amount },
});

const WEEKLY = { trigger_type: 'time', interval: 'week' };
const AT_TARGET = { trigger_type: 'price' };

/**
 * `type` has to follow the spread, or `trade` would leave it at `simple_order`. Only types that
 * end in `_with_deposit` are funded by card: `recurring_simple_order_failed` gets no
 * `fundingType`.
 */
const order = (type: EntryType, core?: ConsolidatedTransactionCore): SeedDetails => ({
  ...trade('120', 'USD', 'BTC'),
  type,
  core,
  fundingType: type.endsWith('_with_deposit') ? 'creditCard' : undefined,
});

const BUNDLE = { id: 'DEFI', name: 'Open finance' };

/**
 * Later days draw on earlier ones: ETH is bought before 0.1 of it goes into BTC, and ALGO and XLM
 * arrive the day before half of each is swept (4.7 of 9.4, 7.1 of 14.2).
 */
const TRADES: SeedDetails[][] = [
  inStates(ORDER, trade('6000', 'USD', 'ETH')),
  [trade('900', 'USD', 'SOL'), trade('1.5', 'SOL', 'USD'), trade('0.1', 'ETH', 'BTC')],
  [trade('3000', 'USD', 'USDC'), trade('400', 'USD', 'ALDVx')],
  inStates(ORDER, { ...trade('200', 'USDC', 'USDT'), type: 'conversion' }),
  inStates(ORDER, order('simple_order_with_deposit')),
  inStates(ORDER, order('recurring_simple_order', { scheduled_action: WEEKLY })),
  inStates(ORDER, order('recurring_simple_order_with_deposit', { scheduled_action: WEEKLY })),
  inStates(ORDER, order('custom_simple_order', { scheduled_action: AT_TARGET })),
  inStates(ORDER, order('custom_simple_order_with_deposit', { scheduled_action: AT_TARGET })),
  inStates(
    ['failed'],
    order('recurring_simple_order_failed', {
      scheduled_action: WEEKLY,
      failure_reason: 'insufficient_funds',
    }),
  ),
  inStates(
    ['failed'],
    order('custom_simple_order_failed', {
      scheduled_action: AT_TARGET,
      failure_reason: 'market_volatility',
    }),
  ),
  inStates(ORDER, { ...out('bundle_trade', '500'), core: { bundle: BUNDLE, trade_type: 'buy' } }),
  [
    {
      ...out('bundle_trade', '60'),
      core: { bundle: BUNDLE, trade_type: 'recurring_buy', scheduled_action: WEEKLY },
    },
    { ...into('bundle_trade', '100'), core: { bundle: BUNDLE, trade_type: 'sell' } },
  ],
  [deposit('ALGO', '9.4'), deposit('XLM', '14.2')],
  inStates(ORDER, {
    type: 'dust_sweep',
    receive: { asset: 'USD' },
    swept: [
      { asset: 'ALGO', amount: '4.7' },
      { asset: 'XLM', amount: '7.1' },
    ],
  }),
  inStates(ORDER, { ...into('margin', '42.1'), core: { direction: 'long' } }),
  [{ ...out('margin', '18.35'), core: { direction: 'short' } }],
  inStates(ORDER, {
    ...into('nft_trade', '1', 'NFT'),
    ...out('nft_trade', '0.08', 'ETH'),
    core: { nft_name: 'Harbour Lights #212' },
  }),
  [
    {
      ...out('nft_trade', '1', 'NFT'),
      ...into('nft_trade', '0.11', 'ETH'),
      core: { nft_name: 'Harbour Lights #212' },
    },
  ],
];

const BROKER = {
  broker_name: 'Northgate Securities',
  broker_number: '0417',
  account_number: '58213940',
  customer_full_name: 'Robin Hale',
};

/**
 * The HTWF amounts depend on each other: 10 come in by transfer, the split makes them 20, the
 * reverse split 10 again. The dividends are paid on those 10: 0.62 a share gives 6.2 dollars, 0.05
 * a share gives 0.5 HTWF.
 */
const SHARES: SeedDetails[][] = [
  inStates(ORDER, shares('1500', 'ALDV')),
  [{ ...trade('2', 'ALDV', 'USD'), type: 'trade' }],
  [
    ...inStates(['failed', 'cancelled', 'pending'], {
      ...into('equity_acats', '5', 'MRDB'),
      core: { ...BROKER, transfer_type: { partial: { asset_count: 1 } } },
    }),
    {
      ...into('equity_acats', '10', 'HTWF'),
      state: 'settled',
      core: { ...BROKER, transfer_type: 'full' },
    },
  ],
  inStates(ORDER, {
    ...out('corporate_action', '10', 'HTWF'),
    ...into('corporate_action', '20', 'HTWF'),
    core: { action_type: 'split', split_direction: 'forward' },
  }),
  [
    {
      ...out('corporate_action', '20', 'HTWF'),
      ...into('corporate_action', '10', 'HTWF'),
      core: { action_type: 'split', split_direction: 'reverse' },
    },
    { ...into('corporate_action', '2', 'LMNO'), core: { action_type: 'spin_off' } },
  ],
  inStates(ORDER, dividend('HTWF', '0.62', { asset: 'USD', amount: '6.2' })),
  [dividend('HTWF', '0.05', { asset: 'HTWF', amount: '0.5' }), into('fpsl_reward', '0.87')],
];

const PROVIDER = {
  third_party_name: 'Meridane Bank',
  funding_reference: 'MB-2291-7740',
  hold_status: 'released',
};

/** Only what was sent has an id on its chain, and a page in the explorer. */
function withdrawalsOnChain(sent: SeedDetails): SeedDetails[] {
  // Keeps the network's name and drops the explorer link, which contains the transaction id.
  const network_info = { network: sent.extended?.network_info?.network };
  // Clears the whole `core`, not just the id, so any other field passed there is lost in the
  // unsent states. The destination address in `extended` stays.
  const unsent = { ...sent, core: undefined, extended: { ...sent.extended, network_info } };
  // The choice between the two versions differs by state, so `inStates` gets one state at a time
  // and `flatMap` joins the single results in the order of `WITHDRAWAL`.
  return WITHDRAWAL.flatMap((state) =>
    inStates([state], state === 'pending' || state === 'success' ? sent : unsent),
  );
}

/**
 * Named so that its `core` can be spread again below; a new `core` on its own would drop the
 * transaction id.
 */
const unverified = cryptoDeposit('ETH', '0.4');

/**
 * In the BTC withdrawal the fee is part of what is spent: 0.00205 leaves the account, 0.00005 of
 * it is the fee, and `onChain` gets the remaining 0.002.
 */
const FUNDING: SeedDetails[][] = [
  inStates(DEPOSIT, deposit('USD', '750')),
  inStates(DEPOSIT, cryptoDeposit('BTC', '0.02')),
  inStates(['pending'], {
    ...unverified,
    core: {
      ...unverified.core,
      address_verification_eligibility_id: 'AV-40417',
      address_verification_status: 'required',
    },
  }),
  inStates(DEPOSIT, {
    ...trade('250', 'USDT', 'USD'),
    type: 'deposit_action',
    ...onChain('USDT', '250'),
  }),
  inStates(DEPOSIT, { ...into('third_party_deposit', '300'), core: PROVIDER }),
  inStates(WITHDRAWAL, out('withdrawal', '200')),
  withdrawalsOnChain({
    type: 'withdrawal',
    spend: { asset: 'BTC', amount: '0.00205', fee: '0.00005' },
    ...onChain('BTC', '0.002'),
  }),
  withdrawalsOnChain({
    ...trade('100', 'USD', 'USDC'),
    type: 'withdrawal_action',
    ...onChain('USDC', '100'),
  }),
  inStates(WITHDRAWAL, { ...out('third_party_withdrawal', '150'), core: PROVIDER }),
];

/**
 * Shared by the three vault kinds, whose amounts add up: 1000 goes in, then 400 and 600 come out.
 * The hash is made from a fixed text, so it is the same on each run.
 */
const VAULT = {
  core: { vault_name: 'Balanced vault', vault_balance: money('1000', 'USDC') },
  extended: { strategy_id: 'vault-balanced', transaction_hash: `0x${hashOf('vault')}` },
};

const EARNING: SeedDetails[][] = [
  inStates(ORDER, out('earn_allocation', '0.25', 'ETH')),
  inStates(ORDER, into('earn_deallocation', '0.1', 'ETH')),
  [earnReward('ETH', '0.00021'), { ...into('reward', '20'), rewardType: 'referrals' }],
  inStates(ORDER, { ...out('hybrid_earn_deposit', '1000', 'USDC'), ...VAULT }),
  inStates(ORDER, { ...into('hybrid_earn_withdrawal', '400', 'USDC'), ...VAULT }),
  inStates(ORDER, { ...into('hybrid_earn_ejection', '600', 'USDC'), ...VAULT }),
];

/**
 * Gives six entries: the sent transfer in five states, then a received one without a state, in
 * which `other` is the sender instead of the recipient.
 */
function transfers(type: EntryType, amount: string, other: string, note?: string): SeedDetails[] {
  // Made from the amount, so 60 gives `PL-60`. Two paylink kinds of the same amount would share an
  // id.
  const paylink_id = type.startsWith('paylink') ? `PL-${amount}` : undefined;
  const sent = { side: 'sent', paylink_id, metadata: { recipient: other, note } };
  // `core` is added after `inStates`, because `is_cancellable` depends on the state that each copy
  // was given.
  return [
    ...inStates(TRANSFER, out(type, amount)).map((details) => ({
      ...details,
      core: { ...sent, is_cancellable: details.state === 'pending' },
    })),
    { ...into(type, amount), core: { side: 'received', metadata: { sender: other, note } } },
  ];
}

/**
 * `balances_used` repeats the 12.4 dollars that the `bixo_card` entry spends, so change both
 * together.
 */
const CARD_PAYMENT = {
  last_4_digits: '4417',
  merchant: 'Corner Bakery',
  category: 'Food and drink',
  mcc: '5462',
  city: 'Lisbon',
  country_code: 'PT',
  transaction_id: 'CRD-88213',
  transaction_source: 'contactless',
  authorization_kind: 'purchase',
  balances_used: [money('12.4')],
  liquidated_assets: [],
  acquirer_spend: money('11.45', 'EUR'),
};

const PAYMENTS: SeedDetails[][] = [
  transfers('transfer_peer_to_peer', '25', 'Ines Duarte', 'Dinner on Friday'),
  transfers('paytag_transfer', '40', '@tomasz'),
  transfers('paytag_request_transfer', '18', '@amara', 'Cinema'),
  transfers('paylink_transfer', '60', 'Jonas Berg', 'Happy birthday'),
  transfers('paylink_request_transfer', '32', 'Mei Tanaka'),
  inStates(ORDER, { ...out('bixo_card', '12.4'), core: { metadata: CARD_PAYMENT } }),
  inStates(ORDER, {
    ...out('subscription', '4.99'),
    subtype: 'vorlan_plus_monthly',
    core: { billed_amount: money('4.99') },
  }),
  [
    {
      ...out('subscription', '50', 'USDC'),
      subtype: 'vorlan_plus_annual',
      core: { billed_amount: money('49.99') },
    },
    out('futures_transfer', '100'),
    into('futures_transfer', '112.4'),
    out('prop_challenge', '99'),
  ],
  [into('fork_credit', '0.02', 'BCH')],
];

/**
 * The name `bike` ties the repayment to its loan. The repayment falls exactly one day later: 2000
 * plus the early fee of 3.34 leaves 0.48 of the 2003.82, which is one day's interest at 0.087 a
 * year.
 */
const LOANS: SeedDetails[][] = [
  [loan('2000', 60, 'bike')],
  [loanRepayment('2003.82', 'bike', '3.34')],
];

/**
 * The dollars come first, ahead of all that is bought with them. With these 53 days the first
 * entry is 52.1 days old and the last day starts 0.1 days ago, so that day has room for 25 entries
 * before one would reach the present. A day inserted here makes those before it one day older and
 * leaves those after it where they are.
 */
const DAYS = [
  [deposit('USD', '30000')],
  ...TRADES,
  ...SHARES,
  ...FUNDING,
  ...EARNING,
  ...LOANS,
  ...PAYMENTS,
];

/** Every kind of transaction in each state that it can have: one kind a day, oldest first. */
export const EVERY_KIND: SeedEvent[] = DAYS.flatMap((day, index) =>
  day.map((details, place) => at(DAYS.length - index - 0.9 - place * 0.004, details)),
);

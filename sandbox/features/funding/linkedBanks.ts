/*
 * Keeps each customer's linked banks and decides which of their accounts money may move through.
 * The first access seeds a customer's banks, and later links and removals change that same stored
 * record. Holder names are not stored but added on each read, so a situation can change them. Code
 * that moves money should ask `requireUsableAccount`, which checks the link and the name together.
 */
import type { PlaidBankAccount, PlaidBankInfo } from '@frontend/zweb-internal-handlers';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { type Caller, isIn } from './situations';

export const MAX_LINKED_BANKS = 4;

/** The stand-in for Link has no list of banks: each new link takes the first that is free. */
const INSTITUTIONS = ['Summit Bank', 'Juniper Trust', 'Prairie National', 'Lakeside Bank'];

/**
 * Used both to label accounts and to check them, so the two texts agree unless a stranger's name
 * was put in.
 */
export const holderNameOf = ({ legalName, username }: Customer) =>
  legalName ? `${legalName.first_name} ${legalName.last_name}` : username;

/**
 * The institution id uses the first word of the name, as in `ins_summit`, so names that share a
 * first word would share an id.
 */
const toBank = (id: string, name: string, accounts: PlaidBankAccount[], status = 'active') => ({
  item_id: `item-${id}`,
  institution_id: `ins_${name.split(' ')[0]?.toLowerCase()}`,
  institution_name: name,
  status,
  accounts,
});

const toAccount = (id: string, name: 'Checking' | 'Savings', account_number: string) => ({
  account_id: `bank-${id}`,
  account_name: `Plaid ${name}`,
  account_number,
  rtp_capable: name === 'Checking',
});

function seedBanks({ username }: Customer): PlaidBankInfo[] {
  // Customers not named here start without a bank. Only `demo` also gets one whose login has
  // lapsed.
  if (!['demo', 'totp', 'credit', 'device', 'dutch'].includes(username)) return [];
  const usual = toBank(username, 'Meadow Savings', [toAccount(username, 'Checking', '6021')]);
  const id = `${username}-lapsed`;
  const accounts = [toAccount(id, 'Checking', '7781')];
  const lapsed = toBank(id, 'Harbor Credit Union', accounts, 'needs_update');
  return username === 'demo' ? [usual, lapsed] : [usual];
}

const linksState = worldState(() => new Map<string, { banks: PlaidBankInfo[]; made: number }>());

function linksOf({ world, customer }: Caller) {
  const links = linksState(world).get(customer.accountId) ?? {
    banks: seedBanks(customer),
    made: 0,
  };
  // Stored at once, because callers change the returned object in place. An emptied record stays
  // stored, so removed seeds don't come back.
  linksState(world).set(customer.accountId, links);
  return links;
}

/** They pay for trades and deposits, and receive instant withdrawals. */
export const linkedBanksOf = (caller: Caller): PlaidBankInfo[] =>
  linksOf(caller).banks.map((bank, index) => {
    const isForeign = index === 0 && isIn(caller, 'foreignBankAccount');
    const full_name = isForeign ? 'Robin Stranger' : holderNameOf(caller.customer);
    // Copies the banks and accounts, which keeps the added name out of the stored record.
    return { ...bank, accounts: bank.accounts.map((account) => ({ ...account, full_name })) };
  });

export function requireRoomForBank(caller: Caller): void {
  if (linksOf(caller).banks.length >= MAX_LINKED_BANKS) throw new Refusal('Too many linked banks');
}

export function linkNewBank(caller: Caller): PlaidBankInfo {
  requireRoomForBank(caller);
  const links = linksOf(caller);
  // Only ever counts up, so an id isn't reused after its bank is removed. The first link of `demo`
  // gets `item-demo-1`, with accounts 4401 and 9101.
  links.made += 1;
  const id = `${caller.customer.username}-${links.made}`;
  const isFree = (name: string) => links.banks.every((bank) => bank.institution_name !== name);
  // At most three banks are linked at this point, so one of the four institutions is free. Raising
  // `MAX_LINKED_BANKS` calls for more names.
  const bank = toBank(id, INSTITUTIONS.find(isFree) ?? '', [
    toAccount(id, 'Checking', String(4400 + links.made)),
    toAccount(`${id}-savings`, 'Savings', String(9100 + links.made)),
  ]);
  links.banks.push(bank);
  return bank;
}

/**
 * Returns the stored bank itself, without holder names, so a change to it lasts.
 */
export function requireBank(caller: Caller, itemId: unknown): PlaidBankInfo {
  const bank = linksOf(caller).banks.find(({ item_id }) => item_id === itemId);
  if (!bank) throw new Refusal('Unknown bank account', { field: 'item_id' });
  return bank;
}

/** One that money may move through: its link holds, and it is the customer's own. */
export function requireUsableAccount(
  caller: Caller,
  named: { item_id?: unknown; account_id?: unknown },
): PlaidBankAccount {
  // Goes through `linkedBanksOf` because the name check below needs `full_name`. An unknown
  // account is refused first, then a lapsed link, then a foreign name.
  const bank = linkedBanksOf(caller).find(({ item_id }) => item_id === named.item_id);
  const account = bank?.accounts.find(({ account_id }) => account_id === named.account_id);
  if (!bank || !account) throw new Refusal('Unknown bank account', { field: 'account_id' });
  if (bank.status === 'needs_update') throw new Refusal('Bank login required');
  if (account.full_name !== holderNameOf(caller.customer)) throw new Refusal('Name mismatch');
  return account;
}

/** A bank goes with its last account. Removing twice is no error. */
export function unlinkAccount(caller: Caller, accountId: unknown): void {
  const links = linksOf(caller);
  for (const bank of links.banks)
    bank.accounts = bank.accounts.filter(({ account_id }) => account_id !== accountId);
  // Assigned on the stored record, so the removal lasts; an id that matches nothing leaves the
  // accounts as they were.
  links.banks = links.banks.filter(({ accounts }) => accounts.length > 0);
}

import { isObject } from '@frontend/guards';
import { createEventChannel } from '@frontend/hooks';
import { keychain } from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { useEffect, useSyncExternalStore } from 'react';

const logger = getLogger('remembered-accounts');

/** A name and no more: the device holds one session, so any other account takes a sign-in. */
export interface RememberedAccount {
  iiban: string;
  displayName: string;
}

interface Accounts {
  /** The latest first. Absent until the keychain has been read. */
  accounts?: RememberedAccount[];
  /** For the removal sheets, whose routes carry no parameters. */
  toRemove?: RememberedAccount;
  /** For the sign-in screen, which takes it once. */
  toSignIn?: RememberedAccount;
}

/** A keychain item should stay small. */
const MAX_ACCOUNTS = 10;

let state: Accounts = {};
let lastChange: Promise<unknown> = Promise.resolve();
const changes = createEventChannel();

function update(change: Accounts) {
  state = { ...state, ...change };
  changes.emit();
}

const isAccount = (entry: unknown): entry is RememberedAccount =>
  isObject(entry) && typeof entry.iiban === 'string' && typeof entry.displayName === 'string';

async function read(): Promise<RememberedAccount[]> {
  const stored = await keychain.getRememberedAccounts();
  try {
    return JSON.parse(stored ?? '[]').filter(isAccount);
  } catch {
    return [];
  }
}

/** One at a time, so that no change is built on a list that another is about to replace. */
function change(edit?: (accounts: RememberedAccount[]) => RememberedAccount[]): Promise<void> {
  const done = lastChange.then(async () => {
    const before = await read();
    const accounts = edit?.(before) ?? before;
    if (edit) await keychain.saveRememberedAccounts(JSON.stringify(accounts));
    update({ accounts });
  });
  // What could not be read stays absent, so that the next screen asks again.
  lastChange = done.catch((error) => logger.warn('The keychain could not be used', { error }));
  return done;
}

const without = (iiban: string) => (accounts: RememberedAccount[]) =>
  accounts.filter((account) => account.iiban !== iiban);

export const forgetAccount = (iiban: string) => change(without(iiban));
export const forgetAllAccounts = () => change(() => []);

export const chooseAccountToRemove = (toRemove: RememberedAccount) => update({ toRemove });
export const chooseAccountToSignIn = (toSignIn: RememberedAccount | undefined) =>
  update({ toSignIn });

export function useRememberedAccounts(): Accounts {
  useEffect(() => {
    if (!state.accounts) void change();
  }, []);
  return useSyncExternalStore(changes.on, () => state);
}

export function useRememberAccount({ iiban, displayName }: Partial<RememberedAccount>): void {
  useEffect(() => {
    if (!iiban || !displayName) return;
    void change((accounts) =>
      [{ iiban, displayName }, ...without(iiban)(accounts)].slice(0, MAX_ACCOUNTS),
    );
  }, [iiban, displayName]);
}

import type { PlaidBankInfo } from '@frontend/zweb-internal-handlers';

export const PLAID_US_BANK_STATUS_NEEDS_UPDATE = 'needs_update';

type Bank = Pick<PlaidBankInfo, 'item_id' | 'institution_id' | 'status'>;

export type PlaidBanksByStatus<Each> = Record<string, Each[]> &
  Record<'active' | 'needs_update', Each[]>;

const rankOf = ({ status }: Bank) => Number(status === PLAID_US_BANK_STATUS_NEEDS_UPDATE);

/** Lapsed links last. It sorts in place: hand it a copy of what is cached. */
export const sortBanksFullInfo = <Each extends Bank>(banks: Each[] | undefined) =>
  banks?.sort((one, other) => rankOf(one) - rankOf(other));

export function getPlaidBanksByStatus<Each extends Bank>(banks: readonly Each[]) {
  const byStatus: PlaidBanksByStatus<Each> = { active: [], needs_update: [] };
  for (const bank of banks) {
    const { status = 'active' } = bank;
    byStatus[status] = [...(byStatus[status] ?? []), bank];
  }
  return byStatus;
}

const findBy =
  (field: 'item_id' | 'institution_id') =>
  <Each extends Bank>(banks: PlaidBanksByStatus<Each> | undefined, id: string | undefined) =>
    banks && [...banks.active, ...banks.needs_update].find((bank) => bank[field] === id);

export const findPlaidBankByItemId = findBy('item_id');
export const findPlaidBankByInstitutionId = findBy('institution_id');

/** A logo that is known to be missing is not asked for again. */
export const getPlaidLogosToFetch = (banks: readonly Bank[], logos: Record<string, unknown>) =>
  banks.flatMap(({ institution_id: id }) =>
    id === undefined || logos[id] !== undefined ? [] : [id],
  );

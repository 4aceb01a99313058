import type { ConsolidatedTransactionDetails } from '@frontend/zweb-internal-handlers';

export type Details = ConsolidatedTransactionDetails | null | undefined;

type WithoutNulls<Fields> = { [Name in keyof Fields]?: NonNullable<Fields[Name]> };

/** A fact that the backend sent as null reads as one that it left out. */
export function withoutNulls<Fields extends object>(fields: Fields | null | undefined) {
  const present: WithoutNulls<Fields> = {};
  for (const name in fields) {
    const value = fields[name as keyof Fields];
    if (value !== null) present[name as keyof Fields] = value;
  }
  return present;
}

export const coreOf = (details: Details) => withoutNulls(details?.core);

export const extendedOf = (details: Details) => withoutNulls(details?.extended);

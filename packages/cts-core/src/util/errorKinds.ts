import type { ApiError } from '@frontend/zweb-request';

export type EntryParser<Parsed> = (entry: ApiError) => Parsed | undefined;

export class KnownError extends Error {}

/** The base of an error class that callers tell by its `name`, which is its message too. */
export const errorKind = <Name extends string>(name: Name) =>
  class extends KnownError {
    override readonly name: Name = name;

    /** The detail that the backend's entry carries. */
    readonly field: string | undefined;

    constructor(entry?: ApiError) {
      super(name);
      this.field = entry?.field ?? undefined;
    }
  };

export const parserOf =
  <Kind>(type: string, Kind: new (entry: ApiError) => Kind) =>
  (entry?: ApiError): Kind | undefined =>
    entry?.type === type ? new Kind(entry) : undefined;

/** The first parser that knows an entry wins. */
export const firstMatch =
  <Parsed extends unknown[]>(...parsers: { [Index in keyof Parsed]: EntryParser<Parsed[Index]> }) =>
  (entry: ApiError): Parsed[number] | undefined => {
    for (const parse of parsers) {
      const parsed = parse(entry);
      if (parsed) return parsed;
    }
    return undefined;
  };

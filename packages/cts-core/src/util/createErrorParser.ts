import { type ApiError, isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';

export type EntryParser<Parsed> = (entry: ApiError) => Parsed | undefined;

/** Only a failure's first entry is read, and the first parser that knows it wins. */
export const createErrorParser =
  <Parsed extends unknown[]>(...parsers: { [Index in keyof Parsed]: EntryParser<Parsed[Index]> }) =>
  (error: unknown): Parsed[number] | undefined => {
    if (!isZwebRequestErrorWithAtLeastOneError(error)) return undefined;
    for (const parse of parsers) {
      const parsed = parse(error.zwebErrors[0]);
      if (parsed) return parsed;
    }
    return undefined;
  };

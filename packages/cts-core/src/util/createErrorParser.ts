import { isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';
import { type EntryParser, firstMatch } from './errorKinds';

/** Only a failure's first entry is read, and the first parser that knows it wins. */
export const createErrorParser =
  <Parsed extends unknown[]>(...parsers: { [Index in keyof Parsed]: EntryParser<Parsed[Index]> }) =>
  (error: unknown): Parsed[number] | undefined =>
    isZwebRequestErrorWithAtLeastOneError(error)
      ? firstMatch<Parsed>(...parsers)(error.zwebErrors[0])
      : undefined;

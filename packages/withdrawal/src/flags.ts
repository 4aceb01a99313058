import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

/** By a method's name. Empty, since each method's own record and texts name its time. */
const PROCESSING_TIMES: Record<string, string> = {};
/** By locale, then by a method's name. */
const LOCALIZED_PROCESSING_TIMES: Record<string, Record<string, string>> = {};

export const createFlags = (blacklist: string[] = []) =>
  defineFlags({
    withdrawalMethodBlacklist: { defaultValue: { blacklist } },
    withdrawalProcessingTime: { defaultValue: PROCESSING_TIMES },
    withdrawalProcessingTimeLocalized: { defaultValue: LOCALIZED_PROCESSING_TIMES },
  });

declare global {
  interface DeclaredFlags extends FlagsOf<ReturnType<typeof createFlags>> {}
}

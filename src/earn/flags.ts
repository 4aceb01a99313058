/*
 * Defines the earn flags, off by default.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  enableAPYConversion: false,
  enableBtcVault: false,
  enableDefiEarnCard: false,
  showAutoEarnPill: false,
});

/**
 * Adds their names to the global flag type.
 */
declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}

/*
 * Defines the account's flags, with false as their default and true for demo. The global
 * declaration merges them into DeclaredFlags, so their types follow from the definition.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  alpacaAccountNumberEnabled: { defaultValue: false, demo: true },
  enableForceRtlLayoutSwitch: { defaultValue: false, demo: true },
  quickLanguageSwitcherEnabled: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}

/*
 * Declares the redesign flag with false and merges its type into the global flags.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({ agenticUIRedesignEnabled: false });

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}

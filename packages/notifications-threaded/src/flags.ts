/*
 * Declares the flag of the threaded view, outside the experiment by default, and adds it to the
 * global flag types.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  notificationsThreadedView: {
    defaultValue: NOT_IN_EXPERIMENT,
    alias: 'notifications-threaded-view',
  },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}

/*
 * Keeps reports in memory: messages and exceptions both end in `keep`, which passes them through
 * `processEvent` with the current user and stores what is not dropped. User and tags are shared by
 * the module and apply to reports made after they were set.
 */
import { processEvent } from '../events/processEvent';
import type { ErrorEvent, EventHint, Tags } from '../types';
import type { MonitoringClient } from './monitoringClient';

const MAX_REPORTS = 100;

const reports: ErrorEvent[] = [];
let user: ErrorEvent['user'];
let tags: Tags = {};

function keep(event: Partial<ErrorEvent>, hint: EventHint = {}): void {
  const report = processEvent({ type: undefined, ...event, user }, hint);
  if (report) reports.push(report);
  // Reports come in one at a time, so a single shift keeps the limit: the 101st pushes out the
  // oldest.
  if (reports.length > MAX_REPORTS) reports.shift();
}

/** The newest reports, in the form in which the service would get them. */
export const getLocalReports = (): readonly ErrorEvent[] => reports;

export function clearLocalReports(): void {
  // Emptied in place, because `getLocalReports` hands out this same array.
  reports.length = 0;
}

/** Stands in for the service while none is configured. */
export const localMonitoring: MonitoringClient = {
  setUser: (next) => {
    user = next;
  },
  setTags: (next) => {
    tags = { ...tags, ...next };
  },
  addBreadcrumb: () => {},
  clearBreadcrumbs: () => {},
  captureMessage: (message, context) =>
    keep({ ...context, message, tags: { ...tags, ...context.tags } }),
  captureException: (error, context) => {
    // A thrown value that is no `Error` becomes text: `'x'` is reported with the type `Error` and
    // the value `x`.
    const { name, message } = error instanceof Error ? error : new Error(String(error));
    keep(
      {
        level: 'error',
        ...context,
        tags: { ...tags, ...context.tags },
        exception: { values: [{ type: name, value: message }] },
      },
      { originalException: error },
    );
  },
};

/*
 * Sets out the calls that `monitoring` passes on, so that one client can replace another while the
 * app runs.
 */
import type { Extra, Tags } from '../types';

export interface ReportContext {
  level?: 'fatal' | 'error' | 'warning' | 'info' | 'debug';
  tags?: Tags;
  extra?: Extra;
}

export interface Breadcrumb {
  category: string;
  message: string;
  level: 'fatal' | 'error' | 'warning' | 'info' | 'debug';
}

/** What the app asks of an error-monitoring service. */
export interface MonitoringClient {
  setUser(user: { id?: string; [field: string]: unknown }): void;
  setTags(tags: Tags): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  clearBreadcrumbs(): void;
  captureMessage(message: string, context: ReportContext): void;
  /**
   * The context is required here; `monitoring.captureException` fills in an empty one when its
   * caller gives none.
   */
  captureException(error: unknown, context: ReportContext): void;
}

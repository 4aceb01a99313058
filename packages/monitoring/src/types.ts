import type { ErrorEvent, ReactNativeOptions, TransactionEvent } from '@sentry/react-native';

export type { ErrorEvent, TransactionEvent };

export type SentryOptions = ReactNativeOptions;
export type BeforeSend = NonNullable<ReactNativeOptions['beforeSend']>;
export type BeforeSendTransaction = NonNullable<ReactNativeOptions['beforeSendTransaction']>;
export type TracesSampler = NonNullable<ReactNativeOptions['tracesSampler']>;
export type EventHint = Parameters<BeforeSend>[1];

export type Tags = Record<string, string | number | boolean | null | undefined>;
export type Extra = Record<string, unknown>;

/** A step sees nothing once an earlier one has dropped the event. */
export type Step<Event> = (event: Event | null | undefined) => Event | null;

export const step =
  <Event>(run: (event: Event) => Event | null): Step<Event> =>
  (event) =>
    event ? run(event) : null;

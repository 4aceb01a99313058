import { createEventChannel } from '@frontend/hooks';
import { standInForProvider } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { localLinkService } from './localLinkService.standIn';
import { plaidSdk } from './plaidSdk';
import type {
  LinkEvent,
  LinkExit,
  LinkOpenProps,
  LinkSession,
  LinkSuccess,
  LinkTokenConfiguration,
} from './types';

const logger = getLogger('plaid-link');
const service = plaidSdk ?? localLinkService;
const events = createEventChannel<LinkEvent>();

/** Where it is false, a step that needs Link says so, or takes another way. */
export const isPlaidLinkAvailable = service !== undefined;

const UNAVAILABLE = { errorCode: 'LINK_UNAVAILABLE', errorMessage: 'Link could not be run' };

/** Link has one session at a time, and only the latest is listened to. */
let current: { session?: Promise<LinkSession>; opener?: LinkOpenProps } = {};

const report = (error: unknown) => logger.error(UNAVAILABLE.errorMessage, { error });

/** Plaid Link, step by step. Nothing throws: a failure arrives as an exit with an error. */
export const plaidLink = {
  create(configuration: LinkTokenConfiguration): void {
    const link: typeof current = {};
    current = link;
    link.session = standInForProvider(service)(configuration, {
      onSuccess: (success) => link.opener?.onSuccess(success),
      onExit: (exit) => link.opener?.onExit(exit),
      onEvent: (event) => link === current && events.emit(event),
    });
    link.session.catch(report);
  },

  submit(data: { phoneNumber: string }): void {
    current.session?.then((session) => session.submit?.(data)).catch(report);
  },

  open(opener: LinkOpenProps): void {
    const link = Object.assign(current, { opener });
    (link.session ?? Promise.reject(new Error('Link was not prepared')))
      .then((session) => session.open(opener.iOSPresentationStyle === 'FULL_SCREEN'))
      .catch((error) => {
        report(error);
        link.opener?.onExit({ error: UNAVAILABLE, metadata: {} });
      });
  },

  /** The library closes its own screens; this only ends the listening. */
  dismiss(): void {
    current.opener = undefined;
    current = {};
  },

  onEvent: events.on,
};

export type LinkOutcome =
  ({ type: 'linked' } & LinkSuccess) | ({ type: 'failed' | 'cancelled' } & LinkExit);

/** Shows Link over the app for a bank's token, and answers when it closes. Never rejects. */
export const runPlaidLink = (token: string) =>
  new Promise<LinkOutcome>((resolve) => {
    plaidLink.create({ token, noLoadingState: false });
    plaidLink.open({
      onSuccess: (success) => resolve({ type: 'linked', ...success }),
      onExit: (exit) => resolve({ type: exit.error?.errorCode ? 'failed' : 'cancelled', ...exit }),
    });
  });

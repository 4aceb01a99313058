import type { UnknownAction } from '@reduxjs/toolkit';
import { Subject } from 'rxjs';
import type { AppParamList, OpenableRoute } from '../navigation';
import type { LinkState } from './linkState';

interface DeepLink {
  /** Without its query. */
  url: string;
  /** What follows the link's first word. */
  segments: string[];
  query: URLSearchParams;
  state: LinkState;
}

export type RouteWithoutParams = {
  [Name in OpenableRoute]: undefined extends AppParamList[Name] ? Name : never;
}[OpenableRoute];

/** The link is refused while its `route` is not there. Without `open`, that is opened as it is. */
export type Destination = {
  /** The link is refused until the customer's account data has been loaded. */
  needsAccount?: boolean;
} & (
  | { route: RouteWithoutParams; open?: undefined }
  /** Gives false when it has refused the link itself. */
  | { route: OpenableRoute; open: (link: DeepLink) => unknown }
);

/** What links ask of the store, which a feature's registration must not reach. */
export const linkActions$ = new Subject<UnknownAction>();

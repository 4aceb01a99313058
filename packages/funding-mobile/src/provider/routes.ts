import type { EntrypointDescriptor, EntrypointResultPayload } from '@frontend/funding-sdk';

/** Of the root route "OneFunding", in which a flow lives. */
export interface OneFundingParams {
  entrypointDescriptor: EntrypointDescriptor;
  /** Once the flow is gone, with what a screen of it left for its starter. */
  onEnd?: (result: EntrypointResultPayload | undefined) => void;
}

/** Of each of its screens. The rest stays in the driver's history, out of the navigator's state. */
export interface OneFundingScreenParams {
  uid: string;
  /** Rises with each route that is opened. */
  order: number;
}

export const ONE_FUNDING_ROUTE = 'OneFunding';

export const ROUTE_OF_LAYER = { Main: 'OneFundingMain', Secondary: 'OneFundingSecondary' } as const;

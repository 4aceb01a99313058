import { LONGEST_LOADING_MS, type Patience } from './patience';

/** A phone hands the body over whole. */
export function hearBody(response: Response, { hear }: Patience): Response {
  hear(LONGEST_LOADING_MS);
  return response;
}

/*
 * Runs middlewares one after another, each on the input that the one before returned, and offers
 * two such chains: the full one, and one without the credentials step.
 */
import { accountIdQueryParam } from './accountIdQueryParam';
import { assetClassSegmentation } from './assetClassSegmentation';
import { omitCredentialsIfDelayed } from './omitCredentialsIfDelayed';
import type { ZwebMiddleware } from './types';

const pipe =
  (...steps: ZwebMiddleware[]): ZwebMiddleware =>
  async (input) => {
    let result = input;
    // Awaited in turn, so a step that rejects ends the chain before the later ones run.
    for (const step of steps) result = await step(result);
    return result;
  };

export const zwebHandlersMiddleware = pipe(
  assetClassSegmentation,
  accountIdQueryParam,
  omitCredentialsIfDelayed,
);

/** The chain of packages whose requests always go out with credentials. */
export const twoStepMiddleware = pipe(assetClassSegmentation, accountIdQueryParam);

export { accountIdQueryParam } from './accountIdQueryParam';
export { assetClassSegmentation, Feature } from './assetClassSegmentation';
export { omitCredentialsIfDelayed } from './omitCredentialsIfDelayed';
export * from './types';

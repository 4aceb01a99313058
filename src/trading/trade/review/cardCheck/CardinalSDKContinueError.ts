/** A card's 3-D Secure step did not complete. */
export class CardinalSDKContinueError extends Error {
  override readonly name = 'CardinalSDKContinueError';

  constructor(readonly isCancelled: boolean) {
    super('The 3-D Secure step did not complete');
  }
}

/** The service has looked at the code, and refuses it. */
export class WrongCodeError extends Error {
  override name = 'WrongCodeError';
}

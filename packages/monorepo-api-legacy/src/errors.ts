/** A refusal of the futures service; its sessions end on certain texts of `message`. */
export class FuturesApiError extends Error {
  override readonly name = 'FuturesApiError';

  constructor(
    message: string,
    readonly code: string | number | undefined,
    readonly headers = new Headers(),
  ) {
    super(message);
  }
}

/** `body` is the text that the upload was answered with: `{errors: [...]}` as JSON. */
export class UploadDocumentError extends Error {
  override readonly name = 'UploadDocumentError';

  constructor(readonly body: string) {
    super('The document was not accepted');
  }
}

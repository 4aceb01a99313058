/*
 * Sends a request through XMLHttpRequest and resolves to the response shape that the app reads
 * from fetch. Progress in either direction is reported to the caller's patience through `hear`,
 * and its signal in turn aborts the transfer. An HTTP error status still resolves, with `ok`
 * false; a failed or aborted transfer rejects.
 */
import type { Patience } from './patience';
import type { Headers, HttpResponse, TransferProgress, ZwebFetchOptions } from './types';

const toProgress = ({ loaded, total, lengthComputable }: ProgressEvent): TransferProgress => ({
  loaded,
  total: lengthComputable ? total : undefined,
});

export function xhr(
  url: string,
  options: ZwebFetchOptions & { headers: Headers },
  { signal, hear }: Patience,
): Promise<HttpResponse> {
  const { method = 'GET', headers, body, credentials, onProgress, onUploadProgress } = options;
  return new Promise((resolve, reject) => {
    const transfer = new XMLHttpRequest();
    transfer.open(method, url);
    transfer.withCredentials = credentials === 'include';
    for (const [name, value] of Object.entries(headers)) transfer.setRequestHeader(name, value);
    // `hear` is called even when the caller wants no progress, since it is what tells that the
    // transfer is still alive.
    const hearWith =
      (listener?: (progress: TransferProgress) => void) => (event: ProgressEvent) => {
        hear();
        listener?.(toProgress(event));
      };
    transfer.onprogress = hearWith(onProgress);
    transfer.upload.onprogress = hearWith(onUploadProgress);
    transfer.onload = () =>
      resolve({
        status: transfer.status,
        statusText: transfer.statusText,
        ok: transfer.status >= 200 && transfer.status < 300,
        url: transfer.responseURL || url,
        headers: { get: (name) => transfer.getResponseHeader(name) },
        text: async () => transfer.responseText,
        // Being async, it turns text that is no JSON into a rejection instead of a throw.
        json: async () => JSON.parse(transfer.responseText),
      });
    transfer.onerror = () => reject(new TypeError('The transfer failed'));
    const rejectAborted = () => reject(new Error('The transfer was aborted'));
    transfer.onabort = rejectAborted;
    signal.addEventListener('abort', () => transfer.abort());
    // A signal that is already aborted fires no more events, so the listener above would miss it
    // and the request would be sent.
    if (signal.aborted) rejectAborted();
    else transfer.send(body as XMLHttpRequestBodyInit | undefined);
  });
}

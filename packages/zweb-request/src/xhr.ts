import type { Deadline } from './deadline';
import type { Headers, HttpResponse, TransferProgress, ZwebFetchOptions } from './types';

const toProgress = ({ loaded, total, lengthComputable }: ProgressEvent): TransferProgress => ({
  loaded,
  total: lengthComputable ? total : undefined,
});

export function xhr(
  url: string,
  options: ZwebFetchOptions & { headers: Headers },
  { signal, startTimer }: Pick<Deadline, 'signal' | 'startTimer'>,
): Promise<HttpResponse> {
  const { method = 'GET', headers, body, credentials, onProgress, onUploadProgress } = options;
  return new Promise((resolve, reject) => {
    const transfer = new XMLHttpRequest();
    transfer.open(method, url);
    transfer.withCredentials = credentials === 'include';
    for (const [name, value] of Object.entries(headers)) transfer.setRequestHeader(name, value);
    if (onProgress) transfer.onprogress = (event) => onProgress(toProgress(event));
    if (onUploadProgress) {
      transfer.upload.onprogress = (event) => {
        startTimer();
        onUploadProgress(toProgress(event));
      };
    }
    transfer.onload = () =>
      resolve({
        status: transfer.status,
        statusText: transfer.statusText,
        ok: transfer.status >= 200 && transfer.status < 300,
        url: transfer.responseURL || url,
        headers: { get: (name) => transfer.getResponseHeader(name) },
        text: async () => transfer.responseText,
        json: async () => JSON.parse(transfer.responseText),
      });
    transfer.onerror = () => reject(new TypeError('The transfer failed'));
    const rejectAborted = () => reject(new Error('The transfer was aborted'));
    transfer.onabort = rejectAborted;
    signal.addEventListener('abort', () => transfer.abort());
    if (signal.aborted) rejectAborted();
    else transfer.send(body as XMLHttpRequestBodyInit | undefined);
  });
}

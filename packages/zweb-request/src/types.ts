export const HttpMethod = { Get: 'GET', Post: 'POST', Put: 'PUT', Delete: 'DELETE' } as const;
export type HttpMethod = (typeof HttpMethod)[keyof typeof HttpMethod];

export const HttpHeaderContentType = {
  Json: 'application/json',
  FormData: 'multipart/form-data',
} as const;

export type Headers = Record<string, string>;
export type Query = Record<string, unknown>;

/** What identifies one backend operation; built afresh for every call. */
export interface ZwebOperation {
  id: string;
  module: string;
  route: string;
  /** Whether the operation needs a signed-in customer. */
  security: boolean;
  routeParams?: { path: readonly { name: string }[]; query: readonly { name: string }[] };
}

export interface Csrf {
  contextId?: string;
  /** Unless false, a call in a CSRF context is not sent while no token is known. */
  preventNoAuthRequest?: boolean;
}

export interface Segmentation {
  channel: number;
  device: number;
  product: number;
  feature: number;
}

export interface ZwebCallConfig {
  basePath?: string;
  /** Origin of another host; such a call carries neither credentials nor our headers. */
  domain?: string;
  csrf?: Csrf;
  segmentation?: Partial<Segmentation>;
  errors?: { ignoredTypes?: readonly string[] };
}

export interface TransferProgress {
  loaded: number;
  total: number | undefined;
}

export interface ZwebFetchOptions {
  method?: HttpMethod;
  headers?: Headers;
  body?: unknown;
  credentials?: 'omit' | 'include' | 'same-origin';
  signal?: AbortSignal;
  /** Failed attempts of the same query before this one. */
  retryAttempt?: number;
  timeoutMs?: number;
  onProgress?: (progress: TransferProgress) => void;
  onUploadProgress?: (progress: TransferProgress) => void;
}

export interface ZwebRequestParams {
  path: string;
  query?: Query;
  config?: ZwebCallConfig;
  options?: ZwebFetchOptions;
  operation?: ZwebOperation;
}

export type ResponseParser<Data> = (response: HttpResponse) => Promise<Data>;

/** The part of the platform's response that the app reads; transfers with progress build it too. */
export interface HttpResponse {
  status: number;
  statusText: string;
  ok: boolean;
  url: string;
  headers: { get(name: string): string | null };
  body?: ReadableStream<Uint8Array> | null;
  text(): Promise<string>;
  json(): Promise<unknown>;
}

/** Travels into errors, caches and reports, so it leaves out the body and our own headers. */
export interface RequestInfo {
  path: string;
  query: Query | undefined;
  operation: ZwebOperation | undefined;
  fetch: { url: string; options: Omit<ZwebFetchOptions, 'body'> };
}

export interface ZwebResponse<Data> {
  response: HttpResponse;
  request: RequestInfo;
  data: Data;
}

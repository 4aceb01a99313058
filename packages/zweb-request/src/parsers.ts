/*
 * Turns an answer into the data of a call, or throws. The JSON parsers share `readAnswer`, which
 * has `readJson` make an object of the text and then judges the status and the error list. The
 * stream parser takes that path only for a bad status, and the custom one hands the response
 * straight to the caller's function.
 */
import { EventSourceParserStream } from 'eventsource-parser/stream';
import {
  type ApiError,
  createZwebNetworkError,
  isApiError,
  listedErrors,
  ZwebRequestError,
} from './errors';
import type { HttpResponse, RequestInfo, ResponseParser, ZwebCallConfig } from './types';

export interface Answer {
  response: HttpResponse;
  request: RequestInfo;
}

export interface LegacyBody<Result> {
  result: Result;
  errors?: ApiError[];
}

export interface ServerSentEvent {
  event?: string;
  id?: string;
  data: string;
}

/** Nothing to read is an answer only where the status says so. */
const NO_CONTENT = [204, 205];

async function readJson({ response, request }: Answer): Promise<unknown> {
  // Caught apart from the parsing below, so that a connection lost halfway counts as `network` and
  // not as a bad answer.
  const text = await response.text().catch((cause) => {
    throw createZwebNetworkError(cause, request);
  });
  // An empty text with status 200 goes on to `JSON.parse`, which throws on it.
  if (text === '' && NO_CONTENT.includes(response.status)) return undefined;
  try {
    const body: unknown = JSON.parse(text);
    // Thrown inside the `try`, so that `null` or `5` ends in the same error as broken JSON; a list
    // passes.
    if (typeof body !== 'object' || body === null) throw new TypeError('The body is a bare value');
    return body;
  } catch (cause) {
    throw new ZwebRequestError({ reason: 'answer', request, response, data: text, cause });
  }
}

/** An entry of an unknown form still tells of a failure. */
const toApiError = (entry: unknown): ApiError =>
  isApiError(entry) ? entry : { error: String(entry) };

/** A failure is a status outside 200 to 299, or errors beyond mere warnings in the body whatever the status. */
async function readAnswer(
  answer: Answer,
  { ignoredTypes = [] }: NonNullable<ZwebCallConfig['errors']> = {},
): Promise<unknown> {
  const body = await readJson(answer);
  const zwebErrors = listedErrors(body)
    .map(toApiError)
    .filter(({ type }) => !type || !ignoredTypes.includes(type));
  // An entry without a severity counts as an error. Ignored types are gone by now, so with a good
  // status they can't fail the call.
  if (!answer.response.ok || zwebErrors.some(({ severity }) => severity !== 'W')) {
    throw new ZwebRequestError({ reason: 'answer', ...answer, zwebErrors, zwebData: body });
  }
  return body;
}

export async function parseFetchResponse<Data>(
  answer: Answer,
  errors?: ZwebCallConfig['errors'],
): Promise<Data> {
  return (await readAnswer(answer, errors)) as Data;
}

export async function parseFetch2025Response<Data>(answer: Answer): Promise<Data> {
  const body = await readAnswer(answer);
  return (typeof body === 'object' && body && 'data' in body ? body.data : body) as Data;
}

/** The caller's parser alone decides what counts as a failure. */
export const parseFetchCustomResponse = <Data>(
  { response }: Answer,
  { parser }: { parser: ResponseParser<Data> },
): Promise<Data> => parser(response);

export async function parseFetchSseResponse(
  answer: Answer,
): Promise<ReadableStream<ServerSentEvent>> {
  const { response, request } = answer;
  // Never returns for a bad status: `readAnswer` throws even if the error list is empty.
  if (!response.ok) await readAnswer(answer);
  if (!response.body) throw new ZwebRequestError({ reason: 'answer', request, response });
  return response.body
    .pipeThrough(new TextDecoderStream() as ReadableWritablePair<string, Uint8Array>)
    .pipeThrough(new EventSourceParserStream());
}

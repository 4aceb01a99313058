import {
  type HttpResponse,
  type LegacyBody,
  type ResponseParser,
  ZwebRequestError,
  type ZwebRequestParams,
  zwebRequestCustom,
} from '@frontend/zweb-request';

/** The backend refuses in JSON, and not always with the status of a failure. */
const isRefusal = ({ ok, headers }: HttpResponse) =>
  !ok || headers.get('content-type')?.startsWith('application/json');

/** For answers that are files. A refusal never reaches the parser, which would save it as one. */
export async function sendCustom({
  custom,
  ...params
}: ZwebRequestParams & { custom?: { parser: ResponseParser<unknown> } }) {
  if (!custom) throw new Error(`${params.operation?.id} needs a parser`);
  const parser = (response: HttpResponse) =>
    isRefusal(response) ? response.json().catch(() => undefined) : custom.parser(response);
  const answer = await zwebRequestCustom({ ...params, custom: { parser } });
  const { request, response, data } = answer;
  if (!isRefusal(response)) return answer;
  const zwebErrors = (data as LegacyBody<unknown> | undefined)?.errors;
  throw new ZwebRequestError({ reason: 'answer', request, response, zwebErrors });
}

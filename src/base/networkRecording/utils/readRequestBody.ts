/** Only text can be stored and compared: files and forms count as empty. */
export async function readRequestBody(
  input: Parameters<typeof fetch>[0],
  options: RequestInit | undefined,
): Promise<string> {
  const body = options?.body;
  if (typeof body === 'string') return body;
  if (body instanceof URLSearchParams) return String(body);
  if (body || typeof input === 'string' || input instanceof URL) return '';
  return input.clone().text();
}

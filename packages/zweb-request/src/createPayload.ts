import { type Headers, HttpHeaderContentType } from './types';

interface Payload {
  body: unknown;
  contentType: string | undefined;
}

const isPlainObject = (value: unknown): value is Record<string, unknown> => {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  // An object of another realm (a frame, a test runner) has that realm's own root prototype.
  return prototype === null || Object.getPrototypeOf(prototype) === null;
};

const isJson = (text: string): boolean => {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
};

function objectToFormData(fields: Record<string, unknown>): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    for (const entry of Array.isArray(value) ? value : [value]) {
      if (entry === undefined || entry === null) continue;
      form.append(name, typeof entry === 'object' ? entry : String(entry));
    }
  }
  return form;
}

export function createPayload(body: unknown, headers: Headers = {}): Payload {
  const headerName = Object.keys(headers).find((name) => name.toLowerCase() === 'content-type');
  const contentType = headerName === undefined ? undefined : headers[headerName];

  if (typeof body === 'string') {
    return {
      body,
      contentType: contentType ?? (isJson(body) ? HttpHeaderContentType.Json : undefined),
    };
  }
  if (!isPlainObject(body)) return { body, contentType };
  if (contentType === HttpHeaderContentType.FormData) {
    // The platform names the type itself, with the boundary that it chose.
    return { body: objectToFormData(body), contentType: undefined };
  }
  return { body: JSON.stringify(body), contentType: contentType ?? HttpHeaderContentType.Json };
}

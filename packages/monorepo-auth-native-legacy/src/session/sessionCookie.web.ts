import { SESSION_COOKIE_NAME } from './sessionCookieName';

const attributes = () =>
  `path=/; samesite=lax${globalThis.location?.protocol === 'https:' ? '; secure' : ''}`;

export async function readSessionCookie(_url: string): Promise<string | undefined> {
  const prefix = `${SESSION_COOKIE_NAME}=`;
  const cookie = document.cookie.split('; ').find((entry) => entry.startsWith(prefix));
  return cookie?.slice(prefix.length) || undefined;
}

/** A browser has no keychain: the cookie alone outlasts the page. */
export const readUnguardedSession = readSessionCookie;

export async function writeSessionCookie(_url: string, value: string | null): Promise<void> {
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store interface is missing in Safari
  document.cookie =
    value === null
      ? `${SESSION_COOKIE_NAME}=; max-age=0; ${attributes()}`
      : `${SESSION_COOKIE_NAME}=${value}; ${attributes()}`;
}

import type { FastifyReply, FastifyRequest } from 'fastify';

export const SESSION_COOKIE_NAME = 'vorlan_session';

export const readCookie = (request: FastifyRequest, name: string): string | undefined =>
  new RegExp(`(?:^|; )${name}=([^;]+)`).exec(request.headers.cookie ?? '')?.[1];

export const readSessionCookie = (request: FastifyRequest) =>
  readCookie(request, SESSION_COOKIE_NAME);

export const setCookie = (reply: FastifyReply, name: string, value: string | null) =>
  reply.header(
    'set-cookie',
    `${name}=${value ?? ''}; Path=/; SameSite=Lax${value === null ? '; Max-Age=0' : ''}`,
  );

/** Readable by scripts: a browser build of the app has no other way to its own session id. */
export const setSessionCookie = (reply: FastifyReply, value: string | null) =>
  setCookie(reply, SESSION_COOKIE_NAME, value);

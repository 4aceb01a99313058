import type { FastifyReply, FastifyRequest } from 'fastify';

export const SESSION_COOKIE_NAME = 'vorlan_session';

export const readSessionCookie = (request: FastifyRequest): string | undefined =>
  new RegExp(`(?:^|; )${SESSION_COOKIE_NAME}=([^;]+)`).exec(request.headers.cookie ?? '')?.[1];

/** Readable by scripts: a browser build of the app has no other way to its own session id. */
export const setSessionCookie = (reply: FastifyReply, value: string | null) =>
  reply.header(
    'set-cookie',
    `${SESSION_COOKIE_NAME}=${value ?? ''}; Path=/; SameSite=Lax${value === null ? '; Max-Age=0' : ''}`,
  );

/*
 * Keeps documents in memory behind two routes: a POST creates one under the path and `documentId`,
 * and a GET reads it back by its full name. Both use one map for each world, and failures are
 * answered in a shared error shape.
 */
import type { FastifyInstance } from 'fastify';
import { defineFeature } from '../../core/feature';
import { asRecord } from '../../core/input';
import { type World, worldState } from '../../core/world';

/**
 * Keyed by the full name, from `projects/` to the document's id.
 */
const documentsState = worldState(() => new Map<string, object>());

/** The store's own limit, for a whole request. */
const BODY_LIMIT = 10 * 1024 * 1024;

const refuse = (code: number, status: string) => ({ error: { code, status, message: status } });

/** Plays the document store that keeps the recordings of test runs, at the paths of its REST interface. */
function addDocumentStore(server: FastifyInstance, world: World): void {
  server.post<{ Params: { '*': string }; Querystring: { documentId?: string } }>(
    '/v1/projects/*',
    { bodyLimit: BODY_LIMIT },
    async ({ params, query, body }, reply) => {
      // Without an id this name ends in `undefined`, but the check below answers 400 before it is
      // used.
      const name = `projects/${params['*']}/${query.documentId}`;
      const documents = documentsState(world);
      if (!query.documentId) return reply.status(400).send(refuse(400, 'INVALID_ARGUMENT'));
      // A document is never overwritten: a second POST with the same name gets 409 and the first
      // stays.
      if (documents.has(name)) return reply.status(409).send(refuse(409, 'ALREADY_EXISTS'));
      // Only `fields` is taken from the body; anything else sent is dropped.
      const document = { name, fields: asRecord(asRecord(body).fields) };
      documents.set(name, document);
      return document;
    },
  );
  server.get<{ Params: { '*': string } }>('/v1/projects/*', async ({ params }, reply) => {
    const document = documentsState(world).get(`projects/${params['*']}`);
    return document ?? reply.status(404).send(refuse(404, 'NOT_FOUND'));
  });
}

export const recordings = defineFeature({ routes: addDocumentStore });

import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { answerContentRequest, CONTENT_PATHS, EXPERIMENTS_PATH } from './index';
import { IMAGE_FOLDER } from './seeds/images';
import { shareOf } from './shareOf';

const PICTURES = ['dusk.jpg', 'lagoon.jpg', 'meadow.jpg'];

/** The content service of the public web host, with the pictures that its content names. */
export function addContentService(server: FastifyInstance): void {
  for (const path of CONTENT_PATHS) {
    server.get(path, async ({ protocol, host, url }, reply) => {
      const address = new URL(url, `${protocol}://${host}`);
      const content = answerContentRequest(address);
      if (!content) return reply.status(404).send({ errors: [{ type: 'Not found' }] });
      // Only the request tells under which address a phone or a browser reaches this machine.
      const text = JSON.stringify(content).replaceAll(IMAGE_FOLDER, `${address.origin}/content/`);
      return reply.type('application/json').send(text);
    });
  }
  // Impressions are taken and forgotten.
  server.post(EXPERIMENTS_PATH, async () => ({}));
  server.get('/content/*', async ({ url }, reply) => {
    const picture = `pictures/${PICTURES[shareOf(url) % PICTURES.length]}`;
    return reply.type('image/jpeg').send(await readFile(join(__dirname, picture)));
  });
}

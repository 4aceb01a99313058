import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { basename, extname, join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { isUnkind } from '../core/unkind';
import type { World } from '../core/world';
import { answerContentRequest, CONTENT_PATHS, EXPERIMENTS_PATH } from './index';
import { IMAGE_FOLDER } from './seeds/images';
import { shareOf } from './shareOf';
import { withNulls } from './withNulls';

const FOLDER = join(__dirname, 'pictures');
const FILES = new Set(readdirSync(FOLDER));
/** For what content names and nobody has drawn. */
const STAND_INS = ['dusk.jpg', 'lagoon.jpg', 'meadow.jpg'];
const TYPES: Record<string, string> = { '.jpg': 'image/jpeg', '.mp4': 'video/mp4' };

function chooseFile(url: string): string {
  const name = basename(url.split('?')[0] ?? '');
  return FILES.has(name) ? name : (STAND_INS[shareOf(url) % STAND_INS.length] ?? '');
}

/** The part that a player asks for: iPhones play no film from a server that can't give parts. */
function readRange(header: string | undefined, size: number) {
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(header ?? '') ?? [];
  if (first === undefined || Number(first) >= size) return undefined;
  return { start: Number(first), end: Math.min(size - 1, last ? Number(last) : size - 1) };
}

/** The content service of the public web host, with the pictures that its content names. */
export function addContentService(server: FastifyInstance, world: World): void {
  for (const path of CONTENT_PATHS) {
    server.get(path, async ({ protocol, host, url }, reply) => {
      const address = new URL(url, `${protocol}://${host}`);
      const content = answerContentRequest(address);
      if (!content) return reply.status(404).send({ errors: [{ type: 'Not found' }] });
      // Only the request tells under which address a phone or a browser reaches this machine.
      const told = isUnkind(world) ? withNulls(content) : content;
      const text = JSON.stringify(told).replaceAll(IMAGE_FOLDER, `${address.origin}/content/`);
      return reply.type('application/json').send(text);
    });
  }
  // Impressions are taken and forgotten.
  server.post(EXPERIMENTS_PATH, async () => ({}));
  server.get('/content/*', async ({ url, headers }, reply) => {
    const name = chooseFile(url);
    const file = await readFile(join(FOLDER, name));
    reply.type(TYPES[extname(name)] ?? 'image/jpeg').header('accept-ranges', 'bytes');
    const range = readRange(headers.range, file.length);
    if (!range) return reply.send(file);
    const { start, end } = range;
    return reply
      .status(206)
      .header('content-range', `bytes ${start}-${end}/${file.length}`)
      .send(file.subarray(start, end + 1));
  });
}

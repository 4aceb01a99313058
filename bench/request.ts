import { geoData } from '@frontend/zweb-internal-handlers';
import { compare, type Ratio } from './measure';

const CALLS = 50;

const repeat = async (call: () => Promise<unknown>) => {
  for (let index = 0; index < CALLS; index += 1) await call();
};

/** A call through the middleware, the headers and the parser, against the platform's own. */
export const measureRequest = async (): Promise<Ratio> => ({
  name: 'A call through the request layer against a bare fetch',
  ratio: await compare(
    () => repeat(() => geoData()),
    () =>
      repeat(async () => {
        const response = await fetch('/api/internal/meta/geo', { credentials: 'include' });
        return response.json();
      }),
  ),
  aim: 1.2,
});

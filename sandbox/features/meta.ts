import { geoData } from '@frontend/zweb-internal-handlers';
import { answer, answerRoute } from '../core/answer';
import { findIn } from '../core/input';

/** Probed to tell whether the backend can be reached. */
export const HEALTH_ROUTE = '/meta/health';

/** By country code; every other region is open. */
const RISKS: Record<string, object> = {
  IR: { code: 'red', restricted: true },
  KP: { code: 'red', restricted: true },
};

export const metaAnswers = [
  answer(geoData, () => ({ cc: 'US' })),
  answerRoute({ method: 'GET', route: HEALTH_ROUTE, security: false }, () => ({ status: 'ok' })),
  answerRoute(
    { method: 'GET', route: '/basel-risk/{region}', security: false },
    ({ path }) => findIn(RISKS, path.region) ?? { code: 'green', restricted: false },
  ),
];

import { getLogger } from '@frontend/logger';
import { findMisfit, type Shape } from './shape';

const logger = getLogger('answers');

/** Each place once: a list of a thousand entries may have the same gap in all of them. */
const reported = new Set<string>();

/**
 * The way to what makes an answer unreadable, if anything does. What it could be read without is
 * reported, by its place only: the values are the customer's.
 */
export const checkAnswer = (
  operation: string,
  shape: Shape<unknown>,
  answer: unknown,
): string | undefined =>
  findMisfit(shape, answer, (ways) => {
    const places = new Set(ways.map((way) => operation + way.replace(/\[\d+\]/g, '[]')));
    const unseen = [...places].filter((place) => !reported.has(place));
    if (unseen.length === 0) return;
    for (const place of unseen) reported.add(place);
    logger.error('An answer was read without what does not fit', { extra: { places: unseen } });
  });

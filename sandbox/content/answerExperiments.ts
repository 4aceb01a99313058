/*
 * Picks a variation of each flag for a user and returns the picks as JSON text inside the answer.
 */
import { shareOf } from './shareOf';

const FLAGS: Readonly<Record<string, readonly string[]>> = {
  demo_button: ['off', 'short', 'long'],
  home_banner_text: ['off', 'on'],
};

/** The same user always gets the same variation. */
export function answerExperiments({ experimentation_user_id: user }: Record<string, unknown>) {
  // With three variations, a share of 7 picks index 1, `short`.
  const decisions = Object.entries(FLAGS).map(([flag, variations]) => [
    flag,
    variations[shareOf(`${flag}:${user}`) % variations.length],
  ]);
  return { revision: '12', decisionsString: JSON.stringify(Object.fromEntries(decisions)) };
}

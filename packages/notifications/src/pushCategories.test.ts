/*
 * Checks three labels for each category: its context, the name with the first hyphen replaced, and
 * the tracking name with every hyphen replaced.
 */
import { getNotificationContext, getPushNotificationCategory } from './pushCategories';
import * as tracking from './tracking';

// 'constructor' would find an inherited member if the lookup used a plain object; the empty string
// and 7 take the fallback.
test.each([
  ['price-alerts', 'Trading', 'Price alerts', 'Price alerts'],
  ['funding-deposit-held', 'Funding', 'Funding deposit-held', 'Funding deposit held'],
  ['security', 'Account&Security', 'Security', 'Security'],
  ['REWARDS', 'General', 'Rewards', 'Rewards'],
  ['constructor', 'General', 'Constructor', 'Constructor'],
  ['', 'General', 'General', 'General'],
  [7, 'General', 'General', 'General'],
])('the category %p is labelled for analytics', (category, ...labels) => {
  expect([
    getNotificationContext(category),
    getPushNotificationCategory(category),
    tracking.getPushNotificationCategory(category),
  ]).toEqual(labels);
});

/*
 * Makes the customers who have already joined when a world starts, each with a code and a time of
 * joining. Enrolments are built from the result.
 */
import type { World } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { DAY_MS } from './plans';

/** With what they did, in the seeds of the accounts. Nobody signs in as one of them. */
const FRIENDS = [
  { name: 'Mila Roth', code: 'demo-invites', daysAgo: 2.3, needsVerification: true },
  { name: 'Jonas Berg', code: 'demo-invites', daysAgo: 9.4 },
  { name: 'Ada Quinn', code: 'demo-invites', daysAgo: 44.2 },
  { name: 'Remy Laurent', code: 'lucky-invites', daysAgo: 12.6 },
  { name: 'Sofia Lind', code: 'lucky-invites', daysAgo: 6.1 },
  { name: 'Noah Keller', code: 'inviter-invites', daysAgo: 52.5 },
  { name: 'Priya Nair', code: 'inviter-invites', daysAgo: 31.8 },
  { name: 'Tom Ashby', code: 'inviter-invites', daysAgo: 8.7 },
];

/**
 * Ages count back from the start of the world, so they are the same on whatever day it starts. The
 * index becomes part of the account id, which payouts use to name their draws: reordering the list
 * changes both.
 */
export const createFriends = (world: World) =>
  FRIENDS.map(({ name, code, daysAgo, needsVerification }, index) => {
    // Expects two words, as a third would be dropped.
    const [first_name = '', last_name = ''] = name.split(' ');
    // In milliseconds, while createdTime below is in seconds.
    const joinedAt = world.startedAt - Math.round(daysAgo * DAY_MS);
    const friend: Customer = {
      accountId: `AA80 PALS N84G ${String(index).padStart(4, '0')}`,
      email: `${first_name.toLowerCase()}@example.test`,
      username: `friend-${first_name.toLowerCase()}`,
      legalName: { first_name, last_name },
      country: 'US',
      province: 'Wyoming',
      city: 'Laramie',
      postalCode: '82070',
      currency: 'USD',
      secondFactors: [],
      hasApprovedDevice: true,
      hasCreditLine: false,
      needsVerification,
      createdTime: Math.floor(joinedAt / 1000),
    };
    return { code, friend, joinedAt };
  });

export const referralCodes = [
  { key: 'WELCOME', value: 'v7k2m9qa' },
  { key: 'PODCAST25', value: 'p4x8t1zc' },
];

/** Joined to the referral plans by name. This dataset wraps its inner fields as well. */
export const referrals = [
  {
    planName: 'invite-a-friend',
    product: 'consumer',
    draft: false,
    discoverabilityBanner: {
      title: { value: 'Invite a friend' },
      body: { value: 'Get $25 for each one who trades.' },
    },
  },
];

/** Joined to the referral plans by name. */
export const referralLegals = [
  {
    planName: 'invite-a-friend',
    legals: { disclaimer: { value: 'Rewards are paid in US dollars, once for each friend.' } },
  },
  {
    planName: 'fee-share',
    legals: {
      disclaimer: { value: 'Shares are paid weekly and depend on what your friends trade.' },
    },
  },
];

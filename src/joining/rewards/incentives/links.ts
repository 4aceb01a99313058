/** Whichever screen tells of it. */
export const linkToIncentive = ({ incentiveId }: { incentiveId: string }) => [
  'incentive',
  incentiveId,
];

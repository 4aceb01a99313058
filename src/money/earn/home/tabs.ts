/** Two ways to earn: by itself on what is held, or on what has been allocated. */
export const EARN_TABS = ['autoEarn', 'bondedEarn'] as const;
export type EarnTab = (typeof EARN_TABS)[number];

/** Slugs of the help centre, for `openSupportService.openArticle`. */
export const LEARN_MORE_OPT_IN_REWARDS_URL = 'opt-in-rewards';
export const LEARN_MORE_ON_AUTO_EARN_URL = 'auto-earn';
export const LEARN_MORE_ON_AUTO_EARN_CA_URL = 'auto-earn-in-canada';
export const LEARN_MORE_USDG_REWARDS = 'usdg-rewards';
export const LEARN_MORE_ON_CHAIN_URL = 'on-chain-earn';

import { checkGate } from '@frontend/statsig';
import { defineFeature, modal, screen, sheet, sheets } from '../../base/registry';

interface PanelParams {
  accountId: string;
  /** Of the market, such as "ETH/USD". */
  symbol: string;
}

/** Without the gate, no control leads here. */
const offered = { when: () => checkGate('consumer_props', { disableExposureLog: true }) };

export const routes = {
  root: {
    /** The customer's account, or what a challenge is for those who have none. */
    Props: screen({ ...offered, address: '/props' }),
    PropBuyPanel: modal<PanelParams>(offered),
    PropSellPanel: sheet<PanelParams>(offered),
    PropPayoutSheet: sheet<{ accountId: string }>(offered),
    PropTrades: screen<{ accountId: string }>(offered),
    ...sheets('PropsAccountsSheet', 'PropsIntroSheet', 'PropsPlansSheet'),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: { props: { route: 'Props' } },
});

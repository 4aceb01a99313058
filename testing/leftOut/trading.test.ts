/*
 * Changes what two routes answer, through `testAnswers`, and checks that the trade screens still
 * tell the customer the right thing.
 */
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

/**
 * In the form `Jan 5, 2030`. The pattern `Next buy(?!…)` then fails if a missing next run makes
 * the review screen fall back on today.
 */
const today = new Date().toLocaleDateString('en-US', { dateStyle: 'medium' });

const usd = (amount: string) => ({ asset: 'USD', asset_class: 'currency', amount });

testAnswers({
  'an active plan that tells no next run keeps its day when it is changed': {
    route: 'GET /scheduled-actions',
    edit: ({ result }) => {
      for (const action of result.actions) delete action.next_occurrence;
    },
    open: at('ScheduledOrders'),
    steps: [/Every two weeks/, 'Edit order', '0', 'Review order'],
    shows: new RegExp(`Next buy(?!${today})`),
  },
  'loans that lack collateral leave nothing of a balance, and no debt of it': {
    route: 'GET /portfolio/summary',
    edit: ({ result }) => {
      result.margin_summary.available_margin = '-2500';
    },
    situations: { 'demo@vorlan.test': ['marginCall'] },
    open: at('Trade', { tradeType: 'buy', contextualAsset: 'DOGE', amount: usd('50') }),
    shows: /This balance secures your loans/,
  },
});

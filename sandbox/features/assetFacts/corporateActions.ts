/*
 * Answers with the corporate actions that lie ahead of one equity. The rare kinds, a dividend and
 * an earnings call are put into one list where they apply, and the place in that list sets the
 * date. Dates count from the start of the world, not from the request.
 */
import { type CorporateActionEvent, getCorporateActions } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { findIn } from '../../core/input';
import { DIVIDENDS, requireEquity } from './fundamentals';
import { isAnnounced } from './situations';

const DAY_S = 86_400;

type Announcement = Omit<CorporateActionEvent, 'id' | 'date'>;

const EARNINGS_CALL = { type: 'calendar', subtype: 'earning', announceType: 'conference-call' };

const RARE: Announcement[] = [
  { type: 'stock-split', adjustmentValue: '4' },
  { type: 'reference-change', subtype: 'symbol', newSymbol: 'QNTR' },
  { type: 'spinoff', newSymbol: 'QLAB' },
  { type: 'merger-acquisition', cash: '12.50', currencyCode: 'USD', shares: '0.4' },
];

export const corporateActionsAnswer = answer(getCorporateActions, ({ world, query }) => {
  const { asset, subclass } = requireEquity(query.symbol).base;
  // A sum for the whole year, of which one event pays a quarter: 3.40 becomes 0.85.
  const dividend = findIn(DIVIDENDS, asset);
  const announcements: Announcement[] = [
    ...(asset === 'QTRA' && isAnnounced(world, 'corporateActions') ? RARE : []),
    ...(dividend
      ? [{ type: 'dividend', cash: Decimal.div(dividend, 4).toFixed(), currencyCode: 'USD' }]
      : []),
    ...(subclass === 'stock' ? [EARNINGS_CALL] : []),
  ];
  // The events fall 9, 23, 37 and so on days after the day of the start. The id is made of asset
  // and type, so it is unique only while no type occurs twice.
  const events = announcements.map((announcement, index) => ({
    ...announcement,
    id: `${asset}-${announcement.type}`,
    // Midnight in UTC: a day, and no moment.
    date: (Math.floor(world.startedAt / 1000 / DAY_S) + 9 + index * 14) * DAY_S,
  }));
  return { events };
});

import { type Drawing, filled, merge, outlined, place, resize } from './drawing';

const CIRCLE = 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0';
const FRAME = 'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2z';
const SHIELD = outlined('shield').outline;
const HEXAGON = outlined('hexagon').outline;
const PLUS_IN_CORNER = 'M16 19h6M19 16v6';
const WALLET = 'M21 10v-2a3 3 0 0 0-3-3h-12a3 3 0 0 0-3 3v8a3 3 0 0 0 3 3';
const SMALL_CIRCLE_IN_CORNER = 'M14 17.5a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0';
const SMALL_DISC_IN_CORNER = 'M13 17.5a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0z';

/** A framed area divided by lines. */
const panes = (lines: string): Drawing => ({ outline: FRAME + lines });

const bitcoinWith = (arrows: string): Drawing =>
  merge(place(outlined('currency-bitcoin'), { scale: 1, x: -4, y: 0 }), { outline: arrows });

const currencyInCircle = (name: string): Drawing => ({
  outline: CIRCLE + resize(outlined(name), 0.6).outline,
  lineWidth: 1.5,
});

const vorlanSign = 'M2.5 4.5h5.7l5.2 10.4-2.9 5.7zM15.8 4.5h5.7l-6.3 12.4-2.8-5.7z';

/** Pictures that the icon package lacks. */
export const ownDrawings = {
  asset: { outline: CIRCLE, area: 'M12 7.5l4.5 4.5l-4.5 4.5l-4.5-4.5z' },
  assetPair: { outline: `M11.8 16.8a7 7 0 1 1 5-5${SMALL_CIRCLE_IN_CORNER}` },
  assetPairFilled: {
    area: `M11 17.94a8 8 0 1 1 6.94-6.94a6.5 6.5 0 0 0-6.94 6.94z${SMALL_DISC_IN_CORNER}`,
  },
  dualAsset: { outline: 'M3 12a6 6 0 1 0 12 0a6 6 0 1 0-12 0M15 6a6 6 0 0 1 0 12' },
  equityPair: {
    outline: `M11 17h-5a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h8a3 3 0 0 1 3 3v5${SMALL_CIRCLE_IN_CORNER}`,
  },
  bitcoinDeposit: bitcoinWith('M18 7v10M15.5 14.5l2.5 2.5l2.5-2.5'),
  bitcoinWithdraw: bitcoinWith('M18 17v-10M15.5 9.5l2.5-2.5l2.5 2.5'),
  bitcoinExchange: bitcoinWith('M18 5v14M15.5 7.5l2.5-2.5l2.5 2.5M15.5 16.5l2.5 2.5l2.5-2.5'),
  broom: {
    outline: 'M20 4l-7 7M10 9l5 5M10 9c-1.5 2.5-4 3.5-7 3.5l8.5 8.5c0-3 1-5.5 3.5-7M7 16.5l2-2',
  },
  calendarClockFilled: {
    area: 'M6 4h12a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-11a3 3 0 0 1 3-3zM7.5 14a4.5 4.5 0 0 0 9 0a4.5 4.5 0 0 0-9 0z',
    outline: 'M8 3v3M16 3v3M12 12v2.2l1.3 .8',
    lineWidth: 1.75,
  },
  candlesHeikin: {
    outline:
      'M4 14h4v4h-4zM6 12v2M6 18v2M10 9.5h4v5h-4zM12 7.5v2M12 14.5v2M16 5h4v5h-4zM18 3v2M18 10v2',
  },
  candlesHollow: { outline: 'M4 8h6v8h-6zM7 4v4M7 16v4M14 6h6v8h-6zM17 3v3M17 14v5' },
  candlesVolume: {
    outline:
      'M5 6h4v5h-4zM7 3v3M7 11v2M15 4h4v5h-4zM17 2v2M17 9v2M4 21v-2M9.3 21v-4M14.7 21v-3M20 21v-5',
  },
  cardAdd: {
    outline: `M13 19h-7a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v5M3 10h18${PLUS_IN_CORNER}`,
  },
  cardFront: {
    outline:
      'M3 8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3zM7 9h3v2.5h-3zM7 15.5h4M15 15.5h2',
  },
  coinsAdd: merge(
    { outline: `M20.99 12.5a9 9 0 1 0-8.5 8.5${PLUS_IN_CORNER}` },
    place(outlined('currency-dollar'), { scale: 0.55, x: 5.4, y: 5.4 }),
  ),
  closeCircle: { outline: `${CIRCLE}M15 9l-6 6M15 15l-6-6` },
  currencyAudCircle: currencyInCircle('currency-dollar-australian'),
  currencyCadCircle: currencyInCircle('currency-dollar-canadian'),
  currencyRealCircle: currencyInCircle('currency-real'),
  currencyChfCircle: { outline: CIRCLE + resize(outlined('currency-frank'), 0.65).outline },
  equalWavy: merge(
    place(outlined('tilde'), { scale: 1, x: 0, y: -3.5 }),
    place(outlined('tilde'), { scale: 1, x: 0, y: 3.5 }),
  ),
  info: { outline: 'M12 6.5h.01M10 11h2v6.5M9.5 17.5h5' },
  holdex: { outline: `${HEXAGON}M9 8.5v7M15 8.5v7M9 12h6` },
  holdexFilled: {
    area: `${filled('hexagon').area}M8 8a1 1 0 0 1 2 0v3h4v-3a1 1 0 0 1 2 0v8a1 1 0 0 1-2 0v-3h-4v3a1 1 0 0 1-2 0z`,
  },
  holdexFilledCircle: {
    area: 'M2 12a10 10 0 0 0 20 0a10 10 0 0 0-20 0zM8 8a1 1 0 0 1 2 0v3h4v-3a1 1 0 0 1 2 0v8a1 1 0 0 1-2 0v-3h-4v3a1 1 0 0 1-2 0z',
  },
  layout: panes(''),
  layoutGrid4: panes('M12 4v16M4 12h16'),
  layoutHorizontal2: panes('M12 4v16'),
  layoutHorizontal3: panes('M9.3 4v16M14.7 4v16'),
  layoutHorizontal4: panes('M8 4v16M12 4v16M16 4v16'),
  layoutHorizontal5: panes('M4 12h16M9.3 4v8M14.7 4v8M12 12v8'),
  layoutHorizontal8: panes('M4 12h16M8 4v16M12 4v16M16 4v16'),
  layoutHorizontalStacked4: panes('M4 9.3h16M4 14.7h16M12 14.7v5.3'),
  layoutVertical2: panes('M4 12h16'),
  layoutVertical3: panes('M4 9.3h16M4 14.7h16'),
  layoutVertical4: panes('M4 8h16M4 12h16M4 16h16'),
  layoutVertical5: panes('M12 4v16M4 9.3h8M4 14.7h8M12 12h8'),
  layoutVertical8: panes('M12 4v16M4 8h16M4 12h16M4 16h16'),
  layoutVerticalStacked4: panes('M9.3 4v16M14.7 4v16M14.7 12h5.3'),
  layoutQuartersBottom4: panes('M4 14h16M9.3 14v6M14.7 14v6'),
  layoutQuartersBottom5: panes('M4 14h16M8 14v6M12 14v6M16 14v6'),
  layoutQuartersTop4: panes('M4 10h16M9.3 4v6M14.7 4v6'),
  layoutQuartersTop5: panes('M4 10h16M8 4v6M12 4v6M16 4v6'),
  layoutQuartersTop6: panes('M4 10h16M8 4v6M12 4v16M16 4v6'),
  layoutQuartersLeft4: panes('M10 4v16M4 9.3h6M4 14.7h6'),
  layoutQuartersLeft5: panes('M10 4v16M4 8h6M4 12h6M4 16h6'),
  layoutQuartersRight4: panes('M14 4v16M14 9.3h6M14 14.7h6'),
  layoutThirdsBottom3: panes('M4 14h16M12 14v6'),
  layoutThirdsTop3: panes('M4 10h16M12 4v6'),
  layoutThirdsLeft3: panes('M10 4v16M4 12h6'),
  layoutThirdsRight3: panes('M14 4v16M14 12h6'),
  layoutThirdsHorizontal6: panes('M4 12h16M9.3 4v16M14.7 4v16'),
  layoutThirdsVertical6: panes('M12 4v16M4 9.3h16M4 14.7h16'),
  lineChart: { outline: 'M3 17l5.5-6.5l4.5 4l8-9' },
  lineChartAxis: { outline: 'M4 4v14a2 2 0 0 0 2 2h14M8 15l3.5-4.5l3.5 3l5-6.5' },
  lineChartBaseline: { outline: 'M3 14l5-6l5 4.5l8-8.5M4 20h.01M9.3 20h.01M14.7 20h.01M20 20h.01' },
  rocketFilled: {
    outline: 'M7 14a6 6 0 0 0-3 6a6 6 0 0 0 6-3',
    area: 'M3.9 12a9 9 0 0 1 8.1 8.1a1 1 0 0 0 1.5 .8a7 7 0 0 0 3.5-5.4a10 10 0 0 0 4.99-8.5a4 4 0 0 0-4-4a10 10 0 0 0-8.5 5a7 7 0 0 0-5.4 3.5zM13.5 9a1.5 1.5 0 0 1 3 0a1.5 1.5 0 0 1-3 0z',
  },
  shareFilled: {
    outline: 'M12 14v-11M9 6l3-3l3 3',
    area: 'M7 8h2.5v6a2.5 2.5 0 0 0 5 0v-6h2.5a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-10a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3z',
  },
  shareNodesFilled: {
    outline: 'M8.7 10.7l6.6-3.4M8.7 13.3l6.6 3.4',
    area: 'M2 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0zM14 6a4 4 0 1 0 8 0a4 4 0 1 0-8 0zM14 18a4 4 0 1 0 8 0a4 4 0 1 0-8 0z',
  },
  shieldLevel1: { outline: `${SHIELD}M8.5 15v-1.5` },
  shieldLevel2: { outline: `${SHIELD}M8.5 15v-1.5M12 15v-4` },
  shieldLevel3: { outline: `${SHIELD}M8.5 15v-1.5M12 15v-4M15.5 15v-6.5` },
  userCrossFilled: {
    outline: 'M17 17l5 5M22 17l-5 5',
    area: 'M12 2a5 5 0 1 0 0 10a5 5 0 1 0 0-10zM10 14h5.5a2.7 2.7 0 0 0-.4 4l1.5 1.5l-2.4 2.5h-7.2a2 2 0 0 1-2-2v-1a5 5 0 0 1 5-5z',
  },
  usersFilled: {
    outline: 'M17 3.5a4 4 0 0 1 0 7M21.5 20.5v-1.5a4 4 0 0 0-3-3.85',
    area: 'M9 2a5 5 0 1 0 0 10a5 5 0 1 0 0-10zM7 14h4a5 5 0 0 1 5 5v1a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-1a5 5 0 0 1 5-5z',
  },
  vault: {
    outline: `${CIRCLE}M9 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0M12 6.5v2.5M12 15v2.5M6.5 12h2.5M15 12h2.5`,
  },
  wallet: { outline: `${WALLET}h12a3 3 0 0 0 3-3v-2M21 10h-4.5a2 2 0 0 0 0 4h4.5z` },
  walletPlus: { outline: `${WALLET}h7M21 9h-4.25a1.75 1.75 0 0 0 0 3.5h4.25z${PLUS_IN_CORNER}` },
  walletFilled: {
    area: 'M6 3h10a2 2 0 0 1 2 2v2a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-12a3 3 0 0 1 3-3zM6 5a1 1 0 0 0 0 2h10v-2zM14.5 14a1.5 1.5 0 0 0 3 0a1.5 1.5 0 0 0-3 0z',
  },
  warningDiamond: merge(outlined('square-rotated'), { outline: 'M12 8v4.5M12 16h.01' }),
  withdraw: { outline: 'M12 15v-12M8 7l4-4l4 4M3 12a9 9 0 0 0 18 0' },
  // The maker's own signs.
  vorlan: { area: vorlanSign },
  vorlanPlus: merge(place({ area: vorlanSign }, { scale: 0.82, x: -1, y: 3.4 }), {
    outline: 'M20 2v6M17 5h6',
  }),
  bixo: {
    area: 'M5 3h7.5a4.25 4.25 0 0 1 0 8.5h-7.5zM5 13h9.5a4.25 4.25 0 0 1 0 8.5h-5a4.5 4.5 0 0 1-4.5-4.5z',
  },
  ascendo: { area: 'M12 3.5l10 17h-5l-5-8.7-5 8.7h-5zM12 15.5l2.9 5h-5.8z' },
  loyaltyPoints: merge({ outline: HEXAGON }, resize(filled('star'), 0.45)),
} satisfies Record<string, Drawing>;

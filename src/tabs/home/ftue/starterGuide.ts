/*
 * Builds the translated starter guide cards for a step of first use. Card makers are bound to
 * their ids when the module loads and arranged in two orders, one for customers who still have to
 * be verified and one for those who are. A call picks the order by state and runs its makers with
 * the caller's translator and press handler.
 */
import {
  BadgeTick,
  CalendarClock,
  Coins,
  Deposit,
  FileText,
  ShieldTick,
  Withdraw,
} from '@frontend/design-system-icons';
import type { HomeFtueState } from './homeFtueState';
import type { ftueTexts } from './texts';

/** In English whatever the language: analytics know the cards by these. */
export const starterGuideNameMap = {
  'buy-crypto': 'How do I buy crypto?',
  'when-to-buy': 'When should I buy?',
  'how-to-verify': 'How do I get verified?',
  'money-safety': 'Is my money safe?',
  'money-withdrawal': 'Can I get my money out?',
  funding: 'What is funding?',
  taxes: 'What about taxes?',
};

export type StarterGuideId = keyof typeof starterGuideNameMap;

export const iconMap = {
  'buy-crypto': Coins,
  'when-to-buy': CalendarClock,
  'how-to-verify': BadgeTick,
  'money-safety': ShieldTick,
  'money-withdrawal': Withdraw,
  funding: Deposit,
  taxes: FileText,
} satisfies Record<StarterGuideId, unknown>;

interface GuideContext {
  t: (typeof ftueTexts)['t'];
  open: (id: StarterGuideId) => void;
}

/**
 * Takes the id first and the context later, so the lists below can be constants while the texts
 * are looked up at each call. Both keys are built from the id, so a new id needs a TITLE and a
 * DESCRIPTION text.
 */
const makerOf =
  (id: StarterGuideId) =>
  ({ t, open }: GuideContext) => ({
    id,
    title: t(`HOME.FTUE.STARTER_GUIDE.TITLE.${id}`),
    description: t(`HOME.FTUE.STARTER_GUIDE.DESCRIPTION.${id}`),
    onPress: () => open(id),
  });

const getHowToVerifyItem = makerOf('how-to-verify');
const getBuyCryptoItem = makerOf('buy-crypto');
const getWhenToBuyItem = makerOf('when-to-buy');
const getMoneySafetyItem = makerOf('money-safety');
const getMoneyWithdrawalItem = makerOf('money-withdrawal');
const getTaxesItem = makerOf('taxes');
const getFundingItem = makerOf('funding');

const BUYING = [getBuyCryptoItem, getWhenToBuyItem];
const MONEY = [getMoneySafetyItem, getMoneyWithdrawalItem];
const UNVERIFIED = [getHowToVerifyItem, ...BUYING, ...MONEY, getTaxesItem];
const VERIFIED = [getFundingItem, ...MONEY, ...BUYING, getTaxesItem];

const MAKERS: Partial<Record<HomeFtueState, typeof VERIFIED>> = {
  verify: UNVERIFIED,
  pending: UNVERIFIED,
  fund: VERIFIED,
  'loss-protection': VERIFIED,
};

/**
 * A state without makers, such as 'loading' or 'first-deposit-in-progress', gives an empty list.
 * 'fund' gives six cards that begin with funding.
 */
export const getCarouselItems = (state: HomeFtueState, context: GuideContext) =>
  (MAKERS[state] ?? []).map((make) => make(context));

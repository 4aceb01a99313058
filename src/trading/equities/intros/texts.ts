/*
 * Holds the English texts of the stock introductions and makes the translation hook that reads
 * them. The screens build many of the keys from the kind of stock and the number of the point,
 * such as STOCKS_INTRO.HOLDEX.POINT_2_BODY, so a search for a full key may not find its use.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Both kinds need the same set of keys: a title, a body, and a title and body for each of three
 * points. Some phrases are also matched word for word by the deep link tests, curly apostrophes
 * included.
 */
export const { useTranslation } = defineTexts({
  'STOCKS_INTRO.ACTION.APPLY': 'Open a stock account',
  'STOCKS_INTRO.ACTION.BROWSE': 'Browse stocks',
  'STOCKS_INTRO.ACTION.PENDING': 'We’re checking your application',
  'STOCKS_INTRO.ACTION.SIGN_IN': 'Sign in',
  'STOCKS_INTRO.ACTION.TEST': 'Answer a few questions',
  'STOCKS_INTRO.EQUITIES.BODY': 'Own a part of the companies that you know, next to your crypto.',
  'STOCKS_INTRO.EQUITIES.POINT_1_BODY': 'Buy by the amount, and own a fraction of a share.',
  'STOCKS_INTRO.EQUITIES.POINT_1_TITLE': 'Start with a dollar',
  'STOCKS_INTRO.EQUITIES.POINT_2_BODY': 'No fee for buying, and dividends go to your balance.',
  'STOCKS_INTRO.EQUITIES.POINT_2_TITLE': 'Keep what you earn',
  'STOCKS_INTRO.EQUITIES.POINT_3_BODY':
    'A partner broker in the United States holds your shares. The application takes some minutes.',
  'STOCKS_INTRO.EQUITIES.POINT_3_TITLE': 'An account in your name',
  'STOCKS_INTRO.EQUITIES.TITLE': 'Stocks and ETFs',
  'STOCKS_INTRO.HOLDEX.BODY': 'Tokens that follow the price of a share, traded like any coin.',
  'STOCKS_INTRO.HOLDEX.POINT_1_BODY': 'Each token is backed by the share that it follows.',
  'STOCKS_INTRO.HOLDEX.POINT_1_TITLE': 'One token, one share',
  'STOCKS_INTRO.HOLDEX.POINT_2_BODY': 'Pay with cash or with other coins, in any small amount.',
  'STOCKS_INTRO.HOLDEX.POINT_2_TITLE': 'From your usual balance',
  'STOCKS_INTRO.HOLDEX.POINT_3_BODY':
    'You have no vote, and the price can fall as that of any share.',
  'STOCKS_INTRO.HOLDEX.POINT_3_TITLE': 'Not the share itself',
  'STOCKS_INTRO.HOLDEX.TITLE': 'Tokenized stocks',
  'STOCKS_INTRO.UNAVAILABLE': 'Stock accounts aren’t offered where you live yet.',
});

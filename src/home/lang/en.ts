export default {
  'HOME.BALANCE_ERROR.RETRY': 'Try again',
  'HOME.BALANCE_ERROR.TEXT': 'We couldn’t load your total value.',
  'HOME.MARKETS.PERIOD': 'Past 24 hours',
  'HOME.MARKETS.TITLE': 'Markets',
  'START.BODY': 'Everything you own in one place, at prices that move with the market.',
  'START.OFFLINE.BODY': 'We keep trying, and carry on as soon as it answers.',
  'START.OFFLINE.TITLE': 'Vorlan can’t be reached',
  'START.TITLE': 'Welcome to Vorlan',
};

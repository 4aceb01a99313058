/*
 * Holds the English wording for first use on Home and provides the translation hook bound to it.
 * Banners and the trade cool-off look texts up by key and fill the {{amount}} and {{time}}
 * placeholders; the starter guide and the verification banner put some keys together at run time.
 * Keys and placeholder names are therefore a contract with those callers, while the wording can
 * change freely. The starter guide's English names for analytics are kept apart from these titles,
 * so rewording a title here leaves the reported name as it was.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Searching for a whole key may find no use, as some are assembled: the starter guide appends a
 * card id to TITLE or DESCRIPTION, and the verification banner appends '_OPTIONAL' or nothing to
 * its SUBTITLE. The suffixes must match the ids letter for letter, as in 'buy-crypto'. {{time}}
 * has two meanings: in the UK title and trade button it is the time left, such as "1:02:05", but
 * in CAPTION_UK it is the clock time at which the wait ends. The 24 hours in the UK text are plain
 * wording, not taken from the countdown, and both the funding and the deposit banner show it.
 */
export const ftueTexts = defineTexts({
  'FTUE.BALANCE_BANNER_UK_24H.TEXT':
    'New customers in the UK wait 24 hours before their first trade.',
  'HOME.FTUE.DEPOSIT_PENDING_BANNER.BUTTON_TEXT': 'View deposit',
  'HOME.FTUE.DEPOSIT_PENDING_BANNER.SUBTITLE': 'You can trade with it as soon as it arrives.',
  'HOME.FTUE.DEPOSIT_PENDING_BANNER.SUBTITLE_DUE':
    'You can trade with it once your account is up to date.',
  'HOME.FTUE.DEPOSIT_PENDING_BANNER.TITLE': 'Your deposit is on its way',
  'HOME.FTUE.DEPOSIT_PENDING_BANNER.TITLE_AMOUNT': 'Your {{amount}} is on its way',
  'HOME.FTUE.FUND_BANNER.BUTTON_TEXT': 'Deposit',
  'HOME.FTUE.FUND_BANNER.CAPTION_UK': 'Trading opens at {{time}}',
  'HOME.FTUE.FUND_BANNER.SECONDARY_BUTTON_TEXT': 'Buy crypto',
  'HOME.FTUE.FUND_BANNER.SUBTITLE': 'Start with an amount that you are comfortable with.',
  'HOME.FTUE.FUND_BANNER.TITLE': 'Make your first investment',
  'HOME.FTUE.FUND_BANNER.TITLE.UK': 'You can trade in {{time}}',
  'HOME.FTUE.FUND_BANNER.TRADE_BUTTON_TEXT.UK': 'Trade in {{time}}',
  'HOME.FTUE.KEY_ACTIONS.TITLE': 'Make it yours',
  'HOME.FTUE.KEY_ACTIONS.TEXT.invite-friends': 'Earn a reward when they trade',
  'HOME.FTUE.KEY_ACTIONS.TEXT.notifications': 'Hear about big moves',
  'HOME.FTUE.KEY_ACTIONS.TEXT.price-alert': 'Know when your price is reached',
  'HOME.FTUE.KEY_ACTIONS.TEXT.trade': 'Trade to earn a spin',
  'HOME.FTUE.KEY_ACTIONS.TEXT.watchlist': 'Follow the prices that matter to you',
  'HOME.FTUE.KEY_ACTIONS.TITLE.invite-friends': 'Invite friends',
  'HOME.FTUE.KEY_ACTIONS.TITLE.notifications': 'Get market updates',
  'HOME.FTUE.KEY_ACTIONS.TITLE.price-alert': 'Set a price alert',
  'HOME.FTUE.KEY_ACTIONS.TITLE.trade': 'Spin to win',
  'HOME.FTUE.KEY_ACTIONS.TITLE.watchlist': 'Build a watchlist',
  'HOME.FTUE.LOSS_PROTECTION_BANNER.BUTTON.BUY_WITH': 'Buy with protection',
  'HOME.FTUE.LOSS_PROTECTION_BANNER.DESCRIPTION':
    'If the price falls, we pay back your loss up to a limit. If it rises, the gain is yours.',
  'HOME.FTUE.LOSS_PROTECTION_BANNER.TITLE': 'Your first {{amount}} is protected',
  'HOME.FTUE.PENDING_BANNER.SUBTITLE': 'There’s nothing more for you to do right now.',
  'HOME.FTUE.PENDING_BANNER.TITLE': 'We’re checking your details',
  'HOME.FTUE.STARTER_GUIDE.HEADING': 'New to this?',
  'HOME.FTUE.STARTER_GUIDE.BODY.buy-crypto':
    'Press the trade button, choose Buy, pick an asset and enter an amount. You see the price and the fee before you confirm, and you can buy a fraction of a coin.',
  'HOME.FTUE.STARTER_GUIDE.BODY.funding':
    'Funding is moving money or crypto into your account. It becomes a balance that you can trade with. How long it takes depends on the method.',
  'HOME.FTUE.STARTER_GUIDE.BODY.how-to-verify':
    'The law requires us to know who our customers are. You give your name, address and date of birth, and a photo of an identity document.',
  'HOME.FTUE.STARTER_GUIDE.BODY.money-safety':
    'Protect your account with a password that you use nowhere else and a second factor. We never ask for either. The value of what you buy can fall as well as rise.',
  'HOME.FTUE.STARTER_GUIDE.BODY.money-withdrawal':
    'You can sell what you own and withdraw the money to your bank. A recent deposit may be on hold for a few days before it can leave.',
  'HOME.FTUE.STARTER_GUIDE.BODY.taxes':
    'Selling, converting and earning rewards may be taxed where you live. Your statements are under Documents in your account. We can’t give tax advice.',
  'HOME.FTUE.STARTER_GUIDE.BODY.when-to-buy':
    'Nobody can tell where a price goes next. A recurring buy spreads your purchases over time, so that no single day decides what you pay.',
  'HOME.FTUE.STARTER_GUIDE.DESCRIPTION.buy-crypto': 'From choice to receipt',
  'HOME.FTUE.STARTER_GUIDE.DESCRIPTION.funding': 'Getting money in',
  'HOME.FTUE.STARTER_GUIDE.DESCRIPTION.how-to-verify': 'What we need, and why',
  'HOME.FTUE.STARTER_GUIDE.DESCRIPTION.money-safety': 'Protections and risks',
  'HOME.FTUE.STARTER_GUIDE.DESCRIPTION.money-withdrawal': 'Selling and withdrawing',
  'HOME.FTUE.STARTER_GUIDE.DESCRIPTION.taxes': 'What to keep in mind',
  'HOME.FTUE.STARTER_GUIDE.DESCRIPTION.when-to-buy': 'Time, not timing',
  'HOME.FTUE.STARTER_GUIDE.TITLE.buy-crypto': 'How do I buy crypto?',
  'HOME.FTUE.STARTER_GUIDE.TITLE.funding': 'What is funding?',
  'HOME.FTUE.STARTER_GUIDE.TITLE.how-to-verify': 'How do I get verified?',
  'HOME.FTUE.STARTER_GUIDE.TITLE.money-safety': 'Is my money safe?',
  'HOME.FTUE.STARTER_GUIDE.TITLE.money-withdrawal': 'Can I get my money out?',
  'HOME.FTUE.STARTER_GUIDE.TITLE.taxes': 'What about taxes?',
  'HOME.FTUE.STARTER_GUIDE.TITLE.when-to-buy': 'When should I buy?',
  'HOME.FTUE.VERIFY_BANNER.BUTTON_TEXT': 'Verify identity',
  'HOME.FTUE.VERIFY_BANNER.SUBTITLE':
    'It takes a few minutes, and you need it to deposit and trade.',
  'HOME.FTUE.VERIFY_BANNER.SUBTITLE_OPTIONAL':
    'It takes a few minutes. Meanwhile, you can go on as usual.',
  'HOME.FTUE.VERIFY_BANNER.TITLE': 'Verify your identity',
});

/**
 * The banners and useTradeCooldown get their t from this hook. The starter guide is handed a t by
 * its caller instead, and uses ftueTexts just for the type, so a change to the keys reaches its
 * type checks too.
 */
export const { useTranslation } = ftueTexts;

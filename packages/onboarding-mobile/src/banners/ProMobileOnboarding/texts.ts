/*
 * Holds the sentences of the bundles, MiFID and PDSL banners and makes the translation tools from
 * them. Banner code looks a sentence up by its key and passes values for the names in double
 * braces. Hooks take t from useTranslation and can hand it on to code that builds a config, which
 * can name its signature with the exported type. The tests use the plain t of the whole object,
 * without rendering anything.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A title and its text are read together: 'Pass a short test to get it back.' takes its 'it' from
 * the title, so changing one can break the other. The product names are in lower case and fit
 * inside a sentence: with 'futures', 'No access to {{product}} yet' reads 'No access to futures
 * yet'. The sentence with days has no singular form, and one day left is told by the one with
 * hours. A test compares bundles sentences word for word, so it has to change with them.
 */
export const productBannerTexts = defineTexts({
  'CryptoBundlesBanner.canRetakeTestAfterCooldownDays':
    'You can take the test again in {{retryUnlockDays}} days.',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownHours':
    'You can take the test again in less than 24 hours.',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownTitle': 'Bundles aren’t open to you yet',
  'CryptoBundlesBanner.canRetakeTestNow':
    'Pass the short test on how bundles work, and you can buy them.',
  'CryptoBundlesBanner.canRetakeTestNowTitle': 'Try the bundles test again',
  'CryptoBundlesBanner.LearnMore': 'Learn more',
  'CryptoBundlesBanner.retakeNow': 'Retake now',
  'MifidTradingBanner.afterGracePeriod24hBlock.text':
    'You didn’t pass this time. You can try again after a short wait.',
  'MifidTradingBanner.afterGracePeriod24hBlock.title': 'No access to {{product}} yet',
  'MifidTradingBanner.afterGracePeriodRetakeNow.text': 'Pass it to get access to {{product}}.',
  'MifidTradingBanner.afterGracePeriodRetakeNow.title': 'You can take the test again',
  'MifidTradingBanner.documentsPending.text': 'Your access to {{product}} depends on it.',
  'MifidTradingBanner.documentsPending.title': 'We’re checking your details',
  'MifidTradingBanner.failedProVerification.text': 'We couldn’t verify you for {{product}}.',
  'MifidTradingBanner.failedProVerification.title': 'Your application wasn’t approved',
  'MifidTradingBanner.Futures': 'futures',
  'MifidTradingBanner.gracePeriodAfter24hBlock.text': 'Pass it to keep your access to {{product}}.',
  'MifidTradingBanner.gracePeriodAfter24hBlock.title': 'You can take the test again',
  'MifidTradingBanner.hasNotTraded.text': 'EU rules ask us to check that you know the risks.',
  'MifidTradingBanner.hasNotTraded.title': 'Take a short test to unlock {{product}}',
  'MifidTradingBanner.Holdex': 'tokenized stocks',
  'MifidTradingBanner.LearnMore': 'Learn more',
  'MifidTradingBanner.Margin': 'margin trading',
  'MifidTradingBanner.OptInRewards': 'opt-in rewards',
  'MifidTradingBanner.postLiquidation.text': 'Pass the test to get access to {{product}} again.',
  'MifidTradingBanner.postLiquidation.title': 'Your positions were closed',
  'MifidTradingBanner.reduceOnlyPeriod.text':
    'Pass the test to get full access to {{product}} again.',
  'MifidTradingBanner.reduceOnlyPeriod.title': 'You can only reduce your positions',
  'MifidTradingBanner.Retake': 'Retake now',
  'MifidTradingBanner.reuploadDocuments.text': 'Send it again to get access to {{product}}.',
  'MifidTradingBanner.reuploadDocuments.title': 'We couldn’t accept your document',
  'MifidTradingBanner.Start': 'Take the test',
  'MifidTradingBanner.subAccountExistingUser.text':
    'Take the test from your main account to keep your access to {{product}}.',
  'MifidTradingBanner.subAccountExistingUser.title': 'Your main account has a test to take',
  'MifidTradingBanner.subAccountNewUser.text':
    'Take the test from your main account to unlock {{product}}.',
  'MifidTradingBanner.subAccountNewUser.title': 'Your main account has a test to take',
  'MifidTradingBanner.tradedAfterGracePeriod.text': 'Pass a short test to get it back.',
  'MifidTradingBanner.tradedAfterGracePeriod.title': 'Your access to {{product}} is paused',
  'MifidTradingBanner.tradedDuringGracePeriod.text':
    'EU rules ask us to check that you know the risks.',
  'MifidTradingBanner.tradedDuringGracePeriod.title': 'Take a short test to keep {{product}}',
  'MifidTradingBanner.tradedDuringGracePeriod24hBlock.text':
    'You keep your access to {{product}} for now, and can try again after a short wait.',
  'MifidTradingBanner.tradedDuringGracePeriod24hBlock.title': 'You didn’t pass this time',
  'MifidTradingBanner.Upload': 'Send again',
  'PdslHomeBanner.ExistingUser.buttonText': 'Continue',
  'PdslHomeBanner.ExistingUser.text': 'Confirm your details to go on trading futures.',
  'PdslHomeBanner.ExistingUser.title_tarsel': 'Your futures account needs an update',
  'PdslHomeBanner.Pending.text': 'There’s nothing for you to do right now.',
  'PdslHomeBanner.Pending.title': 'We’re reviewing your futures account',
});
/**
 * Comes from the same object as the type below, so the hook and the plain function share one set
 * of texts.
 */
export const { useTranslation } = productBannerTexts;

/**
 * Derived from the object, so the type follows the signature of t without a second edit.
 */
export type ProductBannerTranslate = typeof productBannerTexts.t;

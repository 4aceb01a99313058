/*
 * Defines the default English wording of the sign-up under fixed keys, and hands out the functions
 * and the component that look it up. The keys are grouped by screen or panel, then by the part of
 * it that they label. Code elsewhere refers to a text by its key, so the wording can change freely
 * while a renamed key has to be changed at its users too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces, such as {{email}}, {{rewardAmount}} and {{APP_TITLE}}, are filled in by
 * name when a text is shown, and tags such as <terms> or <0> mark the parts to be wrapped in
 * elements. Both must survive a rewording, and numbered tags must keep their numbers even if the
 * sentence order changes. Some texts also state rules that live in code: the two hours for adding
 * a referral code equal SIGN_UP_LIFETIME_MS in the effects, so a new limit there needs new wording
 * here. BODY.SIMPLE needs an amount; its NO_AMOUNT variant reads properly without one.
 */
export const signUpTexts = defineTexts({
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.LATER': 'Look around first',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.NEXT': 'Verify my identity',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TEXT':
    'Before you deposit or trade, we need to know who you are. It takes a few minutes.',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TITLE': 'Your account is created',
  'ONBOARDING.ACCOUNT_RESTRICTED.CLOSE': 'Close',
  'ONBOARDING.ACCOUNT_RESTRICTED.TEXT':
    'We can’t offer our services where you live, so this account can’t deposit or trade.',
  'ONBOARDING.ACCOUNT_RESTRICTED.TITLE': 'Your account is restricted',
  'ONBOARDING.ACTIVATION_SIGNIN.NEXT': 'Activate account',
  'ONBOARDING.ACTIVATION_SIGNIN.PASSWORD_MISSING': 'Enter the password that you signed up with.',
  'ONBOARDING.ACTIVATION_SIGNIN.START_OVER': 'Sign up anew',
  'ONBOARDING.ACTIVATION_SIGNIN.TEXT':
    'Enter what you signed up with, and the code from our e-mail.',
  'ONBOARDING.ACTIVATION_SIGNIN.TITLE': 'Finish signing up',
  'ONBOARDING.ACTIVATION_SIGNIN.WRONG_CREDENTIALS':
    'That e-mail and password don’t match a sign-up. Check them, or sign up anew.',
  'ONBOARDING.AUTO_EARN_CONSENT':
    'The terms also cover Auto Earn, which you can switch on and off at any time.',
  'ONBOARDING.CONFIRM_ACCOUNT.NEXT': 'Create account',
  'ONBOARDING.CONFIRM_ACCOUNT.PRIMING':
    'Next, we ask where you live and verify your identity. Have your ID at hand.',
  'ONBOARDING.CONFIRM_ACCOUNT.TEXT':
    'You have no {{APP_TITLE}} account yet. We can open one for you now.',
  'ONBOARDING.CONFIRM_ACCOUNT.TITLE': 'Confirm your new account',
  'ONBOARDING.COUNTRY.CHECK_STALLED': 'We can’t check your location right now. We keep trying.',
  'ONBOARDING.COUNTRY.COUNTRY_SELECTOR': 'Country selector',
  'ONBOARDING.COUNTRY.LABEL': 'Country',
  'ONBOARDING.COUNTRY.NEXT': 'Continue',
  'ONBOARDING.COUNTRY.PROVINCE': 'Province',
  'ONBOARDING.COUNTRY.REGIONS_STALLED': 'We can’t load the list right now. We keep trying.',
  'ONBOARDING.COUNTRY.REGION_SELECTOR': 'Region selector',
  'ONBOARDING.COUNTRY.SIGN_OUT': 'Sign out',
  'ONBOARDING.COUNTRY.STATE': 'State',
  'ONBOARDING.COUNTRY.STATE_V2': 'State or province',
  'ONBOARDING.COUNTRY.TEXT': 'This decides what we can offer you, and must match your documents.',
  'ONBOARDING.COUNTRY.TITLE': 'Choose your country',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_ACTIVE':
    'Your account is active already. Close this, then sign in.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_CLOSED':
    'This account has been closed. Contact support if you need its records.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_EXPIRED':
    'That code no longer works. Ask for a new e-mail.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_INCOMPLETE': 'Enter the 6 digits from our e-mail.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_WRONG': 'That code isn’t right. Our latest e-mail has it.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_INVALID':
    'Enter an e-mail address, like name@example.com.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_TAKEN':
    'This address has an account already. Sign in, or use another.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC': 'Something went wrong. Please try again.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC_TITLE': 'We couldn’t create your account',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.PASSWORD_WEAK':
    'Choose a password that meets all the rules below.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_NOT_ELIGIBLE':
    'Your referral code isn’t valid where you live. Remove it to go on.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_OWN':
    'That is your own referral code. Use the one that a friend gave you.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_UNKNOWN': 'We don’t know that referral code.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.TOO_MANY':
    'Too many attempts. Wait a few minutes, then try again.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.UNAVAILABLE':
    'We can’t reach {{APP_TITLE}} right now. Check your connection and try again.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.UNKNOWN':
    'We got no answer, and your details may already be saved. Check your connection and try again.',
  'ONBOARDING.EMAIL.LABEL': 'E-mail',
  'ONBOARDING.EMAIL.NEXT': 'Continue',
  'ONBOARDING.EMAIL.PASSWORD_LABEL': 'Password',
  'ONBOARDING.EMAIL.SIGN_IN': 'I already have an account',
  'ONBOARDING.EMAIL.TEXT': 'We’ll send you a code to confirm your address.',
  'ONBOARDING.EMAIL.TITLE': 'Create your account',
  'ONBOARDING.EMI_DISCLAIMER':
    'Cash in your account is electronic money. It is safeguarded, but not covered by the Financial Services Compensation Scheme.',
  'ONBOARDING.FINRA_DISCLAIMER':
    'Stocks are offered by a member of <0>FINRA</0> and <1>SIPC</1>. Crypto assets have no SIPC protection. <2>Read the disclosures</2>.',
  'ONBOARDING.MICA_DISCLAIMER':
    'Crypto-assets can lose their value, and are covered by no deposit guarantee or investor compensation scheme.',
  'ONBOARDING.REFERRAL_CODE_PANEL.APPLY': 'Apply code',
  'ONBOARDING.REFERRAL_CODE_PANEL.DONE': 'Done',
  'ONBOARDING.REFERRAL_CODE_PANEL.EXPIRED':
    'A code can only be added within two hours of signing up.',
  'ONBOARDING.REFERRAL_CODE_PANEL.LABEL': 'Referral code',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.LOTTERY':
    'This offer enters you in a prize draw once you qualify.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.MILESTONES':
    'This offer rewards each milestone that you reach.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.SIMPLE':
    'This offer rewards you once you qualify.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.LOTTERY':
    'You and your friend enter a prize draw once you qualify.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.MILESTONES':
    'You and your friend earn rewards as you reach each milestone.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.SIMPLE':
    'This invitation pays {{rewardAmount}} once you qualify.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.SIMPLE.NO_AMOUNT':
    'This invitation pays a reward once you qualify.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.TITLE': 'Code applied',
  'ONBOARDING.REFERRAL_CODE_PANEL.REMOVE': 'Remove code',
  'ONBOARDING.REFERRAL_CODE_PANEL.TEXT': 'Enter the code that a friend or a campaign gave you.',
  'ONBOARDING.REFERRAL_CODE_PANEL.TITLE': 'Add a referral code',
  'ONBOARDING.REFERRAL_CODE_PROMPT.ADD': 'Have a referral code?',
  'ONBOARDING.REFERRAL_CODE_PROMPT.APPLIED': 'Referral code applied',
  'ONBOARDING.REFERRAL_CODE_PROMPT.CHANGE': 'Change referral code',
  'ONBOARDING.REFERRAL_TOASTS.LOCATION_UNAVAILABLE.BODY':
    'You can still sign up, without the reward. Tap to read the offer’s terms.',
  'ONBOARDING.REFERRAL_TOASTS.LOCATION_UNAVAILABLE.TITLE': 'Your code isn’t valid where you live',
  'ONBOARDING.REFERRAL_TOASTS.REFERRAL_PLAN_INVALID.BODY':
    'Enter it again, or go on without the reward.',
  'ONBOARDING.REFERRAL_TOASTS.REFERRAL_PLAN_INVALID.TITLE': 'We couldn’t confirm your code',
  'ONBOARDING.RESTRICTED_REGION.ERROR': 'Our services are limited where you live.',
  'ONBOARDING.RESTRICTED_REGION.LEARN_MORE': 'Learn more',
  'ONBOARDING.RESTRICTED_REGION.NOTICE':
    'You can open an account, but may not be able to use all of it.',
  'ONBOARDING.RESTRICTED_REGION.RESTRICTED': 'We can’t offer our services where you live.',
  'ONBOARDING.RESTRICTED_REGION.RESTRICTED_VERIFY':
    'We may not be able to verify customers where you live.',
  'ONBOARDING.TERMS.ACCEPT': 'Accept the terms',
  'ONBOARDING.TERMS.TEXT':
    'I accept the <terms>Terms of Service</terms> and have read the <privacy>Privacy Notice</privacy>.',
  'ONBOARDING.VERIFY_EMAIL.CHANGE_ADDRESS': 'Use another e-mail address',
  'ONBOARDING.VERIFY_EMAIL.CODE_LABEL': 'Activation code',
  'ONBOARDING.VERIFY_EMAIL.NEXT': 'Activate account',
  'ONBOARDING.VERIFY_EMAIL.SPAM_HINT':
    'Nothing there? It can take a minute, and may be in your spam folder.',
  'ONBOARDING.VERIFY_EMAIL.TEXT':
    'Enter the code that we sent to {{email}}, or open the link in that e-mail.',
  'ONBOARDING.VERIFY_EMAIL.TITLE': 'Check your e-mail',
});
/**
 * Taken off the one object above, so these four share its texts and are called without it.
 * Importing them from here, and not from a general translation module, ties a screen to this set.
 * Texts with tags, like the terms and the FINRA disclaimer, need Trans to turn the tags into
 * elements; a plain lookup with t suits those that have only words and placeholders.
 */
export const { t, useTranslation, Trans, hasText } = signUpTexts;
